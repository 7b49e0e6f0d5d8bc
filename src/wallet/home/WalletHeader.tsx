/*
 * Draws the title bar of the wallet with its entry points: the game, the payment methods, the
 * transactions and the FAQ. The last two open their screens from here, while the first two bring
 * their own press handling or get a path. The only input says whether something lies over the
 * page, and it decides who answers the back button.
 */
import { View } from 'react-native';
import { RoutesList } from '../../app/router/paths';
import { addReferrer } from '../../app/router/referrer';
import { screenPath } from '../../app/router/screenPath';
import { useOpenScreen } from '../../app/router/useOpenScreen';
import { translate } from '../../app/texts';
import { FullScreenHungryEntryPoint } from '../../ui/FullScreenHungryEntryPoint';
import { Header } from '../../ui/Header';
import { Icon } from '../../ui/Icon';
import { ImageUrls } from '../../ui/ImageUrls';
import { tw } from '../../ui/tw';
import { ManagePaymentsIcon } from './ManagePaymentsIcon';

/**
 * Put straight behind a path and begins with "?", as in "?referrer=wallet_main&", so the paths
 * before it must have no query of their own.
 */
const fromHere = addReferrer('wallet_main');

/** `isCovered`: the back button belongs to what lies over the page. */
export function WalletHeader({ isCovered }: { isCovered: boolean }) {
  const openScreen = useOpenScreen();
  // While the page is covered the header registers no back handler. Otherwise a back press meant
  // for a payment on top could act on the wallet below.
  return (
    // Above the sections, over which its hint hangs.
    <View style={tw.style('z-10')}>
      <Header title={translate('wallet')} registerBackHandler={!isCovered}>
        <FullScreenHungryEntryPoint
          path={RoutesList.FULLSCREEN_WALLET_HUNGRY_GAME}
          referrer="wallet_main"
        />
        <ManagePaymentsIcon />
        <Icon
          iconUrl={ImageUrls.TRANSACTION_ICON}
          testID="wallet-transactions-icon"
          accessibilityLabel="Transactions"
          leftMargin="4"
          onPress={() =>
            openScreen(screenPath(RoutesList.FULLSCREEN_WALLET_TRANSACTION_HISTORY) + fromHere)
          }
        />
        <Icon
          iconUrl={ImageUrls.FAQ_ICON}
          testID="wallet-faq-icon"
          accessibilityLabel="FAQ"
          leftMargin="4"
          onPress={() => openScreen(screenPath(RoutesList.FULLSCREEN_WALLET_FAQ) + fromHere)}
        />
      </Header>
    </View>
  );
}
