/*
 * Shows how many coins a pack holds, in a rounded pill whose colours the editors can set.
 */
import { Text, View } from 'react-native';
import { isAndroid } from '../../app/constants';
import type { RechargeOption } from '../../app/rechargeOption';
import { Icon } from '../../ui/Icon';
import { ImageUrls } from '../../ui/ImageUrls';
import { tw } from '../../ui/tw';
import type { JourneyContent } from './types';

interface PackPillProps {
  pack: RechargeOption;
  colors?: JourneyContent['cheersInfo'];
}

/** The coins of the pack, in a glow. */
export function PackPill({ pack, colors = {} }: PackPillProps) {
  const { borderColor, textColor, shadowColor } = colors;
  // Android takes the editors' colour, and without one the shadow is left out. Elsewhere the glow
  // is a fixed light blue, whatever the editors wrote.
  const glow = isAndroid ? shadowColor : 'rgba(55, 230, 255, 0.5)';
  return (
    <View
      style={[
        tw.style('center-h px-4 py-1.5 border rounded-full bg-black'),
        { borderColor, boxShadow: glow && `0 0 16px ${glow}` },
      ]}
    >
      <Icon iconUrl={ImageUrls.CHEERS_STACK} rightMargin="2" />
      <Text style={tw.style('body2Bold shrink', textColor ? { color: textColor } : undefined)}>
        {coinsOf(pack)}
      </Text>
    </View>
  );
}

function coinsOf({ virtualAmount, extraVirtualAmount: extra }: RechargeOption): string {
  // The total already includes the extra coins: 120 with 20 extra reads "100 Ririro + 20 Extra".
  // With none extra the total stands alone.
  return extra ? `${virtualAmount - extra} Ririro + ${extra} Extra` : `${virtualAmount} Ririro`;
}
