/*
 * Tries the cash-out store with answers that come late, fail or belong to another user. `ask()`
 * starts a status request whose answer the test holds back, so several can be open together and
 * end in a chosen order. The last test goes through the wallet screen, a restart and both storages
 * instead, to see what outlives a run and for whom.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act } from '@testing-library/react-native';
import axios from 'axios';
import { getGenericPassword } from 'react-native-keychain';
import { identities } from '../../../simulator/api/identity';
import { openScreen, settle } from '../../../simulator/host/openScreen';
import { restart } from '../../../simulator/host/restart';
import { signIn } from '../../../simulator/host/signIn';
import { CashoutService } from '../service';
import { useCashoutStore } from './store';

const { getState } = useCashoutStore;
/**
 * `navigationData` is left out because it is the protected property; the restart test looks for it
 * in the keychain.
 */
const nothingKnown = { kycVerified: false, redeemPillData: null, kycStatus: null, redeemRoute: '' };

/** Asks for the status. The server answers when the test says so, with the steps still open. */
function ask() {
  let answer = (_answer: ReturnType<typeof CashoutService.getUserRedeemData>) => {};
  jest.spyOn(CashoutService, 'getUserRedeemData').mockReturnValueOnce(
    new Promise((resolve) => {
      answer = resolve;
    }),
  );
  // The mock must be queued before this call. The store takes its request number before it first
  // waits, so numbers follow the order of the `ask()` calls.
  const asked = getState().getRedeemStatus();
  return {
    tell(...unVerifiedWith: string[]) {
      // `tell()` without steps means verified; `tell('OCR')` leaves one step open.
      const isComplete = !unVerifiedWith.length;
      answer(Promise.resolve({ data: { isComplete, unVerifiedWith, verifiedWith: [] } }));
      return asked;
    },
    fail() {
      // Resolving with a rejected promise rejects the outer one, so one resolver serves both
      // endings.
      answer(Promise.reject(new Error('away')));
      return asked;
    },
  };
}

test('an old answer, or an old failure, undoes no newer one', async () => {
  signIn('asha');
  // The third is answered first and verifies the user. The first and second are no longer the
  // newest, so neither the open OCR step nor the failure may touch the state.
  const requests = [ask(), ask(), ask()];
  await requests[2]?.tell();
  await requests[0]?.tell('OCR');
  await requests[1]?.fail();
  expect(getState()).toMatchObject({ kycVerified: true, redeemRoute: '/cashout/redeem' });
});

test('a failure closes the road, and says nothing against who was verified', async () => {
  signIn('asha');
  await ask().tell();
  await ask().fail();
  expect(getState()).toMatchObject({ kycVerified: true, redeemPillData: null, redeemRoute: '' });
});

test('neither does the login page of a hotel, which comes in place of an answer', async () => {
  signIn('asha');
  await ask().tell();
  // The page comes as a successful response, so no network error gives it away, yet it must end
  // like a failure.
  const page = '<html>Log in to this network</html>';
  jest.spyOn(axios, 'request').mockResolvedValueOnce({ data: page });
  await getState().getRedeemStatus();
  expect(getState()).toMatchObject({ kycVerified: true, redeemPillData: null, redeemRoute: '' });
});

test('what the server says of one user is not held for the next', async () => {
  signIn('asha');
  await ask().tell();
  // Asked for asha but answered after ravi has signed in: it must not fill his state.
  const late = ask();
  signIn('ravi');
  expect(getState()).toMatchObject(nothingKnown);
  await late.tell();
  expect(getState()).toMatchObject(nothingKnown);
});

test.each(['asha', 'ravi'] as const)('after a restart, %s finds what is theirs', async (user) => {
  await openScreen('Wallet');
  // With OCR and NUM done the next step is FACE, whose route state carries the photo's address.
  identities.asha = {
    done: ['OCR', 'NUM'],
    metaData: { OCR: { frontSideUrl: 'https://pictures/pan.png', signerName: 'Asha Rao' } },
  };
  await act(getState().getRedeemStatus);
  await settle();
  expect(await AsyncStorage.getItem('cashoutStore')).not.toContain('pan.png');

  // Offline, so what is found afterwards comes from storage and not from a new answer.
  await restart('Wallet', { phone: { user }, condition: 'offline' });
  const { state } = JSON.parse((await AsyncStorage.getItem('cashoutStore')) ?? '');
  const secret = await getGenericPassword({ service: 'cashoutStore' });
  if (user === 'asha') {
    expect(state).toMatchObject({ kycStatus: 'FACE' });
    expect(secret).toMatchObject({ password: expect.stringContaining('pan.png') });
  } else {
    expect(state).toMatchObject(nothingKnown);
    expect(JSON.stringify(secret)).not.toContain('pan.png');
  }
});
