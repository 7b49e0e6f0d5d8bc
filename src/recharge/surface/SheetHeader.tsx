import { useVgStore } from '../../gifting/data/store';
import { RechargeListHeader, type RechargeListHeaderProps } from '../frame/RechargeListHeader';

/** Follows the balance by itself, so that the packs aren't drawn for it. */
export function SheetHeader(props: Omit<RechargeListHeaderProps, 'currentBalance'>) {
  const currentBalance = useVgStore((state) => state.inflowBalance);
  return <RechargeListHeader {...props} currentBalance={currentBalance} />;
}
