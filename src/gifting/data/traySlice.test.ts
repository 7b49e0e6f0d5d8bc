/*
 * Exercises the gift tray, its paging, the sending of gifts and free cheers through the real
 * store. Most tests talk to simulated servers whose network can be made to fail in different ways;
 * the tray tests often replace single answers to control their content or timing. The gift tests
 * compare three things: the coins in the server's purse, the balance in the store, and the doubt
 * that `coinDoubt` keeps when nobody can tell whether coins were spent.
 */
import { startServers } from '../../../simulator/api/adapter';
import { purses, received } from '../../../simulator/api/gifting';
import { network } from '../../../simulator/api/network';
import { host } from '../../../simulator/host/host';
import { signIn } from '../../../simulator/host/signIn';
import { startHost } from '../../../simulator/host/startHost';
import { users } from '../../../simulator/host/users';
import { ErrorHandler } from '../../app/errors/ErrorHandler';
import { Toast } from '../../app/host/Toast';
import { storesReady } from '../../app/storage/persistentStore';
import type { UserData } from '../../app/user/types';
import { useUserStore } from '../../app/user/userStore';
import { coinDoubt } from './coinDoubt';
import { firstPages } from './giftPages';
import { VgService } from './service';
import { useVgStore } from './store';
import type { NextPage } from './traySlice';
import type { GiftCategory, GiftData, GiftsData, SendGiftParams } from './types';

const store = useVgStore.getState;
let report: jest.SpyInstance;

beforeEach(async () => {
  startHost('android');
  startServers();
  await storesReady();
  signIn('asha');
  // The store is shared by all tests here, so trays, paging and balance start afresh.
  useVgStore.setState(useVgStore.getInitialState());
  report = jest.spyOn(ErrorHandler, 'reportStringError').mockImplementation();
});
// Takes the spies off again, so that a replaced service method cannot leak into the next test.
afterEach(() => jest.restoreAllMocks());

const gifts = (...ids: string[]): GiftData[] => ids.map((giftId) => ({ giftId }));
const love: GiftCategory = { category: 'LOVE', displayName: 'Love', giftList: gifts('rose') };
const party: GiftCategory = { category: 'PARTY', displayName: 'Party', giftList: gifts('cake') };

/** The server's next answer, which the test may hold back. */
function giftsAnswer(answer: Partial<GiftsData> | Promise<Partial<GiftsData>>) {
  // Replaces one call only; later ones reach the simulated server again. Because the answer is
  // awaited inside, a test can pass a promise and settle it whenever it likes. The returned spy
  // also counts calls.
  return jest
    .spyOn(VgService, 'getGiftsData')
    .mockImplementationOnce(async () => ({ data: (await answer) as GiftsData }));
}

function openTray(answer: Partial<GiftsData>, isFeedVg = false) {
  giftsAnswer(answer);
  return store().fetchGiftingSheetData('l1', isFeedVg);
}

/**
 * Asks for page 1 of the first category unless told otherwise. `index` is the category's place in
 * the tray.
 */
const nextPage = (of: Partial<NextPage>) =>
  store().fetchMoreGiftingSheetData({
    liveStreamId: 'l1',
    category: 'LOVE',
    pageNo: 1,
    index: 0,
    isFeedVg: false,
    ...of,
  });

describe('the tray', () => {
  test('opens with the banners ahead of every category', async () => {
    const banners = [{ url: 'one.png' }, { url: 'two.png' }];
    expect(await openTray({ categories: [love, party], banners })).toBe('LOVE');
    // Both banners share a single leading item, which is why the count below is 1 and not 2.
    const lead = expect.objectContaining({ giftId: 'BANNER', banners });
    // Page 0 came with the tray, so page 1 is the next to ask for.
    const paging = { pageNo: 1, numOfBannersInGiftList: 1 };
    expect(store().giftingSheetData).toEqual([
      { ...love, ...paging, giftList: [lead, { giftId: 'rose' }] },
      { ...party, ...paging, giftList: [lead, { giftId: 'cake' }] },
    ]);
    expect(store().giftingSheetDataFeed).toBeNull();
  });

  test('takes its settings from the last answer, whichever tray that was for', async () => {
    const pickerMethod = 'DROP_DOWN';
    // A maximum of 0 is a real setting and must not be taken for a missing one.
    const settings = { maxValue: 0, pickerValues: [1, 5], pickerMethod, defaultCategory: 'PARTY' };
    await openTray({ ...settings, categories: [love], tournamentId: '' } as GiftsData);
    expect(store()).toMatchObject({ ...settings, tournamentId: null });

    // This answer has no settings, so they fall back to defaults, yet the live stream's gifts stay
    // beside those of the feed.
    await openTray({ categories: [party], banners: [] }, true);
    expect(store()).toMatchObject({
      giftingSheetData: [{ category: 'LOVE' }],
      giftingSheetDataFeed: [{ category: 'PARTY', numOfBannersInGiftList: 0 }],
      maxValue: 10_000,
      pickerValues: [],
      pickerMethod: undefined,
      defaultCategory: null,
    });
  });

  test('keeps the gifts that it has when fresh ones fail to come', async () => {
    await openTray({ categories: [love] });
    // An answer without categories counts as a failure: it is reported, and the call resolves to
    // undefined instead of rejecting.
    expect(await openTray({} as GiftsData)).toBeUndefined();
    expect(store().giftingSheetData).toMatchObject([love]);
    expect(report.mock.calls[0][0]).toBe('Error Fetching VG Gifts for livestreamId l1');
  });
});

