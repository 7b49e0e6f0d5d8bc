import { createLocation, MemoryHistory } from '../app/router/history';
import { returnToPremium } from './returnToPremium';

test.each([
  [['/zubi-premium?planType=PLUS', '/zubi-premium/payment'], 0],
  // The host has opened the payment, or another page has.
  [['/zubi-premium/payment'], 0],
  [['/wallet', '/zubi-premium/payment'], 1],
  // The result of a payment in mints stands on the page itself.
  [['/zubi-premium'], 0],
])('from %j one premium page is shown, as entry %d', ([first = '', ...paths], index) => {
  const history = new MemoryHistory(createLocation(first));
  for (const path of paths) history.push(path);
  returnToPremium(history);
  expect(history.index).toBe(index);
  expect(history.location.pathname).toBe('/zubi-premium');
});
