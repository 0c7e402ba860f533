import type { LinkedCode, NativeModuleSource } from './linked';
import type { Problems } from './problems';

type Functions = Record<string, unknown>;

/** Libraries look for these to find out where they run, and do without them in a built Android app. */
const absentOnPurpose = new Set([
  // Expo's own development apps, and its older way to the same modules.
  'ExpoGo',
  'EXDevLauncher',
  'NativeUnimoduleProxy',
  // React Native on other systems.
  'AccessibilityManager',
  'ActionSheetManager',
  'FrameRateLogger',
  'KeyboardObserver',
  'LinkingManager',
  'ModalManager',
  // The storage of other systems.
  'PlatformLocalStorage',
  'RNC_AsyncSQLiteDBStorage',
]);

/** The native base of every Expo module and of the objects that they make. */
class EventEmitter {
  private listeners = new Map<string, Set<(...details: unknown[]) => void>>();

  addListener(event: string, listener: (...details: unknown[]) => void) {
    const ofEvent = this.listeners.get(event) ?? new Set();
    this.listeners.set(event, ofEvent.add(listener));
    return { remove: () => this.removeListener(event, listener) };
  }

  removeListener(event: string, listener: (...details: unknown[]) => void) {
    this.listeners.get(event)?.delete(listener);
  }

  removeAllListeners(event: string) {
    this.listeners.delete(event);
  }

  emit(event: string, ...details: unknown[]) {
    this.listeners.get(event)?.forEach((listener) => listener(...details));
  }
}

class NativeModule extends EventEmitter {}
class SharedObject extends EventEmitter {
  release() {}
}
class SharedRef extends SharedObject {}

/** Has exactly the functions that its native source declares: a call of another one fails. */
function createExpoModule(source: NativeModuleSource, standIn: object = {}): object {
  const functions: Functions = {};
  for (const name of source.functions) functions[name] = () => undefined;
  for (const name of source.asyncFunctions) functions[name] = async () => undefined;
  const classes = source.classes.map((name) => {
    class Made extends SharedRef {}
    Object.assign(Made.prototype, functions);
    return [name, Made];
  });
  return Object.assign(new NativeModule(), functions, Object.fromEntries(classes), standIn);
}

/** Answers any call; what it offers isn't written in one place of the native source. */
const createOtherModule = (standIn: Functions) =>
  new Proxy(standIn, {
    get: (target, name) => {
      if (name in target || typeof name === 'symbol') return target[name as string];
      return name === 'getConstants' ? () => ({}) : () => undefined;
    },
  });

/** Gives the app the native modules that are linked, and reports each other that it asks for. */
export function createNativeModules(
  linked: LinkedCode,
  problems: Problems,
  standIns: { reactNative: Record<string, object>; libraries: Record<string, object> },
) {
  const made = new Map<string, object | null>();

  function make(name: string): object | undefined {
    const source = linked.expoModules.get(name);
    if (source) return createExpoModule(source, standIns.libraries[name]);
    if (linked.names.has(name)) return createOtherModule({ ...standIns.libraries[name] });
    const own = standIns.reactNative[name];
    return own && createOtherModule({ ...own });
  }

  function find(name: string): object | null {
    const known = made.get(name);
    if (known !== undefined) return known;
    const module = make(name) ?? null;
    made.set(name, module);
    if (!module && !absentOnPurpose.has(name)) problems.add(`No native module ${name} is linked`);
    return module;
  }

  const expo = {
    EventEmitter,
    NativeModule,
    SharedObject,
    SharedRef,
    modules: new Proxy(
      {},
      { get: (_, name: string) => (linked.expoModules.has(name) ? find(name) : undefined) },
    ),
    getViewConfig: (name: string) =>
      linked.expoModules.get(name)?.hasView ? { validAttributes: {}, directEventTypes: {} } : null,
    uuidv4: () => crypto.randomUUID(),
  };
  return { find, expo };
}
