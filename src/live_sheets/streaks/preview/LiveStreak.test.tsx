/*
 * Opens the streak preview in the simulator and checks what a visitor sees, which streak is asked
 * for, and where the button leads. The login message is checked for the journey page too.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { network, traffic } from '../../../../simulator/api/network';
import { host } from '../../../../simulator/host/host';
import { openScreen, settle } from '../../../../simulator/host/openScreen';

/**
 * Picks the streak's id out of each preview request of user 1001; other requests give an empty
 * list, which `flatMap` drops.
 */
const asked = () =>
  traffic.flatMap(({ path }) => path.match(/streaks\/(.+)\/users\/1001\/preview$/)?.[1] ?? []);

test.each(['Live streak', 'Live streak journey'])(
  '"%s" tells a visitor why there is nothing to see',
  async (opening) => {
    await openScreen(opening, { phone: { user: 'nobody' } });
    expect(screen.getByText('Log in to see your streak')).toBeOnTheScreen();
    expect(screen.queryByText('Refresh')).toBeNull();
  },
);

test.each([
  ['weekend', 'weekend'],
  ['', 'daily_livestream_timespent'],
])('for the streak "%s" it shows "%s", and leads back to the live room', async (streakId, id) => {
  await openScreen('/live-streak-preview', {
    componentData: { streakData: { streakId } },
    condition: 'failing',
  });
  network.condition = 'good';
  fireEvent.press(screen.getByText('Refresh'));
  await settle();
  // Twice the same id: once for the load that failed and once for the refresh.
  expect(asked()).toEqual([id, id]);
  expect(screen.getAllByTestId('current-streak').length).toBeGreaterThan(0);

  fireEvent.press(screen.getByTestId('watch-live'));
  expect(host.argsOf('Launcher.closeScreen')).toHaveLength(1);
});
