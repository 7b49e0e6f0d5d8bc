/*
 * Fetches the recharge offers and, if there are some, draws the turning icon and a thin divider
 * before the button's label.
 */
import { View } from 'react-native';
import { useFetchData } from '../../app/hooks/useFetchData';
import { tw } from '../../ui/tw';
import { VgService } from '../data/service';
import { AnimatedOfferIcon } from './AnimatedOfferIcon';

/** Shows while coins are on offer. */
export function OfferBadge() {
  const { loading, data: offers } = useFetchData(VgService.getRechargeOffers);
  // A failed fetch, an empty list or an answer without a length leaves the button plain.
  if (loading || !offers?.length) return null;
  return (
    <>
      <AnimatedOfferIcon strokeColor="banner" bgColor="white" />
      <View style={tw.style('w-px h-4 mx-2 bg-white/20')} />
    </>
  );
}
