/*
 * Checks in which form a sent gift reaches the host: as the server's nested record from the first
 * version that reads it, or flattened one version below that. Each row sets the platform and the
 * version, calls showSentGift and compares what the simulated host has collected in its view.
 */
import { host } from '../../../simulator/host/host';
import { startHost } from '../../../simulator/host/startHost';
import type { UserData } from '../../app/user/types';
import { useUserStore } from '../../app/user/userStore';
import type { LiveGiftComment } from '../data/types';
import { showSentGift } from './showSentGift';
import type { GiftOrder } from './useGiftDraft';

/**
 * With isFeedVg false the gift takes the way of the live room, where the version decides on the
 * form.
 */
const order = { isFeedVg: false, battle: { selectedOpinion: 'Cats' } } as GiftOrder;

const comment: LiveGiftComment = {
  commentId: 'c1',
  livestreamId: 'l1',
  authorId: '1001',
  createdAt: 1,
  content: {
    giftId: 'rose',
    quantity: 3,
    giftMeta: {
      name: 'Rose',
      giftThumb: 'rose.png',
      giftPrice: 10,
      senderHandle: 'asha',
      profilePic: 'asha.png',
      receiverId: '1002',
      outFlowCurrency: 5,
      slabMeta: { slab: 'SMALL', animationDuration: 3000, height: 64, width: 48 },
      extraGiftMeta: {
        mp4Url: 'rose.mp4',
        androidAudioUrl: 'a.mp3',
        iosAudioUrl: 'i.mp3',
        version: 2,
      },
    },
  },
};

/**
 * audioUrl is left out because it differs by platform, so the rows add it. Keys for which the
 * comment has no value, such as previewUrl, come out undefined, and toEqual ignores those.
 */
const flat = {
  commentId: 'c1',
  liveStreamId: 'l1',
  authorId: '1001',
  authorHandle: 'asha',
  authorThumb: 'asha.png',
  createdAt: 1,
  giftId: 'rose',
  giftName: 'Rose',
  giftThumb: 'rose.png',
  giftPrice: 10,
  quantity: 3,
  senderHandle: 'asha',
  profilePic: 'asha.png',
  receiverId: '1002',
  outFlowCurrency: 5,
  slab: 'SMALL',
  animationDuration: 3000,
  height: 64,
  width: 48,
  mp4Url: 'rose.mp4',
  version: 2,
  totalEarnings: 0,
  selectedOpinion: 'Cats',
};

test.each([
  ['android', { appVersion: '591' }, comment],
  ['android', { appVersion: '590' }, { ...flat, audioUrl: 'a.mp3' }],
  ['ios', { buildNumber: '20221201113821' }, comment],
  ['ios', { buildNumber: '20221201113820' }, { ...flat, audioUrl: 'i.mp3' }],
] as const)('the live room on %s with %j gets a gift as it knows it', (platform, host_, record) => {
  startHost(platform);
  useUserStore.setState({ userData: host_ as UserData });
  showSentGift(comment, order);
  expect(host.view.gifts).toEqual([platform === 'ios' ? expect.objectContaining(record) : record]);
});
