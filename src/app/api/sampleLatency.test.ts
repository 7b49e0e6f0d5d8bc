/*
 * Runs sampleLatency against the real experiment store, with the event cache's log replaced, to
 * check which addresses are timed and that the control group is left out.
 */
import { eventsCache } from '../analytics/EventsCache';
import { useExperimentStore } from '../experiments/experimentStore';
import { sampleLatency } from './sampleLatency';

const log = jest.spyOn(eventsCache, 'log').mockImplementation();

function joinVariant(variant: string) {
  useExperimentStore.setState({
    experimentData: { API_Latency: { expId: 'e1', variant, version: 1 } },
  });
}

beforeEach(() => log.mockClear());

// Just one segment may stand between livestreams/ and sendGift/, so the extra /x/ leaves that
// address untimed.
test.each([
  ['/livestream-gamification-service/v1/public/levels/landing', true],
  ['payments-api-gateway/v1/products?offer=WELCOME_PACK', true],
  ['/livestream-service/v1/public/livestreams/l1/sendGift/g1', true],
  ['/livestream-service/v1/public/livestreams/l1/x/sendGift/g1', false],
  ['/livestream-service/v1/public/livestreams/l1/gifts', false],
])('times %s: %p', (url, isTimed) => {
  joinVariant('variant-1');
  sampleLatency(url, 120);
  const events = log.mock.calls.map(([event]) => event);
  const sample = { eventId: 687540310, url, responseDurationMS: 120 };
  // An untimed address must leave the list empty, not merely without this sample.
  expect(events).toEqual(isTimed ? [expect.objectContaining(sample)] : []);
});

test('times nothing for a user outside the experiment', () => {
  joinVariant('control');
  sampleLatency('/payments-api-gateway/v1/products', 120);
  expect(log).not.toHaveBeenCalled();
});
