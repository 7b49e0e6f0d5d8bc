type Listener = () => boolean | null | undefined;

let listeners: Listener[] = [];

export const BackHandler = {
  exitApp: () => {},
  addEventListener(_event: 'hardwareBackPress', listener: Listener) {
    listeners = [...listeners, listener];
    return {
      remove: () => {
        listeners = listeners.filter((other) => other !== listener);
      },
    };
  },
};

/** The newest listener is asked first. False when nobody took the press. */
export function pressHardwareBack(): boolean {
  return listeners.toReversed().some((listener) => listener());
}