describe('the next page', () => {
  test('follows the last one until there is none', async () => {
    // Nothing is replaced here, so the simulated server answers. The preselected gift comes right
    // behind the banners.
    await store().fetchGiftingSheetData('l1', false, undefined, 'trophy');
    const category = () => store().giftingSheetData?.[0];
    const places = () => category()?.giftList.map(({ giftId }) => giftId) ?? [];
    expect(places().slice(0, 3)).toEqual(['BANNER', 'trophy', 'rose']);

    // After each page the category holds the number of the next one, and -1 when there is none. A
    // missing category ends the loop too.
    for (let pageNo = 1; pageNo !== -1; pageNo = category()?.pageNo ?? -1) {
      await nextPage({ category: 'POPULAR', pageNo, preSelectedGiftId: 'trophy' });
    }
    expect(places()).toHaveLength(28);
    // As many different ids as places: the preselected gift, moved to the front, does not turn up
    // again on a later page.
    expect(new Set(places()).size).toBe(28);

    const getGiftsData = jest.spyOn(VgService, 'getGiftsData');
    // A page number of -1 must not even reach the service.
    await nextPage({ category: 'POPULAR', pageNo: -1 });
    expect(getGiftsData).not.toHaveBeenCalled();
  });

  test('may be empty, with more behind it', async () => {
    await openTray({ categories: [love] });
    // An empty page adds no gifts but still moves the page number from 1 to 2.
    giftsAnswer({ categories: [{ ...love, giftList: [] }] });
    await nextPage({});
    expect(store().giftingSheetData).toMatchObject([{ ...love, pageNo: 2 }]);
  });

  test.each([
    ['joins fresh gifts that lack the same page', 1, [love, party], ['rose', 'late']],
    ['is dropped when fresh gifts lack an earlier one', 2, [love, party], ['rose']],
    ['is dropped when another category has its place', 1, [party, love], ['cake']],
  ])('%s', async (_, pageNo, categories, expected) => {
    const opened = firstPages({ categories: [love, party] });
    // Sets which page the old tray lacks. In the second case that is page 2, while the fresh tray
    // has only its first page; adding page 2 would leave a gap where page 1 belongs.
    useVgStore.setState({ giftingSheetData: opened.map((shown) => ({ ...shown, pageNo })) });
    // A placeholder that is replaced at once, since a promise runs its executor while it is being
    // made.
    let answerPage = (_answer: Partial<GiftsData>) => {};
    giftsAnswer(
      new Promise((resolve) => {
        answerPage = resolve;
      }),
    );
    // Asked for before the fresh tray, so it takes the held-back answer and is still on its way
    // when the tray changes.
    const late = nextPage({ pageNo });
    await openTray({ categories });

    // Only now does the old page arrive, to find a tray that may no longer fit it.
    answerPage({ categories: [{ ...love, giftList: gifts('late') }] });
    await late;
    expect(store().giftingSheetData?.[0]?.giftList).toEqual(gifts(...expected));
    // The loading flag must be cleared even when the page is dropped, or no further page could be
    // asked for.
    expect(store().fetchMoreLoading).toBe(false);
  });

  test('can be asked for again after a failure, but not while one is on its way', async () => {
    await openTray({ categories: [love] });
    const getGiftsData = giftsAnswer(Promise.reject(new Error('away')));
    const failing = nextPage({});
    // Made while the first request is still out, so it should ask for nothing.
    await nextPage({});
    await failing;
    // One call opened the tray and one was the failing page; the page asked for in between made
    // none.
    expect(getGiftsData).toHaveBeenCalledTimes(2);
    expect(report.mock.calls[0][0]).toBe(
      'Error Fetching VG Gifts for livestreamId {"liveStreamId":"l1","category":"LOVE","pageNo":1,"index":0}',
    );

    giftsAnswer({ categories: [{ ...love, giftList: gifts('tulip') }] });
    // Still page 1, because the failure did not move the page number on.
    await nextPage({});
    expect(store().giftingSheetData?.[0]?.giftList).toEqual(gifts('rose', 'tulip'));
  });
});

