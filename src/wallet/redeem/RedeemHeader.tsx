/*
 * Shows the title of the redeem screen and an icon that opens the wallet's FAQ, labelled for
 * screen readers since it has no text.
 */
import { RoutesList } from '../../app/router/paths';
import { screenPath } from '../../app/router/screenPath';
import { useOpenScreen } from '../../app/router/useOpenScreen';
import { translate } from '../../app/texts';
import { Header } from '../../ui/Header';
import { Icon } from '../../ui/Icon';
import { ImageUrls } from '../../ui/ImageUrls';

export function RedeemHeader() {
  const openScreen = useOpenScreen();
  return (
    <Header title={translate('redeem')}>
      <Icon
        iconUrl={ImageUrls.FAQ_ICON}
        accessibilityLabel="FAQ"
        onPress={() => openScreen(screenPath(RoutesList.FULLSCREEN_WALLET_FAQ))}
      />
    </Header>
  );
}
