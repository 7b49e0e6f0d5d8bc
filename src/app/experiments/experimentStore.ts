/*
 * Keeps the variants that the server assigned to the device and the user, and tells the server
 * when one is met. An answer comes as lists keyed by device and user id; it is matched against the
 * listed experiments and stored under their names, which is how screens look a variant up. Server
 * ids depend on the active environment, so they are worked out at each use. Both requests catch
 * their own failures and report them, so callers get a promise that resolves either way.
 */
import { config } from '../config';
import { isAndroid } from '../constants';
import { ErrorHandler } from '../errors/ErrorHandler';
import { configurePersistentStore } from '../storage/persistentStore';
import { useUserStore } from '../user/userStore';
import { experimentService, type VariantItem } from './experimentService';
import { type Experiment, LIVE_EXPERIMENTS } from './liveExperiments';

export interface ExperimentStore {
  /** By the experiment's name. The last run's variants hold until this run's have arrived. */
  experimentData: Record<string, VariantItem | undefined>;
  /**
   * Stored together with the variants it was passed in with; it isn't sent to the server, and a
   * failed fetch leaves the former one.
   */
  sessionId?: string;
  /** The experiments, by the server's id, that the user is known to have met in this run. */
  acknowledgeEvents: Record<string, boolean>;

  fetchVariantData: (deviceId: string, userId: string, sessionId?: string) => Promise<void>;
  getExperimentData: (name: string) => VariantItem | undefined;
  /**
   * Replaces the whole map; names missing from the new one are gone.
   */
  setExperimentData: (experimentData: ExperimentStore['experimentData']) => void;
  /** Tells the server, once per run, that the user has met an experiment. */
  sendEventAcknowledgement: (item: VariantItem) => Promise<void>;
}

const experiments: Experiment[] = Object.values(LIVE_EXPERIMENTS);
/**
 * A function and not a stored id, because the active environment can change after this module has
 * loaded.
 */
const serverId = (experiment: Experiment) => experiment.ids[config.activeEnv];

/**
 * Turns a list of the server into a map by name. Items whose id no candidate has are dropped, and
 * of two items with the same id the later one wins.
 */
function byName(items: VariantItem[], candidates: Experiment[]) {
  const found: ExperimentStore['experimentData'] = {};
  for (const item of items) {
    const experiment = candidates.find((candidate) => serverId(candidate) === item.expId);
    if (experiment) found[experiment.name] = item;
  }
  return found;
}

/**
 * Splits the experiments into two halves without overlap. Each list of an answer is matched
 * against its own half, so a variant that the server gives the device for a user's experiment is
 * ignored.
 */
const ofDevice = experiments.filter((experiment) => experiment.isOfDevice);
const ofUser = experiments.filter((experiment) => !experiment.isOfDevice);

export const useExperimentStore = configurePersistentStore({
  persistorName: 'experimentStore',
  excludeProperties: ['acknowledgeEvents'],
  userProperties: ['experimentData', 'acknowledgeEvents'],
})<ExperimentStore>((set, get) => ({
  experimentData: {},
  sessionId: undefined,
  acknowledgeEvents: {},

  async fetchVariantData(deviceId, userId, sessionId) {
    // An experiment without the mark passes on both platforms, since `isIosOnly` is then
    // undefined.
    const asked = experiments.filter(({ isIosOnly }) => !(isAndroid && isIosOnly)).map(serverId);
    if (!asked.length) return;
    try {
      const answer = await experimentService.fetchVariant(asked, deviceId, userId);
      const { [deviceId]: deviceItems, [userId]: userItems } = answer;
      // An empty list is a valid answer and passes; a missing one doesn't. The error goes to the
      // `catch` below, before `set`, so the former variants stay.
      if (!deviceItems || !userItems) throw new Error('The answer lacks the variants of an id');
      // Built from nothing and not merged into the old map: an experiment that the answer leaves
      // out loses its variant.
      const experimentData = { ...byName(deviceItems, ofDevice), ...byName(userItems, ofUser) };
      set({ experimentData, sessionId });
    } catch (error) {
      ErrorHandler.reportStringError('Error Fetching Experiment Variant data', error);
    }
  },

  getExperimentData: (name) => get().experimentData[name],

  setExperimentData: (experimentData) => set({ experimentData }),

  async sendEventAcknowledgement(item) {
    const { expId, version } = item;
    const { userData } = useUserStore.getState();
    // An id that isn't among the user's experiments is acknowledged with the device's id.
    const isOfUser = ofUser.some((experiment) => serverId(experiment) === expId);
    const id = isOfUser ? userData?.userId : userData?.deviceId;
    // Without an id nothing is marked, so a later call, once the user data is there, can still
    // send.
    if (!id || get().acknowledgeEvents[expId]) return;

    // Marked before the request: a second screen may meet the experiment while it runs.
    const mark = (isSent: boolean) =>
      set((state) => ({ acknowledgeEvents: { ...state.acknowledgeEvents, [expId]: isSent } }));
    // No `await` may come before this line, or two calls in a row would both get past the check
    // above.
    mark(true);
    try {
      // `version` may arrive as a number but is sent as text, 3 as "3"; the item's other fields go
      // back as they came.
      await experimentService.ackEvents([{ id, expMeta: [{ ...item, version: String(version) }] }]);
    } catch (error) {
      // Nothing tries again by itself; the next call for this experiment will.
      mark(false);
      ErrorHandler.reportStringError('Error in acknowledging experiment', error);
    }
  },
}));
