import { callHost } from '../app/host/callHost';

// The host's own screens. Where it lacks one, nothing happens.

export const openUserProfile = (userId?: number | string) =>
  callHost('ZubiSpotPayment', 'openProfileScreen', userId);

export const openChatScreen = (userId?: number | string) =>
  callHost('ZubiSpotPayment', 'openChatScreen', userId);

export const openPostInsights = (postId: string) =>
  callHost('ZubiSpotPayment', 'openPostInsightsScreen', postId);

/** Begins to buy a spot for these videos. */
export const openCouponSelection = (postIds: readonly string[]) =>
  callHost('ZubiSpotPayment', 'openCouponSelectionScreen', postIds.join(','));
