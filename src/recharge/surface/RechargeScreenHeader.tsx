/*
 * Draws the header of the wallet's recharge page, with an entry to a game and one to the FAQ. The
 * title depends on whether the user came here short of coins, and going back is left to the
 * caller.
 */
import { useCurrency } from '../../app/hooks/useCurrency';
import { useOneAtATime } from '../../app/hooks/useOneAtATime';
import { RoutesList } from '../../app/router/paths';
import { useHistory } from '../../app/router/Router';
import { addReferrer } from '../../app/router/referrer';
import { screenPath } from '../../app/router/screenPath';
import { translate } from '../../app/texts';
import { FullScreenHungryEntryPoint } from '../../ui/FullScreenHungryEntryPoint';
import { Header } from '../../ui/Header';
import { Icon } from '../../ui/Icon';
import { ImageUrls } from '../../ui/ImageUrls';

interface RechargeScreenHeaderProps {
  /** The price of what the user wanted and could not pay; 0 for who just wants coins. */
  requiredAmount: number;
  /**
   * Comes from the surface, so leaving by the header takes the way that the surface decides.
   */
  handleBackButton: () => void;
}

export function RechargeScreenHeader({
  requiredAmount,
  handleBackButton,
}: RechargeScreenHeaderProps) {
  const history = useHistory();
  const { inFlowCurrencyName } = useCurrency();
  // Guards against a double tap, which would otherwise push the FAQ twice and take two steps back
  // to leave.
  const openFaq = useOneAtATime(() =>
    history.push(screenPath(RoutesList.FULLSCREEN_WALLET_FAQ) + addReferrer('wallet_recharge')),
  );
  // An amount of 0 is falsy and picks the "add" title; 50 picks "insufficient".
  return (
    <Header
      title={`${translate(requiredAmount ? 'insufficient' : 'add')} ${inFlowCurrencyName}`}
      registerBackHandler={false}
      handleBackButton={handleBackButton}
    >
      <FullScreenHungryEntryPoint
        path={RoutesList.FULLSCREEN_WALLET_HUNGRY_GAME}
        referrer="add_cheers"
      />
      <Icon iconUrl={ImageUrls.FAQ_ICON} accessibilityLabel="FAQ" onPress={openFaq} />
    </Header>
  );
}
