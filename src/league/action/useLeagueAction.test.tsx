/*
 * Presses the league's buttons on a fully opened screen and compares what reaches the host:
 * launches, the login and the closing of the screen. The whole list is compared, so a missing
 * close, a swapped order or a repeated launch fails the test.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { host } from '../../../simulator/host/host';
import { openScreen, settle } from '../../../simulator/host/openScreen';

/**
 * Keeps the three calls that lead somewhere and only their first argument. Launch receives JSON
 * text, which is parsed so that the order of its keys doesn't matter.
 */
const leads = () =>
  host.calls
    .filter(({ name }) =>
      ['Launcher.launch', 'Launcher.closeScreen', 'Auth.launchLoginV2'].includes(name),
    )
    .map(({ name, args: [first] }) => [
      name,
      name === 'Launcher.launch' ? JSON.parse(first as string) : first,
    ]);

const activity = { action: 'open_activity', referrer: 'Live League Tournament Page' };
const link = '/live-league/city-cup?currentScreen=Deeplink';
/**
 * From here 'Watch Live' opens the feed and expects no close, as the league stays under it.
 */
const profile = '/live-league/city-cup?currentScreen=Profile settings page';
const outside = { componentData: {} };
const close = ['Launcher.closeScreen', ''];

test.each([
  [
    'Go Live',
    link,
    outside,
    [
      ['Launcher.launch', { ...activity, type: 'open_variz_live', tournamentId: 'city-cup' }],
      close,
    ],
  ],
  [
    'Watch Live',
    profile,
    outside,
    [
      [
        'Launcher.launch',
        { ...activity, type: 'liveStream', liveStreamLink: expect.stringMatching(/\/live$/) },
      ],
    ],
  ],
  [
    'Watch Live',
    profile,
    { ...outside, phone: { platform: 'ios' } },
    [['Launcher.launch', { ...activity, type: 'watch_livestream' }]],
  ],
  [
    'Watch Live',
    '/live-league/city-cup',
    { phone: { user: 'nobody' } },
    [['Auth.launchLoginV2', 'LOGIN_NUDGE_FOR_RECHARGE_SCREEN'], close],
  ],
] as const)(
  'two quick taps on “%s” at %s, %j, lead there once',
  async (text, path, changes, expected) => {
    await openScreen(path, changes);
    const button = screen.getByText(text);
    fireEvent.press(button);
    // The second tap comes before settle, while the first may still be under way.
    fireEvent.press(button);
    await settle();
    expect(leads()).toEqual(expected);
  },
);
