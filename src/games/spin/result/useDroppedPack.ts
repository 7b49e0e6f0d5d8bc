import { useSetAtom } from 'jotai';
import { useLayoutEffect } from 'react';
import { useHistory } from '../../../app/router/Router';
import { selectedRechargeAtom } from '../../../recharge/values';

/**
 * Whoever comes back without having bought the won pack finds it here again. Selected it must not
 * stay: the next page that sells coins would take it for the player's choice.
 */
export function useDroppedPack() {
  const selectPack = useSetAtom(selectedRechargeAtom);
  const history = useHistory();
  useLayoutEffect(() => {
    if (history.action === 'POP') selectPack(null);
  }, [history, selectPack]);
}
