/*
 * Lays out the wallet's recharge page. Its settings and the request for a phone number go into one
 * surface object, whose list, packs and `buy` then feed the header, packs, footer and popup.
 * Whether the page is covered reaches the settings, the placeholder and the packs, as a covered
 * page must neither take the back button nor pick a pack.
 */
import { useState } from 'react';
import { Text } from 'react-native';
import { translate } from '../../app/texts';
import { tw } from '../../ui/tw';
import { Description } from '../../wallet/description/Description';
import { UserVerificationFlowScreen } from '../../wallet/enums';
import { CashoutVerificationModal } from '../../wallet/phoneCheck/CashoutVerificationModal';
import { useReloadWhenPaid } from '../../wallet/useReloadWhenPaid';
import { RechargeBanners } from '../banners/RechargeBanners';
import { useSocialProofs } from '../frame/useSocialProofs';
import { CheersBalance } from './CheersBalance';
import { NoPacksYet } from './NoPacksYet';
import { PromotionBanner } from './PromotionBanner';
import { RechargeCoinWrapper } from './RechargeCoinWrapper';
import { RechargeScreenHeader } from './RechargeScreenHeader';
import { SurfaceFooter } from './SurfaceFooter';
import { SurfacePopup } from './SurfacePopup';
import { useRechargeSurface } from './useRechargeSurface';
import { useWalletSettings } from './useWalletSettings';

/** `isCovered`: another screen lies over the page. */
export function RechargeScreenBody({ isCovered }: { isCovered: boolean }) {
  // Kept here because the surface only asks for the number, while the modal that verifies it is
  // drawn at the end of this page.
  const [isNumberWanted, setIsNumberWanted] = useState(false);
  const { settings, requiredAmount, requiredBalance } = useWalletSettings(isCovered);
  const surface = useRechargeSurface({
    ...settings,
    // Stands after the spread, so it wins over an `askForNumber` that the settings might bring.
    askForNumber: () => setIsNumberWanted(true),
  });
  const { list, packs, error, reload, buy, handleBack } = surface;
  const { socialProofs } = useSocialProofs();

  // Called before the early return below, as hooks must run in the same order on each draw. It
  // also lets a payment reload the page while no packs are shown.
  useReloadWhenPaid(reload);

  if (!list || !packs) return <NoPacksYet error={error} reload={reload} isCovered={isCovered} />;

  const { viewMeta, description, tab } = list;
  // Without `viewMeta` the packs stand in two columns. The footer gets the same number, since it
  // allows row buttons with a single column only.
  const numberOfColumns = viewMeta?.listViewWalletRecharge ? 1 : 2;
  const promotion = tab?.[0]?.data?.[0];
  return (
    <>
      <RechargeScreenHeader requiredAmount={requiredAmount} handleBackButton={handleBack} />
      <RechargeCoinWrapper
        list={list}
        products={packs}
        numberOfColumns={numberOfColumns}
        requiredBalance={requiredBalance}
        socialProofs={socialProofs}
        onRechargeClick={buy}
        isCovered={isCovered}
      >
        {promotion ? <PromotionBanner {...promotion} ratio={13 / 41} /> : <RechargeBanners />}
        <CheersBalance />
        {description && (
          <Description
            data={description}
            textStyle="body2"
            headingStyle="body2Bold"
            containerStyle="mx-4 mb-4"
            enforceExpandedView
          />
        )}
        <Text style={tw.style('caption mx-4 mb-2')}>{translate('rechargeOptions')}</Text>
      </RechargeCoinWrapper>
      <SurfaceFooter {...surface} list={list} numberOfColumns={numberOfColumns} />
      <SurfacePopup {...surface} />
      <CashoutVerificationModal
        visible={isNumberWanted}
        onClose={() => setIsNumberWanted(false)}
        flowScreen={UserVerificationFlowScreen.CASH_IN_IOS}
      />
    </>
  );
}
