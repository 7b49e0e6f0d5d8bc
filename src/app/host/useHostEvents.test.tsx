/*
 * Checks how host events reach a component: which render a handler belongs to, how the root view
 * number of an event is matched, and which native emitter is used on iOS. A small listener
 * component passes what it hears to the shared `heard` mock, which is cleared before each test.
 * Events are sent inside `act`, so a state change is drawn before the next event arrives.
 */
import { act, render } from '@testing-library/react-native';
import { memo, useState } from 'react';
import { host } from '../../../simulator/host/host';
import { startHost } from '../../../simulator/host/startHost';
import { RoutesList } from '../router/paths';
import { type HostEventOptions, RootViewContext, useHostEvents } from './useHostEvents';

const heard = jest.fn();

interface ListenerProps {
  name?: string;
  options?: HostEventOptions;
}

/**
 * The handler reports `count` before raising it, so one left over from an earlier render would
 * show itself by repeating a number.
 */
const Listener = memo(function Listener({ name, options }: ListenerProps) {
  const [count, setCount] = useState(0);
  useHostEvents(
    {
      CREATOR_LEVEL_INFO(params) {
        heard(name, count, params.creatorLevel?.levelId);
        setCount(count + 1);
      },
    },
    options,
  );
  return null;
});

const tell = (levelId: number, reactTag?: number) =>
  act(() => host.send('CREATOR_LEVEL_INFO', { creatorLevel: { levelId } }, reactTag));

beforeEach(() => {
  startHost('android');
  heard.mockClear();
});

test('a listener sees what its component was last drawn with', () => {
  const view = render(<Listener name="a" />);
  tell(1);
  tell(2);
  view.rerender(<Listener name="b" />);
  tell(3);
  view.unmount();
  tell(4);
  // The count goes 0, 1, 2 and survives the new name, as the component stays mounted. The fourth
  // event came after unmounting and leaves no entry.
  expect(heard.mock.calls).toEqual([
    ['a', 0, 1],
    ['a', 1, 2],
    ['b', 2, 3],
  ]);
});

// A missing number and -1 both address every root view. Null doesn't, because a destructuring
// default replaces undefined only, and '7' fails the strict comparison with 7.
test.each<[reactTag: unknown, options: HostEventOptions, isHeard: boolean]>([
  [undefined, {}, true],
  [-1, {}, true],
  [7, {}, true],
  [8, {}, false],
  [null, {}, false],
  ['7', {}, false],
  [8, { fromAnyRootView: true }, true],
])(
  'an event for root view %p is heard in root view 7 with %j: %p',
  (reactTag, options, isHeard) => {
    render(
      <RootViewContext value={{ tag: 7 }}>
        <Listener options={options} />
      </RootViewContext>,
    );
    tell(1, reactTag as number);
    expect(heard).toHaveBeenCalledTimes(isHeard ? 1 : 0);
  },
);

test('an event without parameters brings an empty record', () => {
  render(<Listener name="a" />);
  act(() => host.send('CREATOR_LEVEL_INFO', undefined));
  // The handler reads `params.creatorLevel`, which would throw if the parameters arrived as
  // undefined.
  expect(heard).toHaveBeenCalledWith('a', 0, undefined);
});

const EXPLORER = RoutesList.FULLSCREEN_LIVE_EXPLORER;

// Either the launch path or the source is enough to choose the second emitter; a host without it
// falls back to the first.
test.each<
  [launchPath: string, source: HostEventOptions['source'], hostHasIt: boolean, heard: string]
>([
  ['/wallet', undefined, true, 'ReactNativeEventEmitter'],
  [EXPLORER, undefined, true, 'ReactNativeEventEmitter2'],
  ['/wallet', 'explorer', true, 'ReactNativeEventEmitter2'],
  ['/wallet', 'explorer', false, 'ReactNativeEventEmitter'],
])(
  'on iOS a root view of %s with the source %s (there: %p) hears %s',
  (launchPath, source, hostHasIt, expected) => {
    startHost('ios');
    const asked: string[] = [];
    for (const name of ['ReactNativeEventEmitter', 'ReactNativeEventEmitter2']) {
      // `NativeEventEmitter` calls `addListener` on its native module when someone subscribes,
      // which reveals the chosen one. `removeListeners` is needed when the subscription ends.
      host.modules[name] = { addListener: () => asked.push(name), removeListeners() {} };
    }
    // Comes after the loop, which would otherwise put the module back.
    if (!hostHasIt) delete host.modules.ReactNativeEventEmitter2;
    render(
      <RootViewContext value={{ launchPath }}>
        <Listener options={{ source }} />
      </RootViewContext>,
    );
    expect(asked).toEqual([expected]);
  },
);
