/*
 * Lays out the content of the popup that asks a leaving user to stay: texts, the pack's pill and
 * two buttons. The words and colours come from the editors' document, the coins and the price from
 * the pack. It holds no state, and hands both decisions to its caller through callbacks.
 */
import { ScrollView, Text, View } from 'react-native';
import { writeRupees } from '../../app/format/numbers';
import type { RechargeOption } from '../../app/rechargeOption';
import { Button } from '../../ui/Button';
import { LinearGradientBg } from '../../ui/LinearGradientBg';
import { SafeAreaViewWrapper } from '../../ui/SafeAreaViewWrapper';
import { SocialProofChip } from '../../ui/SocialProofChip';
import { tw } from '../../ui/tw';
import { PackPill } from './PackPill';
import type { JourneyContent } from './types';

interface JourneyOfferProps {
  content: JourneyContent;
  /**
   * Feeds both the pill and the price on the button, so the two speak of the same pack.
   */
  pack: RechargeOption;
  onContinue: () => void;
  onLeave: () => void;
}

/** What the popup says: the pack once more, and its price. */
export function JourneyOffer({ content, pack, onContinue, onLeave }: JourneyOfferProps) {
  // The editors may leave out each of these. A missing title or subtitle leaves an empty text,
  // while a missing or empty social proof drops its chip altogether.
  const { title, subtitle, socialProof, background, cheersInfo } = content;
  // The height is capped, so long texts scroll. The buttons stand outside the scrolling part and
  // stay in view.
  return (
    <LinearGradientBg
      gradientBgColor={background?.gradientColor}
      gradientOpacity={background?.gradientOpacity}
      style={tw.style('shrink max-h-76 bg-black rounded-t-3xl overflow-hidden')}
    >
      <SafeAreaViewWrapper style="shrink">
        <ScrollView
          alwaysBounceVertical={false}
          contentContainerStyle={tw.style('items-center gap-3 px-4 pt-5 pb-3')}
        >
          <Text style={tw.style('title text-white text-center')}>{title}</Text>
          <PackPill pack={pack} colors={cheersInfo} />
          <Text style={tw.style('body2 text-center')}>{subtitle}</Text>
          {socialProof ? <SocialProofChip text={socialProof} /> : null}
        </ScrollView>
        <View style={tw.style('items-center gap-3 px-4 pb-2')}>
          <ContinueButton pack={pack} onClick={onContinue} />
          <Button
            text="Not Now"
            onClick={onLeave}
            bgColour="transparent"
            textColor="primary"
            containerStyle="py-1"
          />
        </View>
      </SafeAreaViewWrapper>
    </LinearGradientBg>
  );
}

/**
 * The button carries the price as children after its text, because the two prices need styles of
 * their own.
 */
function ContinueButton({ pack, onClick }: { pack: RechargeOption; onClick: () => void }) {
  const { amount, discountOffer } = pack;
  // A pack of 100 with a final amount of 80 shows 100 struck through and then 80. Without a
  // discount, or with a final amount of 0, the price falls back to the full amount, and as the two
  // are then equal nothing is struck through.
  const price = discountOffer?.finalAmount || amount;
  return (
    <Button
      text="Continue recharging for"
      onClick={onClick}
      bgColour="white"
      textColor="black"
      containerStyle="w-full py-3 rounded-lg"
    >
      {price !== amount && (
        <Text style={tw.style('subHeadBold text-black/60 line-through ml-1')}>
          {writeRupees(amount)}
        </Text>
      )}
      <Text style={tw.style('subHeadBold text-black ml-1')}>{writeRupees(price)}</Text>
    </Button>
  );
}
