/*
 * Runs the app's bundled script in a Node vm context whose globals play the native side, and lets
 * a test press, type and read what is drawn. Each start makes new timers, views and globals, while
 * the network and the storage stay with the Phone, so a restarted app finds its earlier data.
 * start must come before the methods that use the app or its screen. Actions look up a view by its
 * testID, send it events and then settle; the waits share one limit, counted in turns.
 */
import { readFileSync } from 'node:fs';
import vm from 'node:vm';

import type { DeveloperAccess } from '@/platform/doors/types';

import { createLibraryModules, type Storage } from './libraryModules';
import type { LinkedCode } from './linked';
import { createNativeModules } from './nativeModules';
import { createNetwork } from './network';
import type { Problems } from './problems';
import { createReactNativeModules } from './reactNative';
import { createTimers } from './timers';
import { createViewLayer, type View } from './views';

/** What the app's code leaves for the native side. */
interface AppGlobals {
  RN$AppRegistry: { runApplication(name: string, parameters: object): void };
  /** Absent when the script fails early. */
  quorvia?: DeveloperAccess;
}

interface EventSender {
  emit(event: string, details: unknown): void;
}

/** Lets the app go on. Waiting counts such turns, not seconds: a slow machine makes them longer. */
const giveTurn = () => new Promise((done) => setTimeout(done, 20));
/**
 * 500 turns of at least 20 ms each: a wait gives up after ten seconds at the earliest.
 */
const patience = 500;

/** Runs the app as a phone does: its own script, with stand-ins for everything below it. */
export class Phone {
  readonly network = createNetwork();
  private readonly script: vm.Script;
  private readonly storage: Storage = { plain: new Map(), secret: new Map() };
  private app!: AppGlobals;
  private screen!: ReturnType<typeof createViewLayer>;
  /**
   * Holds the reports already handed out, by identity, and weakly, so that it doesn't keep those
   * of an ended app in memory.
   */
  private readonly reportsTaken = new WeakSet<object>();
  /**
   * Does nothing until the first start, which can therefore call it without a check.
   */
  private endApp = () => {};

  constructor(
    bundle: string,
    private readonly linked: LinkedCode,
    private readonly problems: Problems,
  ) {
    // Compiled once and run anew in each context. A syntax error in the bundle shows up here, not
    // in start.
    this.script = new vm.Script(readFileSync(bundle, 'utf8'), { filename: bundle });
  }

  /** Starts the app, afresh if it runs. What it has stored is there again. */
  start() {
    this.endApp();
    const timers = createTimers();
    this.endApp = timers.end;
    // Must precede createGlobals, which reads this.screen.
    this.screen = createViewLayer(this.linked, this.problems);
    const globals = this.createGlobals(timers);
    const context = vm.createContext(Object.assign(globals, { global: globals }));
    // The context is the globals object itself, so what the script defines globally, such as
    // RN$AppRegistry, can be read from it afterwards.
    this.app = context as unknown as AppGlobals;
    // Has to run before runApplication, since the script is what puts RN$AppRegistry in place.
    this.script.runInContext(context);
    const parameters = { rootTag: 1, initialProps: {}, fabric: true };
    this.app.RN$AppRegistry.runApplication('QuorviaNativeApp', parameters);
  }

