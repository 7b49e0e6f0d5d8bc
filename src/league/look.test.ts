/*
 * Checks how a tournament's look, reward and dates are worked out. The functions are called
 * directly, and the expected looks are built from the default config, so a change of its colours
 * needs no change here.
 */
import { DEFAULT_CONFIG } from './constants';
import { cardLook, datesOf, rewardOf } from './look';
import type { LeagueConfig, LeagueTournament, Tier } from './types';

const { tierCardColors, tierBadges, tierColors } = DEFAULT_CONFIG;
const lookOf = (tier: Tier) => ({
  colors: tierCardColors[tier],
  badge: tierBadges[tier],
  buttonColor: tierColors[tier],
});
const own = { cardColors: ['#1', '#2', '#3'], badge: 'own.png', backgroundColor: '#4' };
/**
 * With empty tables every lookup by tier fails, which leaves the last resorts.
 */
const noTiers: LeagueConfig = { tierCardColors: {}, tierBadges: {}, tierColors: {} };

// In the last case colours and badge end at the fixed fallbacks, which equal those of the lowest
// tier in the default config. The button's colour has no such fallback and stays undefined.
test.each<[string, Partial<LeagueTournament>, LeagueConfig, object]>([
  [
    'its own',
    { tier: 'top', ...own },
    DEFAULT_CONFIG,
    { ...lookOf('top'), colors: ['#1', '#2', '#3'], badge: 'own.png', buttonColor: '#4' },
  ],
  ['that of its tier', { tier: 'mid' }, DEFAULT_CONFIG, lookOf('mid')],
  ['that of the lowest without a tier', {}, DEFAULT_CONFIG, lookOf('bottom')],
  [
    'the usual one where its tier has none',
    { tier: 'top' },
    noTiers,
    { ...lookOf('bottom'), buttonColor: undefined },
  ],
])('a card looks like %s', (_, tournament, config, look) => {
  expect(cardLook({ id: 'cup', ...tournament }, config)).toEqual(look);
});

test('each side wins its own amount', () => {
  const rewards = 900;
  expect(rewardOf({ rewards, totalCashback: { hosts: 5000 } }, 'hosts')).toBe(5000);
  // Once there are amounts by side, a missing one counts as 0 and not as the common 900.
  expect(rewardOf({ rewards, totalCashback: { hosts: 5000 } }, 'gifters')).toBe(0);
  expect(rewardOf({ rewards }, 'gifters')).toBe(900);
});

test('days are those of the phone, and an unknown one isn’t today', () => {
  // Month 11 is December. A minute before midnight, a reading in UTC would give the 29th on a
  // phone west of it.
  const startDate = new Date(2024, 11, 28, 23, 59).getTime();
  expect(datesOf({ startDate, endDate: '2025-01-05T12:00:00' })).toBe('28 Dec - 05 Jan');
  expect(datesOf({ startDate })).toBe('');
});
