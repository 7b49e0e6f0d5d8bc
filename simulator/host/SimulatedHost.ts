import type { LiveGoal } from '../../src/app/componentData';
import { type HostEventName, RN_EVENT_LISTENER } from '../../src/app/host/hostEvents';
import { configuration } from './configuration';
import type { OpenQuestion, Question } from './questions';
import type { Platform, UserName } from './users';

/** The methods and constants of each native module, by their names. */
export type HostModules = Record<string, Record<string, unknown> | undefined>;

export interface HostCall {
  /** Module and method, for example "Launcher.launch". */
  name: string;
  args: unknown[];
}

/** What the host app shows of itself, for the phone to draw. */
export interface HostView {
  /** False once the module has asked to be closed, until the host opens a screen again. */
  isModuleOpen: boolean;
  /** A native page over the module: the login page, or one that the module has launched. */
  page:
    | { kind: 'login'; referrer?: string }
    | { kind: 'launched'; request: unknown }
    | LiveFeed
    | null;
  toast: { text: string; isLong: boolean } | null;
  /** What lies under the module. */
  place: Place;
  isLandscape: boolean;
  /** What a person has to answer before the app goes on, newest last. */
  questions: OpenQuestion[];
  /** Set while the phone is locked, or shows its home screen. */
  away: 'locked' | 'home' | null;
  /** Gifts that reached the place, oldest first. */
  gifts: unknown[];
  /** Runs in the live room. */
  goal: LiveGoal | null;
}

/** The host's own feed of live streams, with what the module has handed over. */
export interface LiveFeed {
  kind: 'live feed';
  link: string;
  /** The live streams that the viewer can swipe to, by item id. */
  lives: string[];
  /** Where they begin. */
  activeIndex: number;
  /** For hosts that answer when the viewer comes back, instead of sending an event. */
  answer?: (json: string) => void;
}

/** The ways into it. */
export type FeedEntry = 'navigateToLiveFeed' | 'navigateToLiveStream';

export type Place = 'live room' | 'short video' | 'home';

/** How far the app is with the upload of a teaser video. */
export type TeaserUpload = 'Uninitiated' | 'InProgress' | 'Success' | 'Error';

export type PermissionStatus = 'granted' | 'denied' | 'never_ask_again';

/** The status that a purchase in the store comes back with, or the code with which it fails. */
export type PurchaseOutcome =
  'SUCCESS' | 'PENDING' | 'FAILURE' | 'api_error' | 'billing_error' | 'user_cancelled';

const NOTHING_SHOWN: HostView = {
  isModuleOpen: true,
  page: null,
  toast: null,
  place: 'live room',
  isLandscape: false,
  questions: [],
  away: null,
  gifts: [],
  goal: null,
};

const AT_START = {
  platform: 'android' as Platform,
  /** An old host has only the methods that every host must have. */
  older: false,
  /** The maker of an Android phone. */
  maker: 'Simulated',
  /** Whether the host has registered the views that it offers. */
  hasViews: true,
  /** Whether the phone has apps that pay. */
  hasPaymentApps: true,
  user: 'asha' as UserName | null,
  /** How the next store purchases end. */
  purchase: 'SUCCESS' as PurchaseOutcome,
  canDownload: true,
  /** Of every scheduled live stream that the module asks about. */
  teaserUpload: 'Uninitiated' as TeaserUpload,
  /** What becomes of it when the user follows or invites a member. */
  memberAnswer: 'works' as 'works' | 'refused' | 'none',
  /** The host's way into its feed of live streams. */
  feedEntry: 'navigateToLiveFeed' as FeedEntry,
};

/** Plays the native app around the module, for the browser's phone and for unit tests alike. */
export class SimulatedHost {
  platform = AT_START.platform;
  older = AT_START.older;
  maker = AT_START.maker;
  hasViews = AT_START.hasViews;
  hasPaymentApps = AT_START.hasPaymentApps;
  user = AT_START.user;
  purchase = AT_START.purchase;
  canDownload = AT_START.canDownload;
  teaserUpload = AT_START.teaserUpload;
  memberAnswer = AT_START.memberAnswer;
  feedEntry = AT_START.feedEntry;
  configuration = { ...configuration };
  /** What a person has decided about each permission that the app asked for. */
  permissions: Record<string, PermissionStatus | undefined> = {};

  /** What the module sees as `NativeModules`. Tests may replace or delete what they need. */
  readonly modules: HostModules = {};

  // Both are replaced with each change, so that a view can compare them.
  calls: HostCall[] = [];
  view = NOTHING_SHOWN;

  /** Carries an event to the module. The toolkit's emitter is put here by whoever loads it. */
  deliver: (channel: string, event: string) => void = () => {};

  private listeners = new Set<() => void>();

  constructor(private readonly createModules: (host: SimulatedHost) => HostModules) {
    this.start();
  }

  /** Starts afresh: nothing called, nothing shown, every module whole. */
  start(options: Partial<typeof AT_START> = {}) {
    Object.assign(this, AT_START, options);
    this.configuration = { ...configuration };
    this.permissions = {};
    this.calls = [];
    this.view = NOTHING_SHOWN;
    Object.assign(this.modules, this.createModules(this));
    this.changed();
  }

  /** Hears of every call and of every change of what the host shows. */
  listen = (listener: () => void) => {
    this.listeners.add(listener);
    return () => {
      this.listeners.delete(listener);
    };
  };

  /** The arguments of each call of one method, for example "Toast.show". */
  argsOf(name: string): unknown[][] {
    return this.calls.filter((call) => call.name === name).map(({ args }) => args);
  }

  send(eventAction: HostEventName, eventParams?: unknown, reactTag?: number) {
    if (eventAction === 'APP_ROOT_SCREEN_OPEN_SCREEN')
      this.show({ isModuleOpen: true, page: null });
    if (eventAction === 'APP_ROOT_SCREEN_CLOSE_SCREEN') this.show({ isModuleOpen: false });
    this.deliver(RN_EVENT_LISTENER, JSON.stringify({ reactTag, eventAction, eventParams }));
  }

  logIn(user: UserName) {
    this.user = user;
    this.show({ page: null });
    this.send('USER_LOGIN_SUCCESS');
  }

  /** Asks the person at the phone. Resolves with the value of the chosen answer. */
  ask<Value>(question: Question<Value>): Promise<Value> {
    return new Promise((resolve) => {
      const settle = resolve as OpenQuestion['settle'];
      this.show({ questions: [...this.view.questions, { ...question, settle }] });
    });
  }

  /** Chooses an answer to the newest question, by its words. */
  answer(text: string) {
    const choice = this.view.questions.at(-1)?.answers.find((answer) => answer.text === text);
    if (choice) this.settle(choice.value);
  }

  /** The back button, or a tap beside the newest question. */
  turnAway() {
    const beside = this.view.questions.at(-1)?.beside;
    if (beside !== undefined) this.settle(beside);
  }

  private settle(value: unknown) {
    const question = this.view.questions.at(-1);
    this.show({ questions: this.view.questions.slice(0, -1) });
    question?.settle(value);
  }

  show(change: Partial<HostView>) {
    this.view = { ...this.view, ...change };
    this.changed();
  }

  record(call: HostCall) {
    this.calls = [...this.calls, call];
    this.changed();
  }

  private changed() {
    for (const listener of [...this.listeners]) listener();
  }
}

export type HostSettings = typeof AT_START;
