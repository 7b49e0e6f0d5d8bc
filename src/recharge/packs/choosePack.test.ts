/*
 * Runs `choosePack` over short lists, mostly out of order by size, and compares the id of the
 * result; `undefined` stands for no pick.
 */
import type { RechargeOption } from '../../app/rechargeOption';
import { choosePack } from './choosePack';

const pack = (virtualAmount: number, productDisabled = false, optionId = `${virtualAmount}`) => ({
  optionId,
  virtualAmount,
  amount: virtualAmount,
  productDisabled,
});
const locked = (virtualAmount: number) => pack(virtualAmount, true);

// "Last" goes by place in the list, not by size: with 5000 missing, 1000, 4000 and 2000 give 2000.
// Equal packs keep their order, so `a` comes before `b`.
test.each<[string, number, RechargeOption[], string | undefined]>([
  ['the smallest that is enough', 300, [pack(1000), pack(100), pack(300)], '300'],
  ['the first of equal ones', 300, [pack(100), pack(400, false, 'a'), pack(400, false, 'b')], 'a'],
  ['the last where none is enough', 5000, [pack(1000), pack(4000), pack(2000)], '2000'],
  ['the next one up from a disabled one', 300, [locked(300), pack(1000), pack(500)], '500'],
  ['the last that is for sale', 5000, [pack(1000), pack(2000), locked(3000)], '2000'],
  ['none where all are disabled', 300, [locked(300), locked(100)], undefined],
  ['none where no coins are missing', 0, [pack(100)], undefined],
  ['none of no packs', 300, [], undefined],
])('picks %s', (_, missingCoins, packs, optionId) => {
  expect(choosePack(packs, missingCoins)?.optionId).toBe(optionId);
});
