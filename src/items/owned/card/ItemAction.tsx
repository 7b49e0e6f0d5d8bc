import { useOneAtATime } from '../../../app/hooks/useOneAtATime';
import { useReferrer } from '../../../app/router/referrer';
import { useOpenScreen } from '../../../app/router/useOpenScreen';
import type { CardButton } from './cardButton';
import type { LevelsRewardItemProps } from './LevelsRewardItem';
import { RewardItemCTA } from './RewardItemCTA';
import { redirectToGiftingBottomsheet, redirectToRechargeBottomsheet } from './redirects';

interface ItemActionProps
  extends Pick<LevelsRewardItemProps, 'item' | 'toggleActivate' | 'askToActivate'> {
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
