import { useWindowDimensions } from 'react-native';
import { isAndroid } from '../../app/constants';
import { useBackHandler } from '../../app/router/useBackHandler';
import { BottomSheet } from '../../ui/BottomSheet';
import { RechargeBanners } from '../banners/RechargeBanners';
import { useSocialProofs } from '../frame/useSocialProofs';
import { RechargeListBody } from './RechargeListBody';

/** Sells coins over a live stream or a short video. */
export function RechargeList() {
  const { socialProofs, variableHeight } = useSocialProofs();
  const limit = useWindowDimensions().height * variableHeight;
  const { closeAction } = useBackHandler({ registerBackHandler: false });

  return (
    <BottomSheet
      handleEmptyArea={closeAction}
      topComponent={<RechargeBanners />}
      style={isAndroid ? { maxHeight: limit } : { height: limit }}
    >
      <RechargeListBody socialProofs={socialProofs} numberOfColumns={1} />
    </BottomSheet>
  );
}
