import { isAndroid } from '../constants';
import { safeJsonParse } from '../json';
import { callHost, hostHas } from './callHost';

/** A call that the live room takes as it comes, where the host knows it. */
function roomCall<Args extends unknown[]>(method: string) {
  return (...args: Args) => {
    callHost('LiveStream', method, ...args);
  };
}

/** Names under which the iOS host reads fields of a gift. */
const IOS_GIFT_FIELDS = {
  currentVersion: 'version',
  iOSAudioURL: 'audioUrl',
  giftCategory: 'category',
  previewURL: 'previewUrl',
  senderProfilePic: 'profilePic',
  authorID: 'authorId',
  timeStamp: 'timestamp',
};

function withIosFields(gift: object) {
  const fields = gift as Record<string, unknown>;
  const copies = Object.entries(IOS_GIFT_FIELDS).map(([name, source]) => [name, fields[source]]);
  return { ...Object.fromEntries(copies), ...gift };
}

/** What the host tells when it hands the viewer back to the live explore page. */
export interface ExploreReturn {
  exploreUniqueId?: string;
  referrer?: string;
}

export type ReminderStatus = 'SUBSCRIBE_CURRENT' | 'UNSUBSCRIBE_CURRENT' | 'UNSUBSCRIBE_ALL';

/** The way back into the live room that the host plays under our screens. */
export const LivestreamModule = {
  onFreeCheersClaimed: roomCall<[]>('onFreeCheersClaimed'),
  onRNFullScreenToggle: roomCall<[setFullScreen: boolean]>('onRNFullScreenToggle'),
  updateSelectedTopics: roomCall<[topicId: string]>('updateSelectedTopics'),
  /** The member who gets the next gift; null when nobody is chosen any more. */
  updateSelectedParticipantGifting: roomCall<[memberId: string | null]>(
    'updateSelectedParticipantGifting',
  ),
  paymentCallback:
    roomCall<[status: 'SUCCESS' | 'FAILURE', redirectionMetaData: string, transactionData: string]>(
      'paymentCallback',
    ),
  /** How a live stream's promotion was paid. The host then closes the payment. */
  onLiveSpotPaymentResult: roomCall<[rechargeStatus: string]>('onLiveSpotPaymentResult'),
  refreshQuickGiftTray: roomCall<[]>('refreshQuickGiftTray'),
  endLiveGoal: roomCall<[]>('endLiveGoal'),
  copyToClipboard: roomCall<[text: string]>('copyToClipboard'),
  updateApp: roomCall<[]>('updateApp'),

  mentionUser: roomCall<[userHandle: string]>('mentionUser'),
  reportComment: roomCall<[source: string, commentId: string, memberId: string]>('reportComment'),
  blockUser:
    roomCall<[source: string, livestreamId: string, memberId: string, userHandle: string]>(
      'blockUser',
    ),
  /** The host answers with the mini-profile event. */
  followUser:
    roomCall<[memberId: string, livestreamId: string, isPinnedComment: boolean]>('followUser'),
  /** Invites the member into the stream, or takes the invite back. */
  addToLivestream:
    roomCall<[memberId: string, addUser: boolean, livestreamId: string]>('addToLivestream'),

  /** Shows a gift in the room that the server has accepted. */
  sendGift(gift: object) {
    callHost('LiveStream', 'sendGift', JSON.stringify(isAndroid ? gift : withIosFields(gift)));
  },

  /** The same for a short video; takes the server's answer as JSON text. */
  sendGiftFeedVg(answer: string) {
    callHost('VirtualGifting', 'vgSendGiftCallback', answer);
  },

  setToPortraitMode(callback: () => void = () => {}) {
    callHost('LiveStream', 'setToPortraitMode', callback);
  },

  updateCodePushVersion(version: string) {
    callHost('LiveStream', 'updateCodePushVersion', version);
    callHost('Config', 'updateCodePushVersion', version);
  },

  // Only iOS hosts lay their own views out around ours.
  setConversationalCardHeight(height: number) {
    if (!isAndroid) callHost('LiveStream', 'setConversationalCardHeight', height);
  },
  setRNViewHeight(height: number) {
    if (!isAndroid) callHost('LiveStream', 'setRNViewHeight', height);
  },

  setLivestreamLiveGoalsGift(
    giftId: string,
    giftThumb: string,
    giftName: string,
    quantity: number,
    giftCheers: number,
  ) {
    if (!giftId || !quantity) return;
    const gift = [giftId, giftThumb, giftName, quantity, giftCheers];
    callHost('LiveStream', 'setLivestreamLiveGoalsGift', ...gift);
  },

  updateReminder(status: ReminderStatus, scheduleId: string) {
    if (hostHas('LiveStream', 'updateReminderWithScheduleId')) {
      callHost('LiveStream', 'updateReminderWithScheduleId', status, scheduleId);
    } else {
      callHost('LiveStream', 'updateReminder', status);
    }
  },

  updateScheduleEventStatus() {
    callHost('LiveStream', 'updateScheduleEventStatus', 'SCHEDULE_EVENT_DELETED');
  },

  /** The state of each scheduled live's teaser, by schedule id. */
  async getScheduleEventsStatus(scheduleIds: string[]): Promise<Record<string, string> | null> {
    if (!hostHas('LiveStream', 'getScheduleEventsStatus')) return {};
    const request = JSON.stringify({ scheduleIds });
    return safeJsonParse(await callHost('LiveStream', 'getScheduleEventsStatus', request));
  },

  /** Hands the viewer over to a live stream; the result comes with their return. */
  async navigateFromLiveExploreToFeedV1(
    liveStreamLink: string,
    referrer: string,
    currentScreen: string,
    forResult = true,
  ): Promise<ExploreReturn | null> {
    const request = [liveStreamLink, referrer, currentScreen, forResult];
    return safeJsonParse(await callHost('LiveStream', 'navigateToLiveStream', ...request));
  },

  /** The way for hosts without the method above; takes a JSON text. */
  navigateFromLiveExploreToFeedV2: roomCall<[payload: string]>('navigateToLiveFeed'),
};
