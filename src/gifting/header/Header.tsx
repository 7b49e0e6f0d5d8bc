import { View } from 'react-native';
import { useCurrency } from '../../app/hooks/useCurrency';
import { tw } from '../../ui/tw';
import { Balance } from './Balance';
import { FlashSaleLine } from './FlashSaleLine';
import { HostCurrencySwitch, type HostCurrencySwitchProps } from './HostCurrencySwitch';
import { OfferBadge } from './OfferBadge';
import { RechargeButton } from './RechargeButton';

interface HeaderProps extends HostCurrencySwitchProps {
  /** The viewer is the host of the live stream. */
  isHostGiftingFlow?: boolean;
}

/** Tops the gift tray of a live stream. */
export function Header({ isHostGiftingFlow = false, ...view }: HeaderProps) {
  const { inFlowCurrencyName } = useCurrency();

  return (
    <View
      style={tw.style(
        'flex-row items-center px-4 py-3 gap-2',
        // Two amounts may need a line of their own.
        isHostGiftingFlow && 'flex-wrap',
      )}
    >
      <View style={tw.style('shrink')}>
        {isHostGiftingFlow ? (
          <HostCurrencySwitch {...view} />
        ) : (
          <Balance name={`(${inFlowCurrencyName})`} />
        )}
        <FlashSaleLine />
      </View>
      <RechargeButton referrer="vg_recharge_button" style="ml-auto">
        <OfferBadge />
      </RechargeButton>
    </View>
  );
}
