/*
 * Shows the document's purchase offer, a picture with a text and a button, in a BottomPanel.
 * Whether it is up is a flag in the shared store, which this component clears but doesn't set.
 */
import { Text, TouchableOpacity } from 'react-native';
import { StyledImage } from '../../../ui/StyledImage';
import { tw } from '../../../ui/tw';
import { useGreedyDocument } from '../document';
import { useShowing } from '../showing';
import { BottomPanel } from './BottomPanel';

/** An offer that shows when the game opens, a few times per phone. */
export function PurchaseBanner() {
  const { store } = useShowing();
  const { purchaseBannerMeta } = useGreedyDocument().document;
  // A document without an offer draws nothing, even if the flag is set.
  if (!purchaseBannerMeta) return null;

  const { image, text, ctaText } = purchaseBannerMeta;
  // The button and a tap above the panel both end here, so either way the flag is cleared.
  const close = () => store.setState({ isPurchaseBannerShown: false });
  return (
    <BottomPanel dim="#0006" close={close} style="items-center pt-4">
      <StyledImage
        url={image}
        resizeMode="contain"
        accessible={false}
        style="w-[292px] max-w-full h-28"
      />
      <Text style={tw.style('subHeadBold text-white text-center px-4 py-3')}>{text}</Text>
      <TouchableOpacity
        accessibilityRole="button"
        style={tw.style('self-stretch p-4 border-t border-white/20')}
        onPress={close}
      >
        <Text style={tw.style('body2Bold text-white text-center')}>{ctaText}</Text>
      </TouchableOpacity>
    </BottomPanel>
  );
}
