/*
 * Renders the component inside a router with a simulated host and fake timers, then reads back
 * what the host was told. `HistoryReader` hands the router's history out to the tests, so that
 * they can change the screen from outside. The clock moves only through `pass`.
 */
import { act, render } from '@testing-library/react-native';
import { host } from '../../../simulator/host/host';
import { startHost } from '../../../simulator/host/startHost';
import { createLocation, type MemoryHistory } from '../router/history';
import { Router, useHistory } from '../router/Router';
import { TimeSpentCalculation } from './TimeSpentCalculation';

let history: MemoryHistory;
function HistoryReader() {
  history = useHistory();
  return null;
}

async function openScreen(path: string) {
  const view = render(
    <Router first={createLocation(path)}>
      <HistoryReader />
      <TimeSpentCalculation />
    </Router>,
  );
  // Reading the configuration is asynchronous, and no timer runs before it is there. This lets it
  // settle without using up any time.
  await pass(0);
  return view;
}

const pass = (milliseconds: number) =>
  act(async () => {
    await jest.advanceTimersByTimeAsync(milliseconds);
  });

/** Screen and milliseconds of each report. */
const reports = () =>
  host.argsOf('LiveStream.trackTimeSpent').map(([json]) => {
    const { screenName, timespentMilliSeconds } = JSON.parse(String(json));
    return [screenName, timespentMilliSeconds];
  });

beforeEach(() => {
  jest.useFakeTimers();
  startHost('android');
  host.configuration.timespent_calculation_config = { enabled: true };
});
afterEach(() => jest.useRealTimers());

test('reports every five seconds, and the rest when the screen changes or closes', async () => {
  const view = await openScreen('/wallet');
  await pass(6000);
  // At 6000 the interval has reported 5000, so the change of screen reports the remaining 1000 and
  // starts a timer for the store. The 9000 after the unmount would show an interval left running.
  act(() => history.push('/store'));
  await pass(1000);
  view.unmount();
  await pass(9000);
  expect(reports()).toEqual([
    ['/wallet', 5000],
    ['/wallet', 1000],
    ['/store', 1000],
  ]);
});

test('leaves out the time while the host pauses the journey', async () => {
  await openScreen('/wallet');
  const setState = (rnJourneyState: string, reactTag?: number) =>
    act(() => host.send('rnJourneyStateChanged', { rnJourneyState }, reactTag));
  await pass(2000);
  setState('pause');
  await pass(60_000);
  // A resume with this tag must go unheard: otherwise the next 60 seconds would add twelve reports
  // of 5000.
  setState('resume', 999);
  await pass(60_000);
  setState('resume');
  await pass(5000);
  expect(reports()).toEqual([
    ['/wallet', 2000],
    ['/wallet', 5000],
  ]);
});

test.each([
  ['an empty root view', '/', 'android', true],
  ['the live explorer', '/live-explorer/home', 'android', true],
  ['iOS', '/wallet', 'ios', true],
  ['a host that switched it off', '/wallet', 'android', false],
] as const)('reports nothing for %s', async (_, path, platform, enabled) => {
  startHost(platform);
  host.configuration.timespent_calculation_config = { enabled };
  const view = await openScreen(path);
  // A resume may only restart a timer that exists, and in these cases none was made.
  act(() => host.send('rnJourneyStateChanged', { rnJourneyState: 'resume' }));
  await pass(20_000);
  view.unmount();
  expect(reports()).toEqual([]);
});
