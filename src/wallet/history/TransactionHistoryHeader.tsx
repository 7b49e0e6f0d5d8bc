/*
 * Draws the page's title bar with an icon that leads to the orders that are pending or have
 * failed.
 */
import { RoutesList } from '../../app/router/paths';
import { addReferrer, useReferrer } from '../../app/router/referrer';
import { screenPath } from '../../app/router/screenPath';
import { useOpenScreen } from '../../app/router/useOpenScreen';
import { translate } from '../../app/texts';
import { Header } from '../../ui/Header';
import { Icon } from '../../ui/Icon';
import { ImageUrls } from '../../ui/ImageUrls';

export function TransactionHistoryHeader() {
  // Passed on unchanged to the next page, which so learns where the user came from before the
  // history, not that the history lay between.
  const { referrer } = useReferrer();
  const openScreen = useOpenScreen();
  return (
    <Header title={translate('transactions')}>
      <Icon
        iconUrl={ImageUrls.EXCLAMATION_ICON}
        accessibilityLabel={translate('failedTransactions')}
        hitSlop={{ top: 12, right: 16, bottom: 12, left: 12 }}
        onPress={() =>
          openScreen(
            screenPath(RoutesList.FULLSCREEN_WALLET_FAILED_TRANSACTION_HISTORY) +
              addReferrer(referrer),
          )
        }
      />
    </Header>
  );
}