  /** What React Native and Expo lay out for the app's script before it runs. */
  private createGlobals(timers: ReturnType<typeof createTimers>) {
    const { problems, screen } = this;
    // Filled by the script while it runs. The emitter is looked up for each event, and an event
    // that comes before its registration is dropped.
    const callable = new Map<string, () => EventSender>();
    const emit = (event: string, details: unknown) =>
      timers.run(() => callable.get('RCTDeviceEventEmitter')?.().emit(event, details));
    const native = createNativeModules(this.linked, problems, {
      reactNative: {
        ...createReactNativeModules(screen.measuring),
        ...this.network.createModules(emit),
      },
      libraries: createLibraryModules(this.storage),
    });
    return {
      ...timers.globals,
      RN$Bridgeless: true,
      RN$registerCallableModule: (name: string, make: () => EventSender) =>
        callable.set(name, make),
      // The error is kept for takeFaults, and true tells the caller that it has been dealt with.
      RN$handleException(error: unknown) {
        problems.add(String(error), error);
        return true;
      },
      RN$LegacyInterop_UIManager_getConstants: () => ({}),
      RN$LegacyInterop_UIManager_getConstantsForViewManager: () => null,
      HermesInternal: { hasPromise: () => true },
      __turboModuleProxy: native.find,
      nativeModuleProxy: new Proxy({}, { get: (_, name: string) => native.find(name) }),
      nativeFabricUIManager: screen.layer,
      expo: native.expo,
      nativeLoggingHook() {},
      performance: { now: () => performance.now() },
      TextEncoder,
      btoa,
      atob,
    };
  }

  openScreen(name: string, params?: object) {
    this.app.quorvia!.doors.openScreen(name, params);
  }

  /**
   * Each raw text is an entry of its own, and shows looks within single entries: a sentence drawn
   * in two pieces isn't found as a whole.
   */
  readTexts = (): string[] =>
    this.screen
      .allViews()
      .flatMap(({ name, props }) => (name === 'RCTRawText' ? String(props.text) : []));

  shows = (text: string) => this.readTexts().some((shown) => shown.includes(text));

  async waitForText(text: string) {
    await this.waitFor(`the text "${text}"`, () => this.shows(text));
  }

  async waitUntilStored(key: string) {
    // Looks at the plain storage only; a key in the secret one never ends this wait.
    await this.waitFor(`the stored record "${key}"`, () => this.storage.plain.has(key));
  }

  /** What went wrong since the last call, and what the app itself has caught and reported. */
  takeFaults(): string[] {
    // If two reports were returned before and a third has come since, only the third passes.
    // Without the app's access object the list is empty, and the other problems are still
    // returned.
    const reports = (this.app.quorvia?.calls('crashlytics', 'recordError') ?? []).filter(
      (report) => !this.reportsTaken.has(report),
    );
    reports.forEach((report) => this.reportsTaken.add(report));
    return [
      ...this.problems.take(),
      ...reports.map(({ args }) => `Reported by the app: ${args[0]}`),
    ];
  }

  async press(testID: string) {
    this.screen.sendEvent(await this.findView(testID), 'topClick', {});
    await this.settle();
  }

  async type(testID: string, text: string) {
    const view = await this.findView(testID);
    // Focus comes before the change, as when a user types. The whole text arrives in one change
    // event, not letter by letter.
    this.screen.sendEvent(view, 'topFocus', { target: view.tag });
    this.screen.sendEvent(view, 'topChange', { text, eventCount: 1, target: view.tag });
    await this.settle();
  }

  /** Waits until the app has nothing more to load and nothing new to draw. */
  settle = async () => {
    // No count of views is -1, so the first look only sets the starting point.
    let views = -1;
    let quietLooks = 0;
    await this.waitFor('a moment in which the app loads and draws nothing', () => {
      const isQuiet = !this.network.isBusy() && views === this.screen.countNewViews();
      views = this.screen.countNewViews();
      // One busy look or one new view starts the count again. With nothing going on, the first
      // look sets the count of views and the next ten are quiet, so settling takes ten turns, at
      // least about 200 ms.
      quietLooks = isQuiet ? quietLooks + 1 : 0;
      return quietLooks === 10;
    });
  };

  private async findView(testID: string): Promise<View> {
    // If several views share the testID, the first in the order of allViews is taken.
    const find = () => this.screen.allViews().find(({ props }) => props.testID === testID);
    await this.waitFor(`"${testID}"`, () => find() !== undefined);
    return find()!;
  }

  private async waitFor(what: string, isThere: () => boolean) {
    // The condition is checked before the first turn, so something already there costs no delay.
    for (let looks = 0; !isThere(); looks += 1) {
      if (looks === patience) throw new Error(`Never came: ${what}`);
      await giveTurn();
    }
  }
}
