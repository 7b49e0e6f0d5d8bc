/*
 * Reads one stored JSON document and lays it out as a heading, a line under it and a grid of
 * gradient cards. The texts and pictures come from the document, and only the look is fixed here.
 * Until there is data the section is still drawn, with its padding and no cards.
 */
import { Text, View } from 'react-native';
import { JSON_STORE_KEYS } from '../../ui/documents/documentKeys';
import { useJsonStore } from '../../ui/documents/useJsonStore';
import { LinearGradientBg } from '../../ui/LinearGradientBg';
import { StyledImage } from '../../ui/StyledImage';
import { tw } from '../../ui/tw';
import { BenefitsHeading } from './BenefitsHeading';

interface ExtraBenefits {
  header?: string;
  subHead?: string;
  /**
   * The order in the document is the order on the screen, and a card's place is also its React
   * key.
   */
  benefits?: { icon?: string; title?: string; text?: string }[];
}

/** What else the plan brings. */
export function BlueExtraBenefits() {
  const { data } = useJsonStore<ExtraBenefits>(JSON_STORE_KEYS.ZUBI_BLUE_EXTRA_BENEFITS);
  // With no document both defaults apply: header is undefined, which hides the heading, and the
  // empty list makes map give no cards.
  const { header, subHead, benefits = [] } = data ?? {};
  // A card is 48% wide, so two fit in a row and the 4% left over falls between them. With an odd
  // number the last card stands alone at the left.
  return (
    <View style={tw.style('px-4 py-8 bg-black')}>
      <BenefitsHeading
        text={header}
        textStyle="text-white"
        endIconStyle={{ transform: [{ rotate: '180deg' }] }}
      />
      <Text style={tw.style('subHead w-3/4 mt-1 mb-6 self-center text-center text-disabled')}>
        {subHead}
      </Text>
      <View style={tw.style('flex-row flex-wrap justify-between gap-y-3')}>
        {benefits.map(({ icon, title, text }, place) => (
          <LinearGradientBg
            // biome-ignore lint/suspicious/noArrayIndexKey: the document has no ids, and stays as it is
            key={place}
            gradientBgColor={['#012A52', '#011426']}
            style={tw.style('w-[48%] items-center p-3 pb-4 rounded-2xl overflow-hidden')}
          >
            <StyledImage url={icon} style="w-24 h-24" />
            <Text style={tw.style('body2Bold text-[14px] mt-2 text-white text-center')}>
              {title}
            </Text>
            <Text style={tw.style('caption2Light mt-1 text-[#94B4D3] text-center')}>{text}</Text>
          </LinearGradientBg>
        ))}
      </View>
    </View>
  );
}
