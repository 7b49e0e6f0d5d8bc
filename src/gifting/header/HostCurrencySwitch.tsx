/*
 * Shows two tabs, one for the coins to spend and one for the coins earned, and tells the parent
 * which was pressed. The selection is the parent's state: a press calls the setter, and the
 * highlight moves when the new prop comes back. The earned amount needs a list store of received
 * gifts above this component.
 */
import { Pressable, View } from 'react-native';
import { useVgData } from '../../app/hooks/useVgData';
import { Coin, CoinType } from '../../ui/Coin';
import { useStore } from '../../ui/lists/Provider';
import { tw } from '../../ui/tw';
import { useVgStore } from '../data/store';
import type { ReceivedGifts } from '../received/useReceivedGiftsService';

export interface HostCurrencySwitchProps {
  /** The host sees the gifts to send; else those received. */
  showHostGiftingFlow?: boolean;
  setShowHostGiftingFlow: (showHostGiftingFlow: boolean) => void;
}

/** The host's coins of both kinds. Each leads to the gifts that it stands for. */
export function HostCurrencySwitch({
  showHostGiftingFlow = true,
  setShowHostGiftingFlow,
}: HostCurrencySwitchProps) {
  const inflowBalance = useVgStore((state) => state.inflowBalance);
  // Undefined until the list of received gifts has brought its extra data.
  const earned = useStore((gifts: ReceivedGifts) => gifts.extraData?.outFlowCurrency);
  const { totalEarnings } = useVgData();

  // Until then, and also when the list reports 0, the amount falls back to totalEarnings. With
  // 3120 in the list, that figure wins.
  const segments = [
    { isGifting: true, type: CoinType.INFLOW, amount: inflowBalance },
    { isGifting: false, type: CoinType.OUTFLOW, amount: earned || totalEarnings },
  ];
  return (
    <View
      accessibilityRole="tablist"
      style={tw.style('flex-row self-start border border-banner rounded-full overflow-hidden')}
    >
      {segments.map(({ isGifting, type, amount }) => {
        // Compares two booleans, so exactly one of the two tabs is selected.
        const selected = isGifting === showHostGiftingFlow;
        return (
          <Pressable
            key={type}
            accessibilityRole="tab"
            accessibilityState={{ selected }}
            onPress={() => setShowHostGiftingFlow(isGifting)}
            style={tw.style('center-h min-w-18 h-8 px-2', selected && 'bg-banner')}
          >
            <Coin
              amount={amount}
              type={type}
              textSize="body2Bold"
              textColor={selected ? 'white' : 'primary'}
              iconSize="4"
              spacing="1.5"
            />
          </Pressable>
        );
      })}
    </View>
  );
}
