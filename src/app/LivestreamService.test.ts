/*
 * Checks which requests the service sends, not what it makes of the answers. Each test starts the
 * simulated servers and signs in the user "asha", calls one method, and then compares the recorded
 * traffic with the expected method, path, query and body.
 */
import { startServers } from '../../simulator/api/adapter';
import { traffic } from '../../simulator/api/network';
import { LivestreamService } from './LivestreamService';
import type { UserData } from './user/types';
import { useUserStore } from './user/userStore';

const live = { livestreamId: 'live' };
/**
 * Holds the id of the user that beforeEach signs in, so the two have to change together.
 */
const items = '/livestream-gamification-service/v1/public/users/asha/user-items';

beforeEach(() => {
  startServers();
  useUserStore.setState({ userData: { userId: 'asha' } as UserData });
});

/** No server stands behind most of these addresses: what counts is what was asked. */
async function asked(request: Promise<unknown>) {
  // A refused or failed request still counts as asked. Waiting for it to settle makes sure that
  // the traffic is complete before it is read.
  await request.catch(() => {});
  return traffic.map(({ method, path, query, sent }) => ({
    request: `${method} ${path}`,
    query,
    sent,
  }));
}

// Each row has a title, the call, and only those parts of the request that matter to it. An
// expected query of {} is still a strict check: it shows that an undefined trackingId isn't sent
// at all, while an empty comment id is sent as an empty string. In the crafted id the slashes and
// the question mark arrive encoded, so it remains a single path segment and can't lead to another
// address.
test.each<[string, () => Promise<unknown>, object]>([
  [
    'a comment without an id',
    () =>
      LivestreamService.miniProfileData({ ...live, memberId: 'm', source: 'chat', commentId: '' }),
    { query: { source: 'chat', comment_id: '' } },
  ],
  [
    'a crafted id',
    () => LivestreamService.deleteComment({ ...live, commentId: '../../users?x=1' }),
    {
      request:
        'DELETE /livestream-service/v1/public/livestreams/live/comments/..%2F..%2Fusers%3Fx%3D1',
      sent: {},
    },
  ],
  [
    'an item switched off',
    () => LivestreamService.toggleItemActiveState('i1', false),
    { request: `PATCH ${items}/i1`, sent: { action: 'INACTIVATE_USER_ITEM' } },
  ],
  [
    'the first page of a history',
    () => LivestreamService.fetchLiveSpotTransactionHistory(),
    { query: { offset: '0' } },
  ],
  [
    'a page whose offset the server left out',
    () => LivestreamService.fetchLiveSpotTransactionHistory({}),
    { query: { offset: '0' } },
  ],
  [
    'a tab without a tracking id',
    () => LivestreamService.getUserItemsByTabId({ tabId: 'all' }),
    { request: `GET ${items}-page/item-tabs/all`, query: {} },
  ],
  [
    'the action of a task',
    () => LivestreamService.getBattleLivestreamDeeplink('t1', { battle: 1 }),
    { sent: { actionMeta: { battle: 1 } } },
  ],
  [
    'an action at an address that the server named',
    () => LivestreamService.expressPassAction('express-pass/buy?item=1', { funnel: 'f' }),
    { request: 'PUT /express-pass/buy', query: { item: '1' }, sent: { meta: { funnel: 'f' } } },
  ],
  [
    'an entry effect',
    () => LivestreamService.purchaseEntryEffect({ items: [{ itemId: 'i1', quantity: 1 }] }),
    { sent: { items: [{ itemId: 'i1', quantity: 1 }] } },
  ],
])('asks for %s', async (_, send, expected) => {
  // The array has one element, so a second request would fail the test just as a missing one
  // would.
  expect(await asked(send())).toEqual([expect.objectContaining(expected)]);
});

test('somebody without a user record asks as "unknown"', async () => {
  useUserStore.setState({ userData: null });
  // The default lets a missing request fail at the expectation below rather than at the
  // destructuring.
  const [{ request } = {}] = await asked(LivestreamService.getActiveItems());
  expect(request).toMatch(/\/users\/unknown\/user-items\/summary$/);
});
