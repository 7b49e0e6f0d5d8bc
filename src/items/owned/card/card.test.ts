/*
 * Pins down which button a card gets, which facts it shows and where its redirects lead. `getCTA`
 * and `cardFacts` are fed small entries in tables; the redirects run against a mocked
 * `openScreen`, a spied `openUrl` and the simulated host's record of calls. `entry` builds the
 * input and `say` flattens a button into one string, so that a table row can be read as a
 * sentence.
 */
import settings from '../../../../settings.json';
import { host } from '../../../../simulator/host/host';
import * as constants from '../../../app/constants';
import * as links from '../../../app/links';
import type { ItemAction, UserItemEntry, UserStoreItem } from '../../types';
import { type CardButton, getCTA } from './cardButton';
import { cardFacts } from './cardFacts';
import { redirectToGiftingBottomsheet, redirectToRechargeBottomsheet } from './redirects';

/**
 * The text `Server says` shows in a result whether the button keeps the server's words or puts its
 * own in their place. `cta` is spread last, so `DISABLED` adds its flag and leaves action and text
 * alone.
 */
const entry = (action: string, itemType?: string, cta?: UserItemEntry['cta']): UserItemEntry => ({
  storeItem: { itemType },
  cta: { action: action as ItemAction, text: 'Server says', ...cta },
});
/**
 * The order is text, look, press, on or off. The default lets a missing button through as `, ,
 * nothing, on`, so a row fails with a readable difference instead of an exception.
 */
const say = ({ text, press, look, isDisabled }: Partial<CardButton> = {}) =>
  [text, look, press ?? 'nothing', isDisabled ? 'off' : 'on'].join(', ');

/**
 * This flag comes from the server inside `cta`; the others tell of the card's place and go to
 * `getCTA` as its second argument.
 */
const DISABLED = { disabled: true };
const ACTIVE = { isActive: true };
const STAYS = { canNotSwitch: true };
const IN_USE = { ...ACTIVE, ...STAYS };

// Two rules are easy to break here. `disabled` from the server only changes the look of an item to
// activate, which can still be pressed, but it does switch off a lead or a reward. `canNotSwitch`
// blocks Activate and Remove, yet neither leads nor rewards, since those switch nothing.
test.each<[string, UserItemEntry, Partial<Parameters<typeof getCTA>[1]>, string]>([
  ['to start', entry('ACTIVATE_USER_ITEM'), {}, 'Activate, filled, activate, on'],
  [
    'out of turn',
    entry('ACTIVATE_USER_ITEM', '', DISABLED),
    {},
    'Activate, outlined, activate, on',
  ],
  ['beside one that stays', entry('ACTIVATE_USER_ITEM'), STAYS, 'Activate, filled, activate, off'],
  ['in use', entry('INACTIVATE_USER_ITEM', 'FRAME'), ACTIVE, 'Remove, outlined, toggle, on'],
  ['in use for good', entry('INACTIVATE_USER_ITEM'), IN_USE, 'Remove, outlined, toggle, off'],
  // They lead elsewhere, and switch nothing.
  [
    'a bonus',
    entry('INACTIVATE_USER_ITEM', 'RECHARGE_BONUS'),
    IN_USE,
    'Recharge, filled, recharge, on',
  ],
  ['cheers back', entry('ACTIVATE_USER_ITEM', 'CHEERS_BACK'), IN_USE, 'Gift Now, filled, gift, on'],
  [
    'a lead',
    entry('REDIRECT_GIFTING_BOTTOMSHEET', 'CHEERS_BACK'),
    IN_USE,
    'Gift Now, filled, gift, on',
  ],
  [
    'a lead, off',
    entry('REDIRECT_RECHARGE_BOTTOMSHEET', '', DISABLED),
    {},
    'Activate, outlined, activate, off',
  ],
  ['a notice', entry('ACTIVE_USER_ITEM'), {}, 'Server says, filled, nothing, off'],
  ['a reward', entry('COLLECT_USER_ITEM'), STAYS, 'Server says, collect, toggle, on'],
  [
    'a reward, off',
    entry('COLLECT_USER_ITEM', '', DISABLED),
    {},
    'Server says, outlined, toggle, off',
  ],
  [
    'a taken reward',
    entry('COLLECTED_USER_ITEM', '', DISABLED),
    {},
    'Server says, outlined, toggle, off',
  ],
])('the button of %s', (_, item, place, expected) => {
  expect(say(getCTA(item, { isActive: false, canNotSwitch: false, ...place }))).toBe(expected);
});

