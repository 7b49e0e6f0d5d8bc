import { Text, View } from 'react-native';
import { StyledImage } from '../../ui/StyledImage';
import { tw } from '../../ui/tw';

export interface PremiumBenefit {
  icon?: string;
  text?: string;
  subText?: string;
  /** The offer that it belongs to. */
  expId?: string;
}

/** A benefit whose picture rises out of its box. */
export function PremiumBenefitCard({ icon, text, subText }: PremiumBenefit) {
  return (
    <View style={tw.style('w-[147px] h-[186px] justify-end')}>
      <View
        style={tw.style(
          'h-[134px] pt-14 px-2 center-v rounded-2xl border border-linkBlue bg-dullGrey',
        )}
      >
        <Text numberOfLines={2} style={tw.style('subHeadSemiBold text-white text-center')}>
          {text}
        </Text>
        {/* Without one the line is kept, so that all texts stand at the same height. */}
        <Text numberOfLines={1} style={tw.style('overlineSemiBold mt-1 text-linkBlue text-center')}>
          {subText || ' '}
        </Text>
      </View>
      <StyledImage url={icon} style="absolute -top-0.5 self-center w-[110px] h-[110px]" />
    </View>
  );
}
