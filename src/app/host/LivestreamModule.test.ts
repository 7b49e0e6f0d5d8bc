/*
 * Checks what the calls of the live room module become at a simulated host: which native method is
 * reached, with which arguments, and how iOS, Android and older hosts differ. Tests act through
 * the module and then read the shared `host` record. Each begins with a fresh iOS host, and
 * starting another one midway empties the recorded calls and gifts.
 */
import { host } from '../../../simulator/host/host';
import { leaveFeed } from '../../../simulator/host/liveFeed';
import { startHost } from '../../../simulator/host/startHost';
import { LivestreamModule } from './LivestreamModule';

beforeEach(() => startHost('ios'));

test('plain calls reach the room with all they were given', () => {
  LivestreamModule.blockUser('comment', 'live-1', 'member-1', 'ravi');
  // Names differ at the border: this call arrives as `navigateToLiveFeed`, and the next one goes
  // to another native module.
  LivestreamModule.navigateFromLiveExploreToFeedV2('{"liveStreamList":[]}');
  LivestreamModule.sendGiftFeedVg('{"giftId":"rose"}');
  expect(host.calls).toEqual([
    { name: 'LiveStream.blockUser', args: ['comment', 'live-1', 'member-1', 'ravi'] },
    { name: 'LiveStream.navigateToLiveFeed', args: ['{"liveStreamList":[]}'] },
    { name: 'VirtualGifting.vgSendGiftCallback', args: ['{"giftId":"rose"}'] },
  ]);
});

test('a gift carries the names that the iOS host reads, for the fields it has', () => {
  const gift = { audioUrl: 'rose.mp3', authorId: 7 };
  LivestreamModule.sendGift(gift);
  // Only two names are added. Copies of fields that the gift lacks, such as `previewURL`, are
  // undefined and drop out in `JSON.stringify`.
  expect(host.view.gifts).toEqual([{ ...gift, iOSAudioURL: 'rose.mp3', authorID: 7 }]);
  startHost('android');
  LivestreamModule.sendGift(gift);
  expect(host.view.gifts).toEqual([gift]);
});

test('a reminder names its schedule where the host understands that', () => {
  LivestreamModule.updateReminder('SUBSCRIBE_CURRENT', 's1');
  // `hostHas` looks at the host on each call, so the same request now falls back to the older
  // method, which gets no schedule id.
  delete host.modules.LiveStream?.updateReminderWithScheduleId;
  LivestreamModule.updateReminder('SUBSCRIBE_CURRENT', 's1');
  expect(host.calls).toEqual([
    { name: 'LiveStream.updateReminderWithScheduleId', args: ['SUBSCRIBE_CURRENT', 's1'] },
    { name: 'LiveStream.updateReminder', args: ['SUBSCRIBE_CURRENT'] },
  ]);
});

test('heights are for iOS only', () => {
  LivestreamModule.setConversationalCardHeight(120);
  expect(host.argsOf('LiveStream.setConversationalCardHeight')).toEqual([[120]]);
  startHost('android');
  LivestreamModule.setConversationalCardHeight(120);
  LivestreamModule.setRNViewHeight(120);
  // The new host began with an empty list, so this covers both height calls made on Android.
  expect(host.calls).toEqual([]);
});

test('a live goal needs a gift and a quantity', () => {
  // An empty id and a quantity of 0 are both falsy, and either one makes the method return before
  // it calls the host.
  LivestreamModule.setLivestreamLiveGoalsGift('', 'rose.png', 'Rose', 5, 10);
  LivestreamModule.setLivestreamLiveGoalsGift('rose', 'rose.png', 'Rose', 0, 10);
  expect(host.calls).toEqual([]);
  LivestreamModule.setLivestreamLiveGoalsGift('rose', 'rose.png', 'Rose', 5, 10);
  expect(host.calls).toHaveLength(1);
});

test('the script version goes to each module that wants it', () => {
  // `callHost` passes over the missing method without throwing, so the call to Config still
  // follows.
  delete host.modules.LiveStream?.updateCodePushVersion;
  LivestreamModule.updateCodePushVersion('v1');
  expect(host.calls).toEqual([{ name: 'Config.updateCodePushVersion', args: ['v1'] }]);
});

test('answers are read, and an older host has empty ones', async () => {
  const ask = () => {
    // Not awaited yet: the navigation answers only when the viewer returns, so the feed has to be
    // left first.
    const answers = Promise.all([
      LivestreamModule.getScheduleEventsStatus(['s1']),
      LivestreamModule.navigateFromLiveExploreToFeedV1('link', 'explore', 'home'),
    ]);
    const { page } = host.view;
    if (page?.kind === 'live feed') leaveFeed(host, page);
    return answers;
  };
  startHost('ios', { teaserUpload: 'Success', feedEntry: 'navigateToLiveStream' });
  expect(await ask()).toEqual([
    { s1: 'Success' },
    { exploreUniqueId: expect.any(String), referrer: 'live_feed' },
  ]);
  // The caller gave three arguments; the fourth is the default of `forResult`.
  expect(host.argsOf('LiveStream.navigateToLiveStream')).toEqual([
    ['link', 'explore', 'home', true],
  ]);
  // The teaser states fall back to an empty record when the method is missing. The navigation has
  // no such fallback and gives null.
  startHost('ios', { older: true });
  expect(await ask()).toEqual([{}, null]);
});
