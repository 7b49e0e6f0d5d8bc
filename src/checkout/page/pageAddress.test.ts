/*
 * Parses the built address back into its parameters and compares them all, in order.
 */
import { pageAddress } from './pageAddress';

test("what stands in the address reaches the gateway's page as it is, and as nothing else", () => {
  // Unescaped, this order id would add a `showDesc` of its own, and its `#` would cut off whatever
  // follows.
  const address = pageAddress('RZPAY', {
    orderId: 'order-1&showDesc=f#',
    commodity: 'Ririro value - 500',
    user: { phoneNumber: '+919800000001', language: 'Hindi' },
  });
  expect([...new URL(address).searchParams]).toEqual([
    ['order_id', 'order-1&showDesc=f#'],
    ['contact', '+919800000001'],
    ['commodity', 'Ririro value - 500'],
    ['language', 'Hindi'],
    ['showDesc', 't'],
  ]);
});
