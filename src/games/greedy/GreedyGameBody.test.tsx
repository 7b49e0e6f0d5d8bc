/*
 * Opens the leaderboard and checks that the game's sounds are muted once, then takes the body away
 * and checks whether they come back. The hook is rendered inside the same provider as the body, so
 * the spies sit on the very sounds object that the body uses.
 */
import { fireEvent, renderHook, screen } from '@testing-library/react-native';
import { startServers } from '../../../simulator/api/adapter';
import { settle } from '../../../simulator/host/openScreen';
import { Router } from '../../app/router/Router';
import { useMuteChoice } from '../sounds/muteChoice';
import { GreedyGameBody } from './GreedyGameBody';
import { ShowingProvider, useShowing } from './showing';

test.each([
  ['come back', false],
  ['stay away for who has silenced them', true],
])('the leaderboard is quiet, and the sounds %s', async (_, isMuted) => {
  startServers();
  useMuteChoice.setState({ isMuted });
  const { result } = renderHook(useShowing, {
    wrapper: ({ children }) => (
      <Router>
        <ShowingProvider>
          <GreedyGameBody onClose={() => {}} />
          {children}
        </ShowingProvider>
      </Router>
    ),
  });
  await settle();
  // Spied on after settling, so that calls made while the game opens don't count.
  const mute = jest.spyOn(result.current.sounds, 'setMute');
  const unmute = jest.spyOn(result.current.sounds, 'setUnmute');
  fireEvent.press(screen.getByLabelText('Leaderboard'));
  expect(mute).toHaveBeenCalledTimes(1);
  await settle();

  // Another game may take the whole body away while the boards are open.
  screen.unmount();
  // The leaderboard is still open here, so it is the effect's cleanup on unmounting that decides,
  // by the player's choice.
  expect(unmute).toHaveBeenCalledTimes(isMuted ? 0 : 1);
});
