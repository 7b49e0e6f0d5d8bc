/*
 * Runs the functions handed to the identity kit against simulated servers and compares what was
 * sent, what came back and what the user saw. Before each test the host, the servers, the login
 * and the balances in the store are set up again. The tests then go through the good path, the
 * failing one, and the page source for e-signing, which depends on the user and environment of the
 * moment.
 */
import { startServers } from '../../simulator/api/adapter';
import { network, traffic } from '../../simulator/api/network';
import { host } from '../../simulator/host/host';
import { signIn } from '../../simulator/host/signIn';
import { config } from '../app/config';
import { ErrorHandler } from '../app/errors/ErrorHandler';
import type { UserData } from '../app/user/types';
import { useUserStore } from '../app/user/userStore';
import { useVgStore } from '../gifting/data/store';
import type { PanForm } from './kit/types';
import { aadhaarWebViewSource, CashoutServiceWrapper } from './kitSetup';

const pan: PanForm = {
  relation: 'SELF',
  userConsent: true,
  idType: 'PAN',
  idNumber: 'ABCDE1234F',
  idFrontImage: 'pan.jpg',
  idName: 'Asha',
};
const photos = { idSelfieImage: 'me.jpg', idFrontImage: 'pan.jpg', relation: 'SELF' } as const;
/**
 * The store's figures under the names the servers get: an inflow of 12 goes out as
 * creditBalanceAmount, an outflow of 340 as debitBalanceAmount. The unknown total must arrive as
 * null, not be left out or become 0.
 */
const balances = {
  creditBalanceAmount: 12,
  debitBalanceAmount: 340,
  totalDebitEarnedAmount: null,
};

beforeEach(() => {
  host.start({ platform: 'ios' });
  startServers();
  signIn('asha');
  // These figures have to match `balances` above, which the tests expect in each request body.
  useVgStore.setState({ inflowBalance: 12, outflowBalance: 340, totalOutflowEarned: null });
});

test('the checks go out with the balances of the moment, and lead to the cash-out', async () => {
  await CashoutServiceWrapper.checkPanKyc(pan);
  expect(traffic.at(-1)?.sent).toEqual({ ...pan, ...balances });

  // Whatever else the kit's form holds stays here.
  await CashoutServiceWrapper.faceVerify({ ...photos, userConsent: false } as typeof photos);
  // The form said false, yet true goes out: the wrapper picks three fields by name and sets the
  // consent and the id type itself.
  expect(traffic.at(-1)?.sent).toEqual({
    ...photos,
    userConsent: true,
    idType: 'PAN',
    ...balances,
  });

  // The 0 must lose to the store's 12, because the balances are spread after the payload.
  const signed = { id: 'signed-1', creditBalanceAmount: 0 };
  await CashoutServiceWrapper.updateAadhaarEsignResult(signed, 'contract-1');
  expect(traffic.at(-1)?.sent).toEqual({ id: 'signed-1', ...balances });

  const status = await CashoutServiceWrapper.getUserRedeemData(['pan-kyc'], true);
  expect(status.data).toMatchObject({
    isComplete: true,
    metaData: { OCR: { signerName: 'Asha' } },
  });
});

test('the kit hears of a failed check, but a signed contract never fails', async () => {
  const report = jest.spyOn(ErrorHandler, 'reportStringError').mockImplementation(() => {});
  // The wrapper doesn't catch the error of this check, so the kit gets the rejection with its
  // response and can react to it.
  network.condition = 'failing';
  await expect(CashoutServiceWrapper.checkPanKyc(pan)).rejects.toMatchObject({
    response: { status: 500 },
  });
  report.mockClear();

  // A rejection would end the test here, so the plain await already proves that the promise
  // resolves.
  await CashoutServiceWrapper.updateAadhaarEsignResult({}, 'contract-1');
  expect(host.view.toast?.text).toBe('There was a problem while e-signing please try again.');
  expect(report).toHaveBeenCalledWith(
    'Error while updating aadhaar verification status after successful authentication',
    expect.anything(),
  );
});

test('the e-sign page knows the user of the moment, and its request id stays an id', () => {
  // The cast is needed because only the three fields that go into the headers are given.
  const logIn = (userId: string, secret: string) =>
    useUserStore.setState({ userData: { userId, secret, appVersion: '7' } as UserData });
  config.setActiveEnv('staging');

  logIn('1001', 'first');
  expect(aadhaarWebViewSource('r1').headers['X-QUARLO-SECRET']).toBe('first');
  logIn('1002', 'second');
  // Unescaped, the & would start a second environment parameter. As %26 it stays within requestId,
  // and the environment is the configured one.
  expect(aadhaarWebViewSource('r1&environment=production')).toEqual({
    uri: expect.stringMatching(
      /index\.html\?requestId=r1%26environment%3Dproduction&environment=staging$/,
    ),
    method: 'GET',
    headers: expect.objectContaining({
      'X-QUARLO-USERID': '1002',
      'X-QUARLO-SECRET': 'second',
      'APP-VERSION': '7',
    }),
  });
});
