import { readdirSync, readFileSync } from 'node:fs';
import { createContext, runInContext } from 'node:vm';

import { createExpoModules, createModules } from './modules';
import { createViews } from './views';

/** What Node's engine can do and the phone's can't. */
const GAPS = `
  for (const name of ['toSorted', 'toReversed', 'toSpliced', 'with']) delete Array.prototype[name];
  delete Object.groupBy;
  delete Promise.withResolvers;
  Intl = {
    Collator: Intl.Collator,
    DateTimeFormat: Intl.DateTimeFormat,
    NumberFormat: Intl.NumberFormat,
    getCanonicalLocales: Intl.getCanonicalLocales,
  };
`;

/** Libraries can do without these modules, but not with stand-ins that return nothing. */
const MISSING = [
  'EXDevLauncher',
  'ExpoGo',
  'ExpoObserve',
  'NativeAnimatedTurboModule',
  'NativeModulesProxy',
];

class EventEmitter {
  addListener() {
    return { remove() {} };
  }
  removeListener() {}
  removeAllListeners() {}
}
class SharedObject extends EventEmitter {
  release() {}
  pause() {}
  play() {}
}

type Registry = {
  runApplication: (name: string, parameters: object) => void;
  emit: (event: string, given: unknown[]) => void;
};

type Launch = {
  /** The folder of the script that is packed for phones. */
  bundle: string;
  /** The local platform's, whose host names the world. */
  origin: string;
  /** Signs a member in. */
  token?: string;
  /** What a former member has left in the secure store. */
  traces?: object;
  /** The address whose tap started the app. */
  link?: string;
};

const readScript = (bundle: string) => {
  const folder = `${bundle}/_expo/static/js/android/`;
  return readFileSync(folder + readdirSync(folder)[0], 'utf8');
};

/** Makes every missing field a function that returns nothing, or a class. */
const fill = (known: object) =>
  new Proxy(known, {
    get(_, name) {
      if (name in known || typeof name === 'symbol' || name === 'then') {
        return Reflect.get(known, name);
      }
      if (/^[A-Z]/.test(name)) return SharedObject;
      if (name === 'addListener') return EventEmitter.prototype.addListener;
      return () => (name.endsWith('Async') ? Promise.resolve() : undefined);
    },
  });

type Call = [method: string, ...given: unknown[]];

/** The same module, whose calls are written down. */
const listenTo = (module: object, calls: Call[]) =>
  new Proxy(module, {
    get(_, name) {
      const value: unknown = Reflect.get(module, name);
      if (typeof value !== 'function' || !/^[a-z]/.test(String(name))) return value;
      return (...given: unknown[]) => {
        calls.push([String(name), ...given]);
        return Reflect.apply(value, module, given) as unknown;
      };
    },
  });

/** Gives native modules by their names, always the same one for a name. */
function provide(answers: Record<string, object>, calls: Call[]) {
  const modules = new Map<string, object>();
  return (name: string) => {
    if (MISSING.includes(name)) return undefined;
    if (!modules.has(name)) {
      const module = fill({ getConstants: () => ({}), ...answers[name] });
      modules.set(name, listenTo(module, calls));
    }
    return modules.get(name);
  };
}

type Work = (isLate: boolean) => Work | void;

/** Runs React's work as timers: its own fallback would leave no time for anything else. */
const createScheduler = (schedule: (work: () => void) => unknown) => ({
  unstable_now: () => performance.now(),
  unstable_shouldYield: () => false,
  unstable_getCurrentPriorityLevel: () => 3,
  unstable_requestPaint() {},
  unstable_scheduleCallback(_priority: number, work: Work) {
    const task: { work?: Work | void } = { work };
    const run = () => {
      task.work = task.work?.(false);
      if (task.work) schedule(run);
    };
    schedule(run);
    return task;
  },
  unstable_cancelCallback: (task: { work?: Work | void }) => void delete task.work,
});

const byName = (get: (name: string) => unknown) =>
  new Proxy({}, { get: (_, name) => get(String(name)) });

/**
 * Runs the phone's script in Node, with stand-ins for all native modules. Nothing is really drawn,
 * but an error that would end the app at its start shows here.
 */
export function startPhone({ bundle, origin, token, traces, link }: Launch) {
  const errors: Error[] = [];
  const report = (error: Error) => void errors.push(error);
  const { uiManager, ...screen } = createViews(report);
  const secrets: Record<string, unknown> = {
    ...(token && { 'auth-token': token }),
    ...(traces && { 'former-member': traces }),
  };
  const calls: Call[] = [];
  let launchLink: string | undefined;
  const registered: Record<string, () => Registry> = {};
  const tell = (event: string, given: unknown[]) =>
    registered.RCTDeviceEventEmitter!().emit(event, given);
  const getModule = provide(
    createModules(report, () => launchLink, tell),
    calls,
  );
  const getExpoModule = provide(createExpoModules(origin, secrets), calls);

  const timers = new Set<NodeJS.Timeout>();
  const keep = (schedule: typeof setTimeout) => (work: () => void, time?: number) => {
    const timer = schedule(() => {
      try {
        work();
      } catch (error) {
        report(error as Error);
      }
    }, time);
    timers.add(timer);
    return timer;
  };
  const setTimer = keep(setTimeout);

  const phone = createContext({
    console: fill({ reportErrorsAsExceptions: false }),
    process: { env: {} },
    // Makes the animation library run without its native half. What it hands to the other thread
    // goes nowhere, so any value may stand for it.
    jest: {},
    __customSerializationRegistry: [{ determine: () => true, pack: () => null }],
    _getAnimationTimestamp: () => performance.now(),
    performance,
    TextEncoder,
    btoa,
    atob,
    queueMicrotask,
    setTimeout: setTimer,
    setImmediate: setTimer,
    setInterval: keep(setInterval as typeof setTimeout),
    requestAnimationFrame: (draw: (time: number) => void) =>
      setTimer(() => draw(performance.now()), 16),
    clearTimeout,
    clearImmediate: clearTimeout,
    clearInterval,
    cancelAnimationFrame: clearTimeout,
    RN$Bridgeless: true,
    RN$registerCallableModule: (name: string, get: () => Registry) => void (registered[name] = get),
    __turboModuleProxy: getModule,
    nativeModuleProxy: byName(getModule),
    nativeFabricUIManager: fill(uiManager),
    nativeRuntimeScheduler: createScheduler(setTimer),
    __workletsModuleProxy: byName((name) => () => (name.startsWith('create') ? {} : undefined)),
    expo: {
      EventEmitter,
      NativeModule: EventEmitter,
      SharedObject,
      SharedRef: SharedObject,
      modules: byName(getExpoModule),
      getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
    },
  });
  runInContext(GAPS, phone);
  runInContext(readScript(bundle), phone, 'index.android.bundle');
  const window = { rootTag: 1, initialProps: {}, fabric: true };
  const open = (address?: string) => {
    launchLink = address;
    registered.AppRegistry!().runApplication('main', window);
  };
  open(link);
  /** The script goes on running. */
  const close = () => void runInContext('RN$stopSurface(1)', phone);

  return { ...screen, open, close, calls, errors, stop: () => timers.forEach(clearTimeout) };
}
