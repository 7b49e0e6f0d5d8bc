/*
 * Sends whole requests through the simulated network, then checks the answers and looks straight
 * into the purses and the ledger that the handlers change. This state outlives a single test, so
 * resetServers runs before each one, and balances are compared with what was read first.
 */
import { users } from '../host/users';
import { resetServers } from './endpoint';
import { purses } from './gifting';
import { ledger } from './ledger';
import { exchange, type NetworkCondition } from './network';

beforeEach(resetServers);

const LIVE = '/livestream-service/v1/public/livestreams/l1';
const asha = users.asha.sessionToken;

const ask = (method: string, path: string, secret: string, condition?: NetworkCondition) =>
  exchange(
    { method, path, query: {}, headers: { 'x-quarlo-secret': secret }, body: { quantity: 1 } },
    condition,
  );
const sendRose = (secret: string, condition?: NetworkCondition) =>
  ask('PUT', `${LIVE}/sendGift/rose`, secret, condition);
const readBalance = (secret: string, condition?: NetworkCondition) =>
  ask('GET', '/payments-api-gateway/v1/wallets/balance/DORUZ', secret, condition);

test('the answer to a payment can get lost, and the balance tells that it was made', async () => {
  const before = purses.asha.DORUZ;
  expect(await sendRose(asha, 'answer lost')).toBeNull();
  // The same condition lets this read through, though it cost the payment its answer. One rose
  // takes one coin, hence before - 1.
  expect(await readBalance(asha, 'answer lost')).toEqual({
    status: 200,
    body: { data: { availableBalance: before - 1 } },
  });
});

test('coins that were bought stand in the history once', async () => {
  const body = { user: 'asha', productId: 'coins-500.gplay', orderId: 'order-1' };
  const purchase = {
    method: 'POST',
    path: '/simulator/store-purchases',
    query: {},
    headers: {},
    body,
  };
  // Both calls carry order-1, so the purse has to grow by 500 and not by 1000.
  const before = purses.asha.DORUZ;
  await exchange(purchase);
  await exchange(purchase);
  expect(purses.asha.DORUZ).toBe(before + 500);
  expect(ledger.asha.filter(({ orderId }) => orderId === 'order-1')).toMatchObject([
    { amount: 500 },
  ]);
});

test.each(['', 'a token of nobody'])(
  'with "%s" a visitor sees the gifts and no coins',
  async (secret) => {
    // A deep copy, since purses are changed in place: a mere reference would equal itself whatever
    // was taken.
    const before = structuredClone(purses);
    expect(await readBalance(secret)).toMatchObject({ status: 401 });
    expect(await sendRose(secret)).toMatchObject({ status: 401 });
    expect(purses).toEqual(before);
    for (const list of ['gifts', 'leaderboard']) {
      expect(await ask('GET', `${LIVE}/${list}`, secret)).toMatchObject({ status: 200 });
    }
  },
);
