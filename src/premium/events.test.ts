/*
 * Checks what the two tracking functions hand to the host, read back from the JSON text that it
 * receives.
 */
import { host } from '../../simulator/host/host';
import { startHost } from '../../simulator/host/startHost';
import { trackZubiPremiumClickEvents, trackZubiPremiumIdEvents } from './events';

const sent = () => host.argsOf('Analytics.trackEvent').map(([json]) => JSON.parse(json as string));

beforeEach(() => startHost('android'));

test('a tap names the plan as analytics know it, or none', () => {
  // An empty plan has no entry in EVENT_ENTITY, so its entity is undefined and JSON leaves the
  // field out.
  for (const planType of ['BLUE', '']) {
    trackZubiPremiumClickEvents({ ItemsClicked: 'FAQ', referrer: 'zubi_premium', planType });
  }
  expect(sent().map(({ entity }) => entity)).toEqual(['Zubi Premium', undefined]);
});

test("the address of a user's document stays here", () => {
  // Held in a variable because TypeScript refuses unknown fields only in a literal passed
  // directly.
  const step = { idType: 'PAN', idUrl: 'https://pictures.example/pan.jpg' };
  trackZubiPremiumIdEvents(step);
  expect(sent()).toMatchObject([{ eventId: 1965272754, idType: 'PAN' }]);
  // Searches the whole text, so the address would be found under any field name.
  expect(JSON.stringify(sent())).not.toContain('pan.jpg');
});
