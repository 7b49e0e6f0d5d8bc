/*
 * Plays the list of host-led games against a simulated server and phone: starting a game, failing
 * to, and looking again after an empty or failed answer. The tests open the screen, tap, let
 * `settle` finish what that set off, and then check the requests, the toasts or what is on the
 * screen.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { type NetworkCondition, network, traffic } from '../../../simulator/api/network';
import { host } from '../../../simulator/host/host';
import { openScreen, settle } from '../../../simulator/host/openScreen';
import { ErrorHandler } from '../../app/errors/ErrorHandler';
import { LivestreamService } from '../../app/LivestreamService';

const toasts = () => host.argsOf('Toast.show').map(([text]) => text);
const started = () =>
  traffic.filter(({ method, path }) => method === 'POST' && /host-led/.test(path));

afterEach(() => jest.restoreAllMocks());

test('two quick taps start one game', async () => {
  await openScreen('Host-led games');
  const [quiz, other] = [screen.getByText('Quick quiz'), screen.getByText('Tic tac toe')];
  // Both presses share one `act`, so React draws nothing between them: a guard that waits for the
  // next render would let the second through.
  act(() => {
    fireEvent.press(quiz);
    fireEvent.press(other);
  });
  await settle();
  // `toMatchObject` compares the length of arrays too, so a second request would fail here, while
  // extra fields in the first are let pass.
  expect(started()).toMatchObject([
    {
      path: '/gameroom-matchmaking-service/v1/public/host-led/quick-quiz',
      sent: {
        entity: 'LIVESTREAM',
        entityId: 'live-1',
        gameConfigurations: {
          participationFees: 1,
          currency: 'CHEERS',
          minParticipants: 0,
          maxParticipants: 2,
        },
      },
    },
  ]);
  expect(toasts()).toEqual(['{"gameRoomId":"room-quick-quiz","status":"CREATED"}']);
});

// A refusal shows the server's reason. With a lost answer the start may have worked, so the text
// asks the host to look first.
test.each<[string, NetworkCondition, boolean, string]>([
  ['is refused', 'good', false, 'Another game is still running'],
  [
    'may have started',
    'answer lost',
    true,
    'There was no answer. Look whether the game has started before you try again.',
  ],
])('the host hears of a game that %s', async (_, condition, canStart, text) => {
  const report = jest.spyOn(ErrorHandler, 'reportStringError').mockImplementation();
  await openScreen('Host-led games', { servers: { hostLedDesk: { canStart } } });
  // Set after opening, so that the list has loaded and only the start meets this condition.
  network.condition = condition;
  fireEvent.press(screen.getByText('Quick quiz'));
  await settle();
  expect(toasts()).toEqual([text]);
  expect(report).toHaveBeenCalledWith('Error starting a host-led game', expect.anything());
});

test('a host for whom there are no games yet can look again', async () => {
  // Only the first call is replaced; Refresh reaches the simulated server.
  jest.spyOn(LivestreamService, 'fetchHostLedGamesList').mockResolvedValueOnce({ data: {} });
  await openScreen('Host-led games');
  fireEvent.press(screen.getByText('Refresh'));
  await settle();
  expect(screen.getByText('Quick quiz')).toBeOnTheScreen();
});

test('an iPhone can leave the page in every state, and ask for the games again', async () => {
  // Failing from the start, so Back must be there before any game has loaded.
  await openScreen('Host-led games, no live stream', {
    phone: { platform: 'ios' },
    condition: 'failing',
  });
  expect(screen.getByLabelText('Back')).toBeOnTheScreen();
  network.condition = 'good';
  fireEvent.press(screen.getByText('Refresh'));
  await settle();
  expect(screen.getByText('Quick quiz')).toBeOnTheScreen();
  fireEvent.press(screen.getByLabelText('Back'));
  await settle();
  expect(host.argsOf('Launcher.closeScreen')).toHaveLength(1);
});
