/*
 * Drives the experiment store against a simulated server and host, and checks what it asks for,
 * what it keeps of an answer and when it acknowledges. Requests land in `traffic`, which the tests
 * read back; reports of errors are counted on a silenced spy. The store, the user and the active
 * environment are shared by the whole module, so each test starts from the state that `beforeEach`
 * builds.
 */
import { startServers } from '../../../simulator/api/adapter';
import { network, traffic } from '../../../simulator/api/network';
import { startHost } from '../../../simulator/host/startHost';
import { config } from '../config';
import { ErrorHandler } from '../errors/ErrorHandler';
import { storesReady } from '../storage/persistentStore';
import type { UserData } from '../user/types';
import { useUserStore } from '../user/userStore';
import { experimentService, type VariantItem } from './experimentService';
import { useExperimentStore } from './experimentStore';
import { LIVE_EXPERIMENTS } from './liveExperiments';

const { API_LATENCY, ZUBI_LIVE_IOS_UNVERIFIED_REDIRECTION: IOS_ONLY } = LIVE_EXPERIMENTS;
/**
 * Called anew for each look, as `store()`: a state object held from before would not show what a
 * later `set` changed.
 */
const store = useExperimentStore.getState;
const report = jest.spyOn(ErrorHandler, 'reportStringError').mockImplementation();

function signIn(userId: string) {
  useUserStore.getState().setUserData({ userId, deviceId: 'd1' } as UserData);
}

beforeEach(async () => {
  await storesReady();
  startServers();
  startHost('ios');
  report.mockClear();
  useExperimentStore.setState({ experimentData: {}, acknowledgeEvents: {} });
  signIn('u1');
});
// The cases below don't choose an environment, yet `item` carries the production id, which would
// match nothing after the staging case.
afterEach(() => config.setActiveEnv('production'));

// Seven experiments are listed. Android leaves out the one marked `isIosOnly` and asks for six; no
// mark keeps one from iOS.
test.each([
  ['android', 'production', 6],
  ['ios', 'production', 7],
  ['android', 'staging', 6],
] as const)('on %s in %s it asks for %i experiments', async (platform, environment, count) => {
  startHost(platform);
  config.setActiveEnv(environment);
  await store().fetchVariantData('d1', 'u1', 's1');

  // One request carries two entries, the device's first, so flattening its body gives exactly this
  // pair.
  const [ofDevice, ofUser] = traffic.flatMap(
    ({ sent }) => sent as { id: string; expList: string[] }[],
  );
  expect([ofDevice?.id, ofUser?.id]).toEqual(['d1', 'u1']);
  expect(ofUser?.expList).toHaveLength(count);
  expect(ofUser?.expList.includes(IOS_ONLY.ids[environment])).toBe(platform === 'ios');
  expect(store().getExperimentData(API_LATENCY.name)?.variant).toBe('variant-1');
});

const item: VariantItem = { expId: API_LATENCY.ids.production, variant: 'variant-1', version: 3 };

// The id "gone" belongs to no experiment and is dropped. `API_LATENCY` goes with the user, so
// finding it in the device's list counts for nothing, and the old entry still goes. An answer
// without a list for u1 is an error: it is reported and the old entry stays.
test.each<[string, Record<string, VariantItem[]>, Record<string, VariantItem>, number]>([
  ['the user', { d1: [], u1: [item, { ...item, expId: 'gone' }] }, { API_Latency: item }, 0],
  ['only the device', { d1: [item], u1: [] }, {}, 0],
  ['nobody', { d1: [item] }, { old: item }, 1],
])('keeps the variants of an answer for %s', async (_, answer, kept, reports) => {
  store().setExperimentData({ old: item });
  jest.spyOn(experimentService, 'fetchVariant').mockResolvedValueOnce(answer);
  await store().fetchVariantData('d1', 'u1', 's1');
  expect(store().experimentData).toEqual(kept);
  expect(report).toHaveBeenCalledTimes(reports);
});

test('an answer for the user before is dropped', async () => {
  const asked = store().fetchVariantData('d1', 'u1', 's1');
  // The user changes while the request is still out, so the answer for u1 arrives when u2 is
  // signed in.
  signIn('u2');
  await asked;
  expect(traffic).toHaveLength(1);
  expect(store().experimentData).toEqual({});
});

test('two screens acknowledge an experiment once, and again only after a failure', async () => {
  const meet = () => store().sendEventAcknowledgement(item);
  network.condition = 'failing';
  // The first call marks the experiment before it waits, so the second returns without a request:
  // one request, one report.
  await Promise.all([meet(), meet()]);
  expect(traffic).toHaveLength(1);
  expect(report).toHaveBeenCalledTimes(1);

  network.condition = 'good';
  await meet();
  await meet();
  // The failure took the mark back, so the third call sends again; the fourth finds the mark of
  // the third. That makes two requests.
  expect(traffic).toHaveLength(2);
  expect(traffic[1]?.sent).toEqual([{ id: 'u1', expMeta: [{ ...item, version: '3' }] }]);
});