describe('a gift', () => {
  const send = (giftId: string) => {
    const urlParams = { livestreamId: 'l1', giftId };
    const serviceParams: SendGiftParams = {
      isVgFeed: false,
      urlParams,
      body: { receiverId: '1002', quantity: 5 },
    };
    return store().sendGift({ serviceParams });
  };
  const toasts = () => host.argsOf('Toast.show').map(([text]) => text);

  test('costs its price, and the host of the stream receives it', async () => {
    // Read from the server's purse before sending, as the gift changes it.
    const balance = purses.asha.DORUZ;
    expect(await send('balloon')).toMatchObject({ content: { giftId: 'balloon', quantity: 5 } });
    // The balance may still be on its way when the send resolves, so pending work gets a turn
    // first.
    await new Promise((resolve) => setImmediate(resolve));
    // Five balloons at 5 coins each make 25.
    expect(store().inflowBalance).toBe(balance - 25);
    expect(received.history[0]).toMatchObject({ giftName: 'Balloon', quantity: 5 });
  });

  test('that was sent stays sent when the balance cannot be read', async () => {
    // Only the balance fails here, and that must not make a successful gift look like a failed
    // one.
    jest.spyOn(VgService, 'getBalance').mockRejectedValue(new Error('away'));
    await expect(send('balloon')).resolves.toBeDefined();
    expect(toasts()).toEqual([]);
  });

  test('that is refused costs nothing, and the server says why', async () => {
    const balance = purses.asha.DORUZ;
    // A clear refusal shows the server's own words and no warning about the balance, as no coins
    // were taken.
    await expect(send('refused')).rejects.toThrow('409');
    expect(toasts()).toEqual(['All golden tickets are gone for today']);
    expect(purses.asha.DORUZ).toBe(balance);
  });

  test('that gets no answer is in doubt until the coins are counted', async () => {
    await store().getInflowBalance();
    network.condition = 'offline';
    const lost = send('balloon');
    // Asked for before the gift, and told late.
    store().setInflowBalance(1250);
    await expect(lost).rejects.toThrow();
    expect(toasts().at(-1)).toBe('Check your balance before you send again');
    // The old balance told late does not settle the doubt; only one read after the gift does.
    expect(coinDoubt.read()).toBeDefined();
    network.condition = 'good';
    await store().getInflowBalance();
    expect(coinDoubt.read()).toBeUndefined();
  });

  test('whose answer gets lost when somebody else has the phone is spoken of to its sender', async () => {
    // The server carries out the request and only its answer is lost, so the coins are gone.
    network.condition = 'answer lost';
    const lost = send('balloon');
    // Changes the user while the gift is still on its way.
    useUserStore.setState({ userData: { userId: users.ravi.userId } as UserData });
    await expect(lost).rejects.toThrow();
    // The second user must not be told about a gift that somebody else sent.
    expect(toasts()).toEqual([]);
    signIn('asha');
    // As every login does.
    await store().getInflowBalance();
    // The doubt is still there for the sender, even after the balance has been read at login.
    expect(coinDoubt.read()).toBeDefined();
  });

  test('whose answer got lost is spoken of when the coins can be looked at', async () => {
    network.condition = 'answer lost';
    let shown = 0;
    // Takes down the balance at the very moment of the message, which proves that it was read
    // again beforehand and not afterwards.
    jest.spyOn(Toast, 'show').mockImplementation(() => {
      shown = store().inflowBalance;
    });
    await expect(send('balloon')).rejects.toThrow();
    expect(shown).toBe(purses.asha.DORUZ);
  });

  test('is reported without the people and their words', async () => {
    network.condition = 'failing';
    // What the report may contain, in the order in which it is written out, since the texts are
    // compared as a whole.
    const things = { entityId: 'v1', giftId: 'rose', quantity: 2 };
    // The source, the receiver, the topic owner and the comment must all be missing from the
    // report.
    const body = { ...things, source: 'feed', receiverId: '1002', topicOwner: '', oc: 'My dear!' };
    await expect(store().sendGift({ serviceParams: { isVgFeed: true, body } })).rejects.toThrow();
    // The coins may have gone before the server broke down.
    expect(toasts()).toEqual(['Check your balance before you send again']);
    expect(coinDoubt.read()).toBeDefined();
    expect(report.mock.calls[0][0]).toBe(
      `Error sending VG Gift for params ${JSON.stringify(things)}`,
    );
  });
});

// The server grants 50 coins in both cases. Only the reported amount differs, as it comes from the
// answer, which may get lost.
test.each([
  ['good', 50],
  ['answer lost', undefined],
] as const)('free cheers join the balance when the network is "%s"', async (condition, told) => {
  network.condition = condition;
  const balance = purses.asha.DORUZ;
  expect(await store().grantFreeCheers('l1')).toBe(told);
  await new Promise((resolve) => setImmediate(resolve));
  // Right even without an answer, so the balance cannot depend on the amount that was told.
  expect(store().inflowBalance).toBe(balance + 50);

  network.condition = 'failing';
  // A failure resolves to undefined and does not reject, so callers need no catch.
  expect(await store().grantFreeCheers('l1')).toBeUndefined();
});
