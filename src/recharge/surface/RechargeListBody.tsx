/*
 * Lays out the sheet from a surface that its caller owns: header, packs, then footer. The rows of
 * packs and the footer get the same `buy`, so a purchase takes the same path from either.
 */
import { Description } from '../../ui/Description';
import type { RechargeCoinsProps } from '../packs/RechargeCoins';
import { NoPacksYet } from './NoPacksYet';
import { PromotionBanner } from './PromotionBanner';
import { RechargeCoinWrapper } from './RechargeCoinWrapper';
import { SheetHeader } from './SheetHeader';
import { SurfaceFooter } from './SurfaceFooter';
import type { RechargeSurface } from './useRechargeSurface';

interface RechargeListBodyProps
  extends Pick<RechargeCoinsProps, 'socialProofs' | 'numberOfColumns' | 'requiredBalance'> {
  surface: RechargeSurface;
}

export function RechargeListBody({
  surface,
  requiredBalance,
  socialProofs,
  numberOfColumns,
}: RechargeListBodyProps) {
  const { list, packs, error, serverTimeOffset, reload, buy, handleBack } = surface;

  // Both are needed: the list carries the texts and settings, the packs what is drawn for sale.
  // Until both are there, an error shows the screen with a refresh, and no error shows the loading
  // screen.
  if (!list || !packs) return <NoPacksYet error={error} reload={reload} />;

  const { offersMeta, viewMeta, currencyDescription, tab } = list;
  // The first banner of the first tab. If a level is missing or empty this is undefined, and no
  // banner is drawn.
  const promotion = tab?.[0]?.data?.[0];
  return (
    <>
      <SheetHeader
        requiredBalance={requiredBalance}
        flashSale={offersMeta}
        serverTimeOffset={serverTimeOffset}
        newColorThemes={viewMeta?.newColorThemes}
        handleBackButton={handleBack}
      />
      <RechargeCoinWrapper
        list={list}
        products={packs}
        numberOfColumns={numberOfColumns}
        requiredBalance={requiredBalance}
        socialProofs={socialProofs}
        onRechargeClick={buy}
        isVgScreen
      >
        {currencyDescription ? (
          <Description text={currencyDescription} noOfLines={1} style="subHead mx-4 mb-3" />
        ) : null}
        {promotion && <PromotionBanner {...promotion} ratio={6 / 41} />}
      </RechargeCoinWrapper>
      <SurfaceFooter {...surface} list={list} numberOfColumns={numberOfColumns} />
    </>
  );
}
