/*
 * Runs the engagement list and the spot picker against a simulated host and simulated servers.
 * Most answers come from those servers; a test that needs a failure or a late answer replaces a
 * single service call, and the next call goes through again. The tests look at what is on the
 * screen, what was requested, what was reported and what was handed to the host or to `choose`.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { startServers } from '../../../simulator/api/adapter';
import { traffic } from '../../../simulator/api/network';
import { host } from '../../../simulator/host/host';
import { settle } from '../../../simulator/host/openScreen';
import { press } from '../../../simulator/host/press';
import { signIn } from '../../../simulator/host/signIn';
import { startHost } from '../../../simulator/host/startHost';
import { ErrorHandler } from '../../app/errors/ErrorHandler';
import { ZubiSpotService } from '../service';
import { EngagementSheet } from './EngagementSheet';
import { SpotInsightsBottomSheet } from './SpotInsightsBottomSheet';

/**
 * Shared by all tests through `picker`, so its calls are cleared before each of them.
 */
const choose = jest.fn();

beforeEach(() => {
  startHost('android');
  startServers();
  signIn('asha');
  choose.mockClear();
});
// Puts the spied service and error methods back, or a replaced one would leak into the next test.
afterEach(() => jest.restoreAllMocks());

const likes = <EngagementSheet metric="likes" spotId="spot-3" onClose={jest.fn()} />;
const picker = (
  <SpotInsightsBottomSheet activeSpotId="spot-3" handleSpotSelection={choose} onClose={jest.fn()} />
);
/**
 * Returns once the first answer has been drawn, so tests can query the rows at once.
 */
const open = async (sheet: typeof likes) => {
  render(sheet);
  await settle();
};

test('the users behind a figure, with the way to the host’s pages of them', async () => {
  await open(likes);
  expect(traffic[0]).toMatchObject({
    path: '/post-action-service/v2.0.0/public/zubi-spot/engagement-list/spot-3',
    query: { engagementType: 'likes', offset: '0' },
  });
  expect(screen.getByText('Liked by')).toBeOnTheScreen();

  fireEvent.press(screen.getByText('@meera'));
  // The second of two quick taps would open the page once more.
  fireEvent.press(screen.getByText('@meera'));
  expect(host.argsOf('ZubiSpotPayment.openProfileScreen')).toEqual([['g1']]);
});

describe('a list that did not come is no empty one', () => {
  const report = () => jest.spyOn(ErrorHandler, 'reportStringError').mockImplementation();

  // Expects one report for the failed load. "Refresh" then reaches the simulated server, because
  // the failing answer was set for one call only, and its success must add no second report.
  async function showsFailureOnce(errors: jest.SpyInstance) {
    expect(screen.queryByText('No data')).toBeNull();
    expect(errors).toHaveBeenCalledTimes(1);
    await press('Refresh');
    expect(errors).toHaveBeenCalledTimes(1);
  }

  // The last case carries a valid empty list beside its `error`: the error must win, or the sheet
  // would show "No data".
  test.each<[string, () => Promise<object>]>([
    ['a failed request', () => Promise.reject(new Error('500'))],
    ['an answer without data', async () => ({})],
    ['an answer that names an error', async () => ({ data: { spotMetas: [] }, error: 'busy' })],
  ])('%s', async (_, answer) => {
    const errors = report();
    jest.spyOn(ZubiSpotService, 'fetchEngagementList').mockImplementationOnce(answer as never);
    await open(likes);
    await showsFailureOnce(errors);
    expect(screen.getByText('@meera')).toBeOnTheScreen();

    // The picker is counted with the same spy, so the report of the first sheet has to go.
    errors.mockClear();
    jest.spyOn(ZubiSpotService, 'fetchZubiSpots').mockImplementationOnce(answer as never);
    await open(picker);
    await showsFailureOnce(errors);
    expect(screen.getByText('5000 views')).toBeOnTheScreen();
  });
});

// The first "Confirm" comes before any row is pressed and gives the active spot-3; the second
// gives spot-2, the row with 1000 views.
test('"Confirm" hands over the marked spot, or the one on the screen', async () => {
  await open(picker);
  await press('Confirm');
  await press('1000 views');
  await press('Confirm');
  expect(choose.mock.calls).toEqual([['spot-3'], ['spot-2']]);
});

test('pulling down forgets the mark, and the answer leaves the next one alone', async () => {
  await open(picker);
  await press('500 views');
  // The pattern does not match "5000 views", where another 0 follows the 500.
  expect(screen.getByRole('radio', { checked: true })).toHaveTextContent(/500 views/);

  // A promise runs its executor at once, so `answer` already holds `resolve` when the refresh
  // starts. The list then stays in flight until the test calls it.
  let answer = (_: object) => {};
  jest
    .spyOn(ZubiSpotService, 'fetchZubiSpots')
    .mockReturnValueOnce(new Promise((resolve) => (answer = resolve)) as never);
  // `void` drops the result, which keeps `act` synchronous.
  act(() => void fireEvent(screen.getByText('500 views'), 'refresh'));
  expect(screen.getByRole('radio', { checked: true })).toHaveTextContent(/5000 views/);

  await press('1000 views');
  // Spot-2 comes back with another text, which shows that the mark follows the id and not the
  // row's content.
  const spotMetas = [{ spotId: 'spot-3' }, { spotId: 'spot-2', couponMeta: 'Still marked' }];
  answer({ data: { spotMetas } });
  await settle();
  expect(screen.getByRole('radio', { checked: true })).toHaveTextContent('Still marked');
});
