/*
 * Checks that headers brought by a link reach the server without replacing those of the client.
 * headersOf sends a request for the cards or the categories through the service, and a watcher on
 * the simulated network keeps the headers of the latest request. Nearly all is judged by what was
 * sent, not by what the header functions return.
 */
import { startServers } from '../../simulator/api/adapter';
import { watchers } from '../../simulator/api/network';
import { signIn } from '../../simulator/host/signIn';
import { startHost } from '../../simulator/host/startHost';
import { IDENTITY_HEADERS } from '../app/api/identityHeaders';
import { feedHeaders, linkHeaders } from './feedHeaders';
import { LiveExploreService } from './service';
import { getExploreBaseData } from './visit';

let sent: Record<string, string>;
watchers.add((_, { headers }) => {
  sent = headers;
});

const music = { name: 'Music', type: 'TOPIC', index: 1 };

/** What the server is told when a link has brought these headers. */
async function headersOf(request: 'cards' | 'categories', extraParam: Record<string, unknown>) {
  // The cards get the link's headers by way of the visit, the categories get them directly.
  const visit = getExploreBaseData({ liveExploreData: { extraParam } });
  await (request === 'cards'
    ? LiveExploreService.fetchLiveExplore({ headers: feedHeaders(visit, music) })
    : LiveExploreService.fetchCategories({ userLang: 'English', extraParam }));
  return sent;
}

const forged = (names: readonly string[]) =>
  Object.fromEntries(names.map((name) => [name, 'evil']));

/**
 * Names of headers mean the same in capitals and small letters, so both spellings are tried. The
 * last two entries have values that are no plain text, number or boolean, which linkHeaders leaves
 * out.
 */
const hostile = {
  ...forged(IDENTITY_HEADERS),
  ...forged(IDENTITY_HEADERS.map((name) => name.toLowerCase())),
  ...forged(['session-id', 'host', 'COOKIE', 'Content-type', 'accept-encoding']),
  ...forged(['x-quarlo-auth', 'IDENTITY-VERSION', 'authorization']),
  // Phones would make names of ours of these.
  ...forged(['X-QUARLO-SECRET ', 'X-QUARLO-\u200bUSERID', 'X-QUARLO-USERID:1', 'é']),
  post: { 'X-QUARLO-USERID': 'evil' },
  nothing: null,
};

test.each([
  ['android', 'cards'],
  ['android', 'categories'],
  ['ios', 'cards'],
  ['ios', 'categories'],
] as const)('on %s a link for the %s can be nobody else', async (platform, request) => {
  startHost(platform);
  startServers();
  signIn('asha');
  // What goes out with an empty link is the measure, so one header more or one changed value fails
  // the test. The number 7 arrives as text.
  const own = await headersOf(request, {});
  expect(await headersOf(request, { ...hostile, city: 'Pune', age: 7 })).toEqual({
    ...own,
    city: 'Pune',
    age: '7',
  });
});

test('the category of the page counts, whatever a link says and however it writes it', async () => {
  // Written in other cases than feedHeaders uses, so two spellings of one name can meet in a
  // request; the page's value has to win.
  const link = { LIVECATEGORY: 'हिंदी', livecategoryfeedtype: 'other' };
  expect(await headersOf('cards', link)).toMatchObject({
    livecategory: 'Music',
    livecategoryfeedtype: 'TOPIC',
  });
  // The categories are asked for with the one of the link, in letters that other headers lose.
  expect(linkHeaders(link).wideHeader).toEqual({ name: 'liveCategory', value: 'हिंदी' });
});
