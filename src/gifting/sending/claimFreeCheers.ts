import { LivestreamModule } from '../../app/host/LivestreamModule';
import { RoutesList } from '../../app/router/paths';
import type { RootView } from '../../app/router/useRootView';
import { freeCheersAtom } from '../../app/screenValues';
import { getUserId } from '../../app/user/identity';
import { useVgStore } from '../data/store';
import type { GiftOrder } from './useGiftDraft';

/** Places that promise free coins for a gift. */
const PROMISING_REFERRERS = ['leaderboard_bottom_button', 'leaderboard_empty_screen'];

/** A first gift can earn its sender free coins. */
export async function claimFreeCheers(
  { freeCheersEnabled, referrer, livestreamId, userId }: GiftOrder,
  { store, history }: RootView,
  isTrayOpen: () => boolean,
) {
  if (!freeCheersEnabled && !PROMISING_REFERRERS.includes(referrer)) return;
  // Another user may have signed in since, and would be given them.
  if (getUserId() !== userId) return;
  const freeCheersAmount = await useVgStore.getState().grantFreeCheers(livestreamId);
  if (!freeCheersAmount) return;

  store.set(freeCheersAtom, false);
  LivestreamModule.onFreeCheersClaimed();
  // By now the sender may be somewhere else, in a checkout for example.
  if (isTrayOpen()) history.push(RoutesList.BOTTOMSHEET_VG_REWARDS, { freeCheersAmount });
}
