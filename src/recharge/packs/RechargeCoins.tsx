import { useStore } from 'jotai';
import { type ReactNode, useEffect } from 'react';
import { ScrollView, View } from 'react-native';
import type { RechargeOption } from '../../app/rechargeOption';
import { useVgStore } from '../../gifting/data/store';
import { tw } from '../../ui/tw';
import type { RechargeViewMeta } from '../types';
import { selectedRechargeAtom } from '../values';
import { choosePack } from './choosePack';
import { RechargeCoinItem } from './RechargeCoinItem';
import { RechargeCoinItem2 } from './RechargeCoinItem2';
import { RechargeCoinItem3 } from './RechargeCoinItem3';
import { type PackList, usePackActions } from './usePackActions';
import { useShownPick } from './useShownPick';

export interface RechargeCoinsProps extends PackList {
  products: RechargeOption[];
  viewMeta?: RechargeViewMeta;
  /** Short praise for packs, by their price in rupees. */
  socialProofs?: Record<string, string>;
  isRechargeBlocked?: boolean;
  /**
   * The refresh of the coin balance has ended, well or not. Until then no pack is picked by itself:
   * back from a payment, the old balance would pick another one.
   */
  isBalanceFresh: boolean;
  /** Stands above the packs, and scrolls with them. */
  children?: ReactNode;
}

const layouts = {
  1: { Tile: RechargeCoinItem, cell: 'w-full' },
  2: { Tile: RechargeCoinItem2, cell: 'w-1/2 p-1' },
  3: { Tile: RechargeCoinItem3, cell: 'w-1/3 p-1' },
};
const noViewMeta: RechargeViewMeta = {};

/** The packs for sale. Reaches from edge to edge, with margins of its own. */
export function RechargeCoins({
  numberOfColumns,
  products,
  flashSale,
  requiredBalance = 0,
  viewMeta = noViewMeta,
  onRechargeClick,
  socialProofs,
  isVgScreen = false,
  isRechargeBlocked = false,
  isCovered = false,
  isBalanceFresh,
  children,
}: RechargeCoinsProps) {
  const values = useStore();
  const actions = usePackActions({
    numberOfColumns,
    flashSale,
    requiredBalance,
    onRechargeClick,
    isVgScreen,
    isCovered,
  });
  const { showPick, scrollProps, measureAbove, measurePack } = useShownPick();

  // biome-ignore lint/correctness/useExhaustiveDependencies: a newer list must not pick anything
  useEffect(() => {
    if (!isBalanceFresh || values.get(selectedRechargeAtom)) return;
    const pack = choosePack(products, requiredBalance - useVgStore.getState().inflowBalance);
    if (!pack) return;
    actions.setSelectedRecharge(pack, true);
    showPick();
  }, [requiredBalance, isBalanceFresh]);

  const { Tile, cell } = layouts[numberOfColumns];
  return (
    <ScrollView {...scrollProps}>
      <View onLayout={measureAbove}>{children}</View>
      <View style={tw.style('flex-row flex-wrap', numberOfColumns > 1 && 'px-3')}>
        {products.map((pack, index) => (
          <View
            key={pack.optionId}
            style={tw.style(cell)}
            onLayout={(event) => measurePack(pack.optionId, event)}
          >
            <Tile
              item={pack}
              actions={actions}
              viewMeta={viewMeta}
              isFlashSale={Boolean(flashSale)}
              socialProof={socialProofs?.[pack.amount]}
              isRechargeBlocked={isRechargeBlocked}
              isVgScreen={isVgScreen}
              rechargeCoinTestId={`recharge-coin-${index}`}
            />
          </View>
        ))}
      </View>
    </ScrollView>
  );
}
