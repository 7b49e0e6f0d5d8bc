/*
 * Checks that route patterns and values become paths, and that `matchPath` reads the same values
 * back from them. Optional parameters may be missing, required ones may not.
 */
import { matchPath } from './matchPath';
import { RoutesList } from './paths';
import { screenPath } from './screenPath';

test.each([
  [RoutesList.ZUBI_STORE, {}, '/store'],
  [RoutesList.BOTTOMSHEET_VG_SENDGIFTS, {}, '/virtual-gifting/send'],
  [RoutesList.BOTTOMSHEET_VG_SENDGIFTS, { giftId: undefined }, '/virtual-gifting/send'],
  [RoutesList.ZUBI_PREMIUM, { selectedRechargeId: 7 }, '/zubi-premium/7'],
  [RoutesList.FULLSCREEN_WALLET, { subRoute: 'payment' }, '/wallet/payment'],
  [
    RoutesList.BOTTOMSHEET_RECHARGE_LIST,
    { selectedRechargeId: 'a/b', selectedPaymentGateway: 'ü?' },
    '/virtual-gifting/recharge/a%2Fb/%C3%BC%3F',
  ],
])('%s with %j', (pattern, values, path) => {
  expect(screenPath(pattern, values)).toBe(path);
});

// The id holds the characters that could break a path. Its "/" becomes `%2F`, so it stays one
// segment, and its "%" becomes `%25`, so decoding in `matchPath` gives back the original text.
test('an id comes out as it went in, whatever somebody wrote into a link', () => {
  const tournamentId = '../50%?a=b#c/d e';
  const path = screenPath(RoutesList.ZUBI_LIVE_LEAGUE_TOURNAMENT, { tournamentId });
  const match = matchPath(path, RoutesList.ZUBI_LIVE_LEAGUE_TOURNAMENT);
  expect(match?.params).toEqual({ tournamentId });
});

test('a screen that needs an id has no path without it', () => {
  // The text only has to occur in the error message, which must name the missing parameter.
  expect(() => screenPath(RoutesList.ZUBI_LIVE_LEAGUE_TOURNAMENT)).toThrow('tournamentId');
});
