import { useStore } from 'jotai';
import { useLayoutEffect } from 'react';
import type { RechargeOption } from '../../app/rechargeOption';
import { RoutesList } from '../../app/router/paths';
import { useHistory, useLocation, useParams } from '../../app/router/Router';
import { screenPath } from '../../app/router/screenPath';
import { selectedRechargeAtom } from '../values';

const WALLET_PAGE = screenPath(RoutesList.FULLSCREEN_WALLET_CHEERS);

/**
 * Keeps what is picked true to what is for sale. The pick outlives each screen: without this, Buy
 * would sell a pack that was picked for something else, at the price of that day.
 *
 * Whatever lies over the page may be selling a pack of its own, so meanwhile the pick is left alone.
 */
export function useFreshPick(packs: RechargeOption[] | null, isCovered: boolean) {
  const values = useStore();
  const history = useHistory();
  const { pathname } = useLocation();
  const pathPackId = useParams().selectedRechargeId;

  // Both run before the list looks whether it has to pick a pack by itself.
  useLayoutEffect(() => {
    if (isCovered) return;
    const isBack = history.action === 'POP';
    if (!isBack || pathname === WALLET_PAGE) values.set(selectedRechargeAtom, null);
  }, [isCovered, pathname, history, values]);

  useLayoutEffect(() => {
    if (isCovered || !packs) return;
    values.set(selectedRechargeAtom, (pick) => freshPick(packs, pick, pathPackId));
  }, [isCovered, packs, pathPackId, values]);
}

/** The picked pack at its present price. The path's pack is for who hasn't chosen another one. */
function freshPick(packs: RechargeOption[], pick: RechargeOption | null, pathPackId?: string) {
  const wanted = pick?.optionId ?? pathPackId;
  return packs.find(({ optionId }) => optionId === wanted) ?? null;
}
