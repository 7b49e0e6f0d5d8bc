import { View } from 'react-native';
import { LazyScreen } from '../../app/routes/LazyScreen';
import { BlackPage } from '../../ui/shells/BlackPage';
import { tw } from '../../ui/tw';
import { RechargeScreenBody } from './RechargeScreenBody';
import { useWalletOverlay } from './walletOverlays';

/** Sells coins in the wallet. */
export function RechargeScreen() {
  const overlay = useWalletOverlay();
  return (
    <>
      <BlackPage>
        <RechargeScreenBody isCovered={overlay !== undefined} />
      </BlackPage>
      {overlay && (
        <View style={tw.style('absolute inset-0', overlay.style)}>
          <LazyScreen key={overlay.route} load={overlay.load} />
        </View>
      )}
    </>
  );
}