// An unknown action and an entry without `cta` both give undefined, for which `LevelsRewardItem`
// draws no button.
test('nothing is offered that this version does not know', () => {
  const place = { isActive: false, canNotSwitch: false };
  expect([getCTA(entry('TRADE_USER_ITEM'), place), getCTA({}, place)]).toEqual([
    undefined,
    undefined,
  ]);
});

// Uses left are the maximum less those used: 5 - 2 gives `3/5`. A maximum of 0 means no line at
// all. `toString` is a name that plain objects inherit, so a careless lookup by item type would
// find a function there.
test.each<[UserStoreItem, Partial<ReturnType<typeof cardFacts>>]>([
  [{ maxUseCount: 5, currUseCount: 2 }, { usesLeft: '3/5' }],
  // It was never used.
  [{ maxUseCount: 5 }, { usesLeft: '5/5' }],
  [{ maxUseCount: 0, currUseCount: 2 }, { usesLeft: undefined }],
  [{ maxUsageLimit: 500, itemType: 'CHEERS_BACK' }, { limit: 'Max 500 Ririro' }],
  [{ maxUsageLimit: 500, itemType: 'XP_BOOSTER' }, { limit: 'Max 500 XP' }],
  [{ maxUsageLimit: 500, itemType: 'toString' }, { limit: undefined }],
  [{ maxUsageLimit: 0, itemType: 'XP_BOOSTER' }, { limit: undefined }],
])('a card with %j', (storeItem, facts) => {
  expect(cardFacts({ storeItem }, true)).toMatchObject(facts);
});

test('where there is no item, its place says what would stand there', () => {
  const itemNAPlaceholder = { iconUrl: 'box', itemName: 'Frames', heading: 'NA' };
  const none = { itemNAPlaceholder, storeItem: { itemMeta: { itemName: 'Of another list' } } };
  // The placeholder's name wins over that of the store item, which belongs to another list.
  expect(cardFacts(none, false)).toMatchObject({
    imageUrl: 'box',
    name: 'Frames',
    expiryText: 'NA',
    hasClock: true,
  });
  // A fallback's heading goes before the placeholder's `NA`.
  const forEver = { ...none, expiryFallback: { heading: 'For ever' } };
  expect(cardFacts(forEver, false).expiryText).toBe('For ever');
  expect(cardFacts({ itemNAPlaceholder: {} }, false).hasClock).toBe(false);
});

describe('a bonus is earned', () => {
  // Puts back the spied `openUrl` and the replaced `isAndroid`, which would otherwise leak into
  // later tests.
  afterEach(() => jest.restoreAllMocks());
  const openScreen = jest.fn();

  test('over the live stream, where the screens know an empty choice by the slash', () => {
    redirectToRechargeBottomsheet(openScreen, 'livestream');
    redirectToGiftingBottomsheet(openScreen, 'livestream');
    // `flat` puts the arguments of both calls into one list, so a further call or an extra
    // argument would fail the test too.
    expect(openScreen.mock.calls.flat()).toEqual([
      '/virtual-gifting/recharge/?referrer=livestream&currentScreen=unknown',
      '/virtual-gifting/send/?referrer=livestream&currentScreen=unknown',
    ]);
  });

  test('from a profile in a live stream that the host finds', () => {
    // Resolves at once, so no link is really opened and the redirect has a promise to work with.
    const openUrl = jest.spyOn(links, 'openUrl').mockResolvedValue();
    jest.replaceProperty(constants, 'isAndroid', true);
    redirectToGiftingBottomsheet(openScreen, 'profile-section');
    const link = 'live/rnScreen?path=/virtual-gifting/send&referer=profile-section';
    expect(openUrl.mock.calls).toEqual([[settings.websiteUrl + link]]);

    jest.replaceProperty(constants, 'isAndroid', false);
    redirectToRechargeBottomsheet(openScreen, 'profile-section');
    // The host gets a single JSON string; parsing it keeps the order of its keys out of the
    // comparison.
    expect(JSON.parse(host.argsOf('Launcher.launch')[0]?.[0] as string)).toEqual({
      action: 'open_activity',
      type: 'watch_livestream',
      referrer: 'profile-section',
    });
  });
});
