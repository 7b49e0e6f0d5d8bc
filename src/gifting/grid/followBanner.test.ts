/*
 * Follows banners of each kind and checks where they lead: a new path in the history, a call to
 * the system, or a request to the host. The last two must leave the history where it was.
 */
import { Linking } from 'react-native';
import { host } from '../../../simulator/host/host';
import { startHost } from '../../../simulator/host/startHost';
import { MemoryHistory } from '../../app/router/history';
import type { GiftTrayBanner } from '../data/types';
import { followBanner } from './followBanner';

const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
beforeEach(() => startHost('android'));

/**
 * Each call gets a new history that starts at '/', so the returned path shows this banner's effect
 * alone.
 */
const follow = (deepLinkInfo: GiftTrayBanner['deepLinkInfo']) => {
  const history = new MemoryHistory();
  followBanner({ url: 'picture', deepLinkInfo }, history);
  return history.location.pathname + history.location.search;
};
const referrer = 'referrer=Welcome Pack Gifting Tray&currentScreen=unknown';

// The second address already has a query, so the referrer is joined with '&' instead of '?'.
test.each([
  ['/virtual-gifting/welcome-pack', `/virtual-gifting/welcome-pack?${referrer}`],
  ['/store?tab=frames', `/store?tab=frames&${referrer}`],
])('a banner for %s says where the user came from', (url, path) => {
  expect(follow({ redirectionType: 'RN', url })).toBe(path);
});

// An empty web address ends in a toast and launches nothing. A banner without a link does nothing
// at all.
test('a banner may leave the module, or lead nowhere', () => {
  const stays = [
    follow({ redirectionType: 'NATIVE', url: 'zubi://live' }),
    follow({ redirectionType: 'WEB', url: 'https://zubi.example' }),
    follow({ redirectionType: 'WEB', url: '' }),
    follow(undefined),
  ];
  expect(stays).toEqual(['/', '/', '/', '/']);
  expect(openURL.mock.calls).toEqual([['zubi://live']]);
  expect(host.argsOf('Launcher.launch')).toEqual([
    [expect.stringContaining('"webUrl":"https://zubi.example"'), ''],
  ]);
  expect(host.argsOf('Toast.show')).toEqual([['Url not found', expect.anything()]]);
});
