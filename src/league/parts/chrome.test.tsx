/*
 * Opens league pages in the simulator and presses what stands at their edges: the way to the
 * questions, the way back, and the share button. Presses made through `press` come twice before a
 * redraw, so the single event and the single shared message expected below also show that a double
 * tap counts once.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Share } from 'react-native';
import { openScreen, settle, trackedEvents } from '../../../simulator/host/openScreen';
import { SHARE_LINK } from '../constants';

/**
 * Jest lifts `jest.mock` above the imports, and lets its factory use outer variables only if their
 * names begin with `mock`.
 */
const mockHost = { hasShareView: false };
jest.mock('../../ui/hostViews/ShareView', () => ({
  ShareView: 'ShareView',
  // A getter, so that the flag is read at each use and a test can still change it after the
  // import.
  get isShareViewAvailable() {
    return mockHost.hasShareView;
  },
}));

/** Twice before anything is drawn, as quick thumbs do. */
const press = async (label: string) => {
  const [pressed] = screen.getAllByLabelText(label);
  act(() => {
    fireEvent.press(pressed as never);
    fireEvent.press(pressed as never);
  });
  await settle();
};

test.each([
  [
    'League, viewer',
    {
      referrerComponent: 'Tournament List Page',
      tournamentId: null,
      tournamentName: null,
      joiningMintsValue: null,
      poolPrize: null,
      tournamentTier: null,
    },
  ],
  ['Tournament', { referrerComponent: 'Tournament Details Page', tournamentId: 'city-cup' }],
])('the questions open from “%s”', async (page, told) => {
  await openScreen(page);
  await press('FAQ');
  expect(trackedEvents(849249625)).toMatchObject([{ action: 'FAQ', ...told }]);
  fireEvent.press(screen.getByText('Gifters'));
  expect(screen.getByText('1. The first three also win a frame')).toBeOnTheScreen();
  await press('Back');
  expect(screen.queryByText('League FAQ')).toBeNull();
});

test.each([true, false])('shares the league, on a host with a view for that: %s', async (has) => {
  mockHost.hasShareView = has;
  // Rejects as a cancelled share does; the hook has to swallow that.
  const sheet = jest.spyOn(Share, 'share').mockRejectedValue(new Error('cancelled'));
  await openScreen('League, viewer');
  await press('Share');
  expect(sheet.mock.calls).toEqual(has ? [] : [[{ message: SHARE_LINK }]]);
  expect(screen.UNSAFE_queryAllByType('ShareView' as never)).toHaveLength(has ? 1 : 0);
  sheet.mockRestore();
});
