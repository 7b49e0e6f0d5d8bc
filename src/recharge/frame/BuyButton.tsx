import { useAtomValue } from 'jotai';
import { Text } from 'react-native';
import { isNotchIphone } from '../../app/device';
import { translate } from '../../app/texts';
import { Button } from '../../ui/Button';
import type { Color } from '../../ui/theme';
import { tw } from '../../ui/tw';
import { selectedRechargeAtom } from '../values';
import { useBuySubText } from './useBuySubText';

interface BuyButtonProps {
  onClick: () => void;
  /** Where the packs have colours of their own; else it is green. */
  color?: Color;
}

/** Buys the picked pack. */
export function BuyButton({ onClick, color }: BuyButtonProps) {
  const hasPick = useAtomValue(selectedRechargeAtom) !== null;
  const subText = useBuySubText();
  return (
    <Button
      text={translate('buy')}
      onClick={onClick}
      disabled={!hasPick}
      bgColour={color ?? 'success'}
      disabledBgColour={color}
      disabledTextColour="white"
      textColor="white"
      textSize="body2Bold"
      containerStyle={[
        'flex-col min-h-10 mx-4 mt-2 py-0.5 rounded-lg',
        // There the bar at the phone's lower edge keeps the distance.
        !isNotchIphone && 'mb-2',
        color !== undefined && !hasPick && 'opacity-40',
      ]}
    >
      {subText ? <Text style={tw.style('overlineSemiBold text-white')}>{subText}</Text> : null}
    </Button>
  );
}
