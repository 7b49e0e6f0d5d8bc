/*
 * Puts the packs into a bottom sheet with banners above it. The sheet's settings feed one surface
 * object, which the body and the popup share, so both act on the same list and the same way to
 * buy. The popup is a sibling of the sheet rather than its child, so it isn't confined to the
 * sheet's height.
 */
import { useWindowDimensions } from 'react-native';
import { isAndroid } from '../../app/constants';
import { useBackHandler } from '../../app/router/useBackHandler';
import { BottomSheet } from '../../ui/BottomSheet';
import { SafeAreaViewWrapper } from '../../ui/SafeAreaViewWrapper';
import { AT_THE_BOTTOM, SafeAreaEdges } from '../../ui/safeAreaEdges';
import { RechargeBanners } from '../banners/RechargeBanners';
import { useSocialProofs } from '../frame/useSocialProofs';
import { RechargeListBody } from './RechargeListBody';
import { SurfacePopup } from './SurfacePopup';
import { useRechargeSurface } from './useRechargeSurface';
import { useSheetSettings } from './useSheetSettings';

/** Sells coins over a live stream or a short video. */
export function RechargeList() {
  const { socialProofs, variableHeight } = useSocialProofs();
  // A share of the window's height: 0.5 of 800 would be 400. Android takes it as a maximum, so a
  // short list makes a lower sheet; elsewhere it is the fixed height.
  const limit = useWindowDimensions().height * variableHeight;
  const { closeAction } = useBackHandler({ registerBackHandler: false });

  const { requiredBalance, ...settings } = useSheetSettings();
  const surface = useRechargeSurface(settings);

  return (
    <>
      <BottomSheet
        handleEmptyArea={closeAction}
        topComponent={<RechargeBanners />}
        style={isAndroid ? { maxHeight: limit } : { height: limit }}
      >
        <SafeAreaViewWrapper underHomeBar>
          <RechargeListBody
            surface={surface}
            requiredBalance={requiredBalance}
            socialProofs={socialProofs}
            numberOfColumns={1}
          />
        </SafeAreaViewWrapper>
      </BottomSheet>
      <SafeAreaEdges value={AT_THE_BOTTOM}>
        <SurfacePopup {...surface} />
      </SafeAreaEdges>
    </>
  );
}
