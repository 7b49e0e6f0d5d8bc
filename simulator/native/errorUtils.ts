type Handler = (error: unknown, isFatal: boolean) => void;

let handler: Handler = () => {};

/** The toolkit's way to hear of errors that nobody caught. */
const errorUtils = {
  getGlobalHandler: () => handler,
  setGlobalHandler: (next: Handler) => {
    handler = next;
  },
};

Object.assign(globalThis, { ErrorUtils: errorUtils });
window.addEventListener('error', ({ error }) => handler(error, true));
