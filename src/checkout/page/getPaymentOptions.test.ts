/*
 * Checks what is left of the server's offer for a given host version, tenant and place of
 * purchase. The server's answer is mocked and the host reports one installed app, so whatever else
 * disappears was filtered out. `useApp` has to run before the question, as the version is read
 * from the user store at that moment.
 */
import { host } from '../../../simulator/host/host';
import { startHost } from '../../../simulator/host/startHost';
import { ErrorHandler } from '../../app/errors/ErrorHandler';
import type { UserData } from '../../app/user/types';
import { useUserStore } from '../../app/user/userStore';
import { PaymentsService } from '../service';
import { getPaymentOptions } from './getPaymentOptions';

const phonePe = { packageName: 'com.phonepe.app' };
const bhim = { packageName: 'in.org.npci.upiapp' };
const ask = jest.spyOn(PaymentsService, 'getManagePaymentsData');

function useApp(appVersion: string, userTenant = 'zubi') {
  useUserStore.setState({ userData: { appVersion, userTenant } as UserData });
}

/** What stays of the apps: all, the preferred ones, and the sections around those. */
async function appsFor(referrerSource: string) {
  const answer = await getPaymentOptions(99, undefined, referrerSource);
  const { UPI_PAYMENTS, sectionList } = answer.PREFERRED_PAYMENT_MODE ?? {};
  return [answer.upiIntentList, UPI_PAYMENTS, sectionList];
}

beforeEach(() => {
  startHost('android');
  // Only the first of the two offered apps is installed, so `bhim` is missing from every expected
  // result.
  host.modules.Intent = { getListOfPackages: async () => ['com.phonepe.app'] };
  useApp('532');
  ask.mockResolvedValue({
    data: {
      upiIntentList: [phonePe, bhim],
      PREFERRED_PAYMENT_MODE: { UPI_PAYMENTS: [phonePe], sectionList: ['UPI'] },
      vpsrExpVariant: 'variant-3',
    },
  });
});

test('the server is asked for whole paise', async () => {
  const commonBodyData = { entity: 'SPOT' };
  const answer = await getPaymentOptions(19.99, commonBodyData, 'livestream');
  // 19.99 * 100 gives 1998.99… in floating point; cutting it off instead of rounding would ask for
  // 1998.
  expect(ask).toHaveBeenLastCalledWith({ saveCard: true, amount: 1999, commonBodyData });
  expect(answer.vpsrExp).toBe(2);
});

/**
 * In the order `appsFor` returns them: apps, preferred apps, sections.
 */
const some = [[phonePe], [phonePe], ['UPI']];
const none = [[], [], []];
// The rows stand on both sides of each limit: 531 and 532, then 20030501 and 20030502 for the
// sister apps. A version that isn't a number counts as old, and an old one loses its apps only in
// the video feed.
test.each([
  ['livestream', '531', 'zubi', some],
  ['video_feed', '531', 'zubi', none],
  ['video_feed', 'unknown', 'zubi', none],
  ['video_feed', '532', 'zubi', some],
  ['video_feed', '20030501', 'vazove', none],
  ['video_feed', '20030502', 'fenwa', some],
])('from a %s, version %s of %s offers these apps', async (source, version, tenant, apps) => {
  useApp(version, tenant);
  expect(await appsFor(source)).toEqual(apps);
});

test('who prefers no app keeps the sections', async () => {
  // No `upiIntentList` and no favourites, so the sections must not be taken for ones that lost all
  // their apps.
  ask.mockResolvedValue({ data: { PREFERRED_PAYMENT_MODE: { sectionList: ['CARDS'] } } });
  expect(await appsFor('livestream')).toEqual([undefined, null, ['CARDS']]);
});

// One case rejects, the other resolves without `data`; both must end as an empty offer.
test.each([
  ['fails', () => Promise.reject(new Error('offline'))],
  ['has nothing to say', async () => ({}) as never],
])('a server that %s blocks no payment', async (_, answer) => {
  jest.spyOn(ErrorHandler, 'reportStringError').mockImplementation();
  ask.mockImplementation(answer);
  expect(await appsFor('livestream')).toEqual([undefined, null, undefined]);
});
