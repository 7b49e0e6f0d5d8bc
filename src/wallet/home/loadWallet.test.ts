/*
 * Checks that an answer which comes after a change of user is kept for the one who asked.
 */
import { startServers } from '../../../simulator/api/adapter';
import { signIn } from '../../../simulator/host/signIn';
import { useVgStore } from '../../gifting/data/store';
import { keepBalances, loadWallet } from './loadWallet';

beforeEach(startServers);

const balances = () => {
  const { inflowBalance, outflowBalance } = useVgStore.getState();
  return [inflowBalance, outflowBalance];
};

test('the balances of one user never become those of the next', async () => {
  signIn('asha');
  // Not awaited yet: loadWallet takes the purse of asha before its first await, so the next
  // sign-in can't change it.
  const loading = loadWallet();
  signIn('ravi');
  keepBalances(await loading);
  expect(balances()).toEqual([0, null]);
  keepBalances(await loadWallet());
  expect(balances()).toEqual([730, 21_700]);
});
