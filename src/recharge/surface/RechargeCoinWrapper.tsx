import { useState } from 'react';
import { useVgStore } from '../../gifting/data/store';
import { RechargeCoins, type RechargeCoinsProps } from '../packs/RechargeCoins';
import type { RechargeList } from '../types';

interface RechargeCoinWrapperProps
  extends Omit<
    RechargeCoinsProps,
    'flashSale' | 'viewMeta' | 'isRechargeBlocked' | 'isBalanceFresh'
  > {
  list: RechargeList;
}

/** The packs of a surface. While a payment lies over them, none is picked by itself. */
export function RechargeCoinWrapper({
  list: { offersMeta, viewMeta, isRechargeBlocked },
  isCovered = false,
  ...props
}: RechargeCoinWrapperProps) {
  // Also true of a balance that could not be refreshed.
  const isBalanceFresh = useVgStore((state) => state.inflowFetchCancelToken === null);
  const mayPick = useHasBeen(isBalanceFresh && !isCovered);

  return (
    <RechargeCoins
      {...props}
      flashSale={offersMeta}
      viewMeta={viewMeta}
      isRechargeBlocked={isRechargeBlocked}
      isCovered={isCovered}
      isBalanceFresh={mayPick}
    />
  );
}

/** Whether this was so at any time since the caller was first drawn. */
function useHasBeen(isSo: boolean) {
  const [hasBeen, setHasBeen] = useState(isSo);
  if (isSo && !hasBeen) setHasBeen(true);
  return hasBeen;
}
