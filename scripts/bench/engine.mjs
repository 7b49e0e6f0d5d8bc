// Runs a shipped bundle in Node, with the native side of the toolkit played by a few functions, so
// that the figures of the bench come from the very script that phones run.
import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import vm from 'node:vm';

const pixels = { width: 780, height: 1688, scale: 2, fontScale: 1, densityDpi: 320 };
const constants = {
  PlatformConstants: {
    isTesting: false,
    reactNativeVersion: { major: 0, minor: 86, patch: 3 },
    Version: 34,
    Release: '14',
    Model: 'bench',
    Manufacturer: 'bench',
    Brand: 'bench',
    uiMode: 'normal',
  },
  SourceCode: { scriptURL: 'file://bench' },
  DeviceInfo: { Dimensions: { windowPhysicalPixels: pixels, screenPhysicalPixels: pixels } },
  I18nManager: { isRTL: false, doLeftAndRightSwapInRTL: true, localeIdentifier: 'en' },
  StatusBarManager: { HEIGHT: 24, DEFAULT_BACKGROUND_COLOR: 0 },
  AppState: { initialAppState: 'active' },
};

/** A native module that has every method: each does nothing and answers nothing. */
function silentModule(name, own = {}) {
  return new Proxy(own, {
    get(target, key) {
      if (key in target) return target[key];
      if (typeof key !== 'string' || key === 'then') return undefined;
      if (key === 'getConstants') return () => constants[name] ?? {};
      return () => undefined;
    },
  });
}

/** The renderer's native half. It keeps the tree of views, and lays out none of them. */
function fabric(onCommit) {
  const clone = (from, children, props) => ({
    ...from,
    children: [...children],
    props: { ...from.props, ...props },
  });
  return silentModule('fabric', {
    createNode: (tag, viewName, rootTag, props) => ({
      tag,
      viewName,
      rootTag,
      props,
      children: [],
    }),
    cloneNodeWithNewProps: (from, props) => clone(from, from.children, props),
    // The children follow one by one.
    cloneNodeWithNewChildren: (from) => clone(from, []),
    cloneNodeWithNewChildrenAndProps: (from, props) => clone(from, [], props),
    appendChild(parent, child) {
      parent.children.push(child);
      return parent;
    },
    createChildSet: () => [],
    appendChildToSet: (set, child) => void set.push(child),
    completeRoot: (_rootTag, set) => onCommit(set),
    unstable_DefaultEventPriority: 16,
    unstable_DiscreteEventPriority: 1,
    unstable_ContinuousEventPriority: 4,
    unstable_IdleEventPriority: 536870912,
    unstable_getCurrentEventPriority: () => 16,
  });
}

/** The platform's network: `answer` gives status and text for method, address, headers and body. */
function networking(answer, emit) {
  return {
    async sendRequest(method, url, id, headers, { string }) {
      const { status, text } = await answer(method, url, Object.fromEntries(headers), string);
      emit('didReceiveNetworkResponse', [id, status, { 'content-type': 'application/json' }, url]);
      emit('didReceiveNetworkData', [id, text]);
      emit('didCompleteNetworkResponse', [id, '', false]);
    },
  };
}

/**
 * Reads a bundle. Gives `start`, which runs it and its root view, `emit`, which sends it an event,
 * and `modules`: how many the bundle holds, and how many of them have run.
 */
export function loadBundle(file, { hostModules = {}, answer, onCommit }) {
  const ran = new Set();
  const held = new Set();
  const callable = {};
  const emit = (event, params) => callable.RCTDeviceEventEmitter().emit(event, params);
  const natives = new Map(
    Object.entries({
      NativeMicrotasksCxx: { queueMicrotask },
      NativeIdleCallbacksCxx: { requestIdleCallback: (task) => setTimeout(task, 0) },
      Networking: networking(answer, emit),
    }).map(([name, own]) => [name, silentModule(name, own)]),
  );
  const nativeModule = (name) => {
    if (!natives.has(name)) natives.set(name, silentModule(name));
    return natives.get(name);
  };
  const requestAnimationFrame = (draw) => setTimeout(() => draw(performance.now()), 16);

  const sandbox = {
    console: { ...console, log() {}, info() {}, warn() {} },
    setTimeout,
    clearTimeout,
    setInterval,
    clearInterval,
    requestAnimationFrame,
    cancelAnimationFrame: clearTimeout,
    queueMicrotask,
    performance,
    URL,
    URLSearchParams,
    TextEncoder,
    TextDecoder,
    AbortController,
    RN$Bridgeless: true,
    RN$registerCallableModule: (name, factory) => {
      callable[name] = factory;
    },
    nativeModuleProxy: hostModules,
    __turboModuleProxy: nativeModule,
    nativeFabricUIManager: fabric(onCommit),
    __nativeComponentRegistry__hasComponent: () => true,
    nativeLoggingHook() {},
    nativePerformanceNow: () => performance.now(),
    countModule: (id) => held.add(id),
    markModule: (id) => ran.add(id),
  };
  sandbox.global = sandbox;

  const counting =
    '(()=>{const d=__d;__d=(f,id,deps)=>{countModule(id);d(function(){markModule(id);return f.apply(this,arguments)},id,deps)}})();';
  const source = readFileSync(file, 'utf8').replace('\n__d(', `\n${counting}\n__d(`);
  const compiled = `${file}.v8`;
  const cachedData = existsSync(compiled) ? readFileSync(compiled) : undefined;
  const script = new vm.Script(source, { filename: file, cachedData });
  const context = vm.createContext(sandbox);

  return {
    emit,
    start(initialProps) {
      script.runInContext(context);
      callable.AppRegistry().runApplication('zubi', { rootTag: 1, initialProps, fabric: true });
    },
    modules: () => ({ held: held.size, ran: ran.size }),
    /** Keeps what has been compiled: phones get bytecode, and compile nothing. */
    keepCompiled: () => writeFileSync(compiled, script.createCachedData()),
  };
}
