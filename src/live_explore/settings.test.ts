/*
 * Checks getExploreExpConfig on both platforms, with the host's answers replaced by a table. The
 * Android rows hand over one JSON text, the iOS rows up to two objects that are merged.
 */
import { startHost } from '../../simulator/host/startHost';
import { ConfigModule } from '../app/host/ConfigModule';
import { getExploreExpConfig } from './settings';

const rule = { explore_feed_refresh: { timespent: 30 } };
const battles = { explore_battle_configs: { show_battle_ui: true } };

test.each([
  ['android', 'a text', JSON.stringify(rule), null, rule],
  ['android', 'a limit that is left empty', '{"rule":{"timespent":null}}', null, { rule: {} }],
  ['android', 'a text that is cut off', '{"explore', null, null],
  ['android', 'nothing', undefined, null, null],
  ['ios', 'two records', battles, rule, { ...battles, ...rule }],
  ['ios', 'one record', battles, null, battles],
] as const)('the host on %s gives %s', async (platform, _, feed, refresh, expected) => {
  startHost(platform);
  const values: Record<string, unknown> = {
    livestream_explore_feed: feed,
    explore_feed_refresh: refresh,
  };
  // Answers by key, so the two iOS records can be filled apart. A null second record adds no
  // fields to the first.
  jest.spyOn(ConfigModule, 'getConfig').mockImplementation(async (key) => values[key]);
  expect(await getExploreExpConfig()).toEqual(expected);
});
