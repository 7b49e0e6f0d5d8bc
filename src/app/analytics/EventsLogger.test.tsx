/*
 * Renders EventsLogger against simulated servers and checks which events arrive and which stay in
 * the shared queue. Opening a screen starts an upload at once, so mounting and unmounting stands
 * for one try without the 30-second interval. The events enter through trackEventV2 or
 * trackGroupEvent, which use the queue on both platforms.
 */
import { act, render } from '@testing-library/react-native';
import axios, { AxiosError, type AxiosResponse } from 'axios';
import { startServers } from '../../../simulator/api/adapter';
import { collected, powerUser } from '../../../simulator/api/analytics';
import { network } from '../../../simulator/api/network';
import { signIn } from '../../../simulator/host/signIn';
import { ErrorHandler } from '../errors/ErrorHandler';
import { useCacheStore } from '../storage/cacheStore';
import { useUserStore } from '../user/userStore';
import { EventModule } from './EventModule';
import { eventsCache } from './EventsCache';
import { EventsLogger } from './EventsLogger';

const settle = () => act(() => new Promise<void>((resolve) => setTimeout(resolve, 20)));
const eventIds = () => collected.events.map(({ eventId }) => eventId);

async function openScreen() {
  const view = render(<EventsLogger />);
  await settle();
  return view;
}

beforeEach(() => {
  startServers();
  signIn('asha');
  useCacheStore.setState({ cacheMap: {} });
});

test('events wait while the server fails, and go out when the next screen opens', async () => {
  const report = jest.spyOn(ErrorHandler, 'reportStringError').mockImplementation();
  network.condition = 'failing';
  EventModule.trackEventV2({ eventId: 1 });
  (await openScreen()).unmount();
  expect(report).toHaveBeenCalledWith('Error in sending batched events.', expect.anything());

  network.condition = 'good';
  (await openScreen()).unmount();
  // A further opening would send the event again if the successful upload had left it in the
  // queue.
  (await openScreen()).unmount();
  expect(eventIds()).toEqual([1]);
  const [{ t, ntp_eventDispatchTime } = {}] = collected.events;
  expect(ntp_eventDispatchTime).toBeGreaterThan(t as number);
});

// The status or the code in the body can mark a refusal, hence the 200 with code 400. A refused
// upload of one record can't be halved, so that record is dropped at once; after 401 or 500 it
// stays.
test.each([
  [400, {}, false],
  [413, '<html></html>', false],
  [200, { code: 400 }, false],
  [401, {}, true],
  [500, {}, true],
])(
  'after the answer %i with %j an event waits for another try: %p',
  async (status, data, waits) => {
    jest.spyOn(ErrorHandler, 'reportStringError').mockImplementation();
    axios.defaults.adapter = async (config) => {
      const response: AxiosResponse = { data, status, statusText: '', headers: {}, config };
      if (status === 200) return response;
      throw new AxiosError('Refused', AxiosError.ERR_BAD_REQUEST, config, null, response);
    };
    EventModule.trackEventV2({ eventId: 3 });
    (await openScreen()).unmount();
    expect(eventsCache.get()).toHaveLength(waits ? 1 : 0);
    // The cases that wait leave their event behind, and the next test would send it.
    eventsCache.get().length = 0;
  },
);

test.each([false, true])('sends the metrics of power users only (%s)', async (isPowerUser) => {
  powerUser.isPowerUser = isPowerUser;
  EventModule.trackGroupEvent('metricsEvent', { eventId: 2 });
  (await openScreen()).unmount();
  // The first screen starts its upload before it knows the answer about power users. The held
  // event is queued only afterwards, and one record is below the limit of 20, so the second
  // opening sends it.
  (await openScreen()).unmount();
  expect(eventIds()).toEqual(isPowerUser ? [2] : []);
  expect(useUserStore.getState().isPowerUser).toBe(isPowerUser);
});
