/*
 * Opens the FAQ screen in the simulator and checks three things: that tabs fail and recover apart
 * from each other, that a link without tabs still offers a way back, and that banners fit half of
 * a turned screen. The first two use the simulated network and host, the last a mocked document.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Dimensions } from 'react-native';
import { network, traffic } from '../../../../simulator/api/network';
import { host } from '../../../../simulator/host/host';
import { openScreen, settle } from '../../../../simulator/host/openScreen';
import { LiveLeaderboardService } from '../../service';

const QUESTIONS = 'Platform boards, questions';

test('a document that failed to load comes with the retry, and the other tab keeps its own', async () => {
  await openScreen(QUESTIONS, { condition: 'failing' });
  const [first, second] = screen.getAllByText('Refresh');
  // There must be two failed tabs, or the single retry counted at the end would prove nothing.
  expect(second).toBeOnTheScreen();
  network.condition = 'good';
  // Emptied in place before the press, so that the paths below are those of the retry alone.
  traffic.length = 0;
  fireEvent.press(first as typeof second);
  await settle();
  expect(screen.getByText('What counts?')).toBeOnTheScreen();
  expect(screen.getAllByText('Refresh')).toHaveLength(1);
  expect(traffic.map(({ path }) => path.split('/').at(-1))).toEqual(['gifters']);
});

test('a link that names no boards leads to an empty page with a way back', async () => {
  await openScreen(QUESTIONS, { routeState: undefined });
  expect(screen.getByText('Leaderboard FAQ')).toBeOnTheScreen();
  expect(screen.queryByRole('tab')).toBeNull();
  fireEvent.press(screen.getByLabelText('Back'));
  expect(host.argsOf('Launcher.closeScreen')).toHaveLength(1);
});

test('beside a live stream, on a turned phone, a banner is as wide as its sheet', async () => {
  const upright = Dimensions.get('window');
  // Wider than high, so the banner gets half of the width less 32: 800 / 2 - 32 = 368.
  const turned = { ...upright, width: 800, height: 400 };
  Dimensions.set({ window: turned, screen: turned });
  jest.spyOn(LiveLeaderboardService, 'fetchLiveLeaderboardFaqs').mockResolvedValue({
    carousel: [{ url: 'https://pictures/cup.png', text: 'Win a cup', actionType: 'REDIRECT' }],
  });
  await openScreen(QUESTIONS, { routeState: { faqKeys: [{ key: 'cups', title: 'Cups' }] } });
  expect(screen.getByLabelText('Win a cup')).toHaveStyle({ width: 368 });
  // The dimensions are global, and would stay turned for whatever runs next. The screen is still
  // mounted and renders again, hence act.
  act(() => Dimensions.set({ window: upright, screen: upright }));
});
