import { useOneAtATime } from '../../../app/hooks/useOneAtATime';
import { useReferrer } from '../../../app/router/referrer';
import { useOpenScreen } from '../../../app/router/useOpenScreen';
import type { UserItemEntry } from '../../types';
import type { CardButton } from './cardButton';
import { RewardItemCTA } from './RewardItemCTA';
import { redirectToGiftingBottomsheet, redirectToRechargeBottomsheet } from './redirects';

/** They are handed the entry, so that one of each serves a list and keeps its cards still. */
export interface ItemActions {
  /** Activates, removes or collects. */
  toggleActivate?: (item: UserItemEntry) => void;
  /** Stands in for `toggleActivate` where the user is asked before an item starts. */
  askToActivate?: (item: UserItemEntry) => void;
}

interface ItemActionProps extends ItemActions {
  item: UserItemEntry;
  button: CardButton;
}

/** The button under a card. */
export function ItemAction({
  item,
  button,
  toggleActivate,
  askToActivate = toggleActivate,
}: ItemActionProps) {
  const openScreen = useOpenScreen();
  const { referrer } = useReferrer();
  const redirect = useOneAtATime((to: typeof redirectToRechargeBottomsheet) =>
    to(openScreen, referrer),
  );

  function onPress() {
    switch (button.press) {
      case 'activate':
        return askToActivate?.(item);
      case 'toggle':
        return toggleActivate?.(item);
      case 'recharge':
        return redirect(redirectToRechargeBottomsheet);
      case 'gift':
        return redirect(redirectToGiftingBottomsheet);
    }
  }

  return <RewardItemCTA {...button} onPress={onPress} />;
}
