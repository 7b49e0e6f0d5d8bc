/*
 * Checks by table which picture a battle gets and whether its opponents are shown, for given
 * settings and state of the stream.
 */
import { ImageUrls } from '../../ui/ImageUrls';
import type { ExploreItemMeta } from '../types';
import { battleArtwork } from './battleArtwork';

const icon = { show_battle_icon: true };
const ui = { show_battle_ui: true };
const none = [undefined, false];

// With both flags on the icon wins over the banner, yet the opponents still show, because they
// depend on show_battle_ui and the battle's type alone. A battle that is off the air, or of a type
// without pictures, gives neither.
test.each([
  ['CREATOR_BATTLE', true, ui, [ImageUrls.CREATOR_BATTLE_UI, true]],
  ['CREATOR_BATTLE', true, { ...icon, ...ui }, [ImageUrls.CREATOR_BATTLE_ICON, true]],
  ['CREATOR_BATTLE', true, icon, [ImageUrls.CREATOR_BATTLE_ICON, false]],
  ['CREATOR_BATTLE', false, ui, none],
  ['GIFTER_BATTLE', true, ui, [ImageUrls.GIFTER_BATTLE_UI, false]],
  ['GIFTER_BATTLE', true, undefined, none],
  ['NONE', true, { ...icon, ...ui }, none],
])('%s, on air: %p, with %j', (battleType, isBattleActive, flags, expected) => {
  const itemMeta = { livestreamMeta: { isBattleActive }, battleMeta: { battleType } };
  const item = { itemId: 'live-1', itemMeta: itemMeta as ExploreItemMeta };
  const { picture, hasOpponents } = battleArtwork(item, flags);
  expect([picture?.url, hasOpponents]).toEqual(expected);
});
