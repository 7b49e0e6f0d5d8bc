import { isAndroid } from '../../app/constants';
import { LivestreamModule } from '../../app/host/LivestreamModule';
import { isVersionHasFeature } from '../../app/hostVersion';
import type { GiftSendResponse, LiveGiftComment } from '../data/types';
import type { GiftOrder } from './useGiftDraft';

// The first hosts that read the server's record themselves.
const ANDROID_VERSION = 591;
const IOS_BUILD = 20221201113821;

/** Lets the host show the gift in the live room, or under the short video. */
export function showSentGift(answer: GiftSendResponse, { isFeedVg, battle }: GiftOrder) {
  if (isFeedVg) {
    LivestreamModule.sendGiftFeedVg(JSON.stringify(answer));
  } else if (isVersionHasFeature(ANDROID_VERSION, IOS_BUILD)) {
    LivestreamModule.sendGift(answer);
  } else {
    LivestreamModule.sendGift(flatGift(answer as LiveGiftComment, battle.selectedOpinion));
  }
}

/** The gift as older hosts know it: all in one record. */
function flatGift({ content, ...comment }: LiveGiftComment, selectedOpinion?: string) {
  const { name, slabMeta, extraGiftMeta: media, ...gift } = content.giftMeta;
  return {
    ...slabMeta,
    ...gift,
    commentId: comment.commentId,
    liveStreamId: comment.livestreamId,
    createdAt: comment.createdAt,
    authorId: comment.authorId,
    authorHandle: gift.senderHandle,
    authorThumb: gift.profilePic,
    giftId: content.giftId,
    giftName: name,
    quantity: content.quantity,
    mp4Url: media?.mp4Url,
    audioUrl: isAndroid ? media?.androidAudioUrl : media?.iosAudioUrl,
    previewUrl: media?.previewUrl,
    previewBackgroundUrl: media?.previewBackgroundUrl,
    version: media?.version,
    lengthRatio: media?.lengthRatio,
    breadthRatio: media?.breadthRatio,
    totalEarnings: 0,
    selectedOpinion: selectedOpinion || undefined,
  };
}
