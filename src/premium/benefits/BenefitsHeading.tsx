/*
 * Sets a text between two clip-art icons in a centred row.
 */
import { Text, View } from 'react-native';
import { Icon } from '../../ui/Icon';
import { ImageUrls } from '../../ui/ImageUrls';
import { type StyleInput, tw } from '../../ui/tw';

interface BenefitsHeadingProps {
  text?: string;
  textStyle: StyleInput;
  /**
   * Reaches only the icon after the text, so a caller can turn that one and leave the first as it
   * is.
   */
  endIconStyle?: StyleInput;
}

/** A festive heading; nothing without a text. */
export function BenefitsHeading({ text, textStyle, endIconStyle }: BenefitsHeadingProps) {
  // Keeps the icons from standing alone while a caller's document has no header yet.
  if (!text) return null;
  return (
    <View style={tw.style('center-h gap-2')}>
      <Icon iconUrl={ImageUrls.CLIP_ART_RIGHT} />
      <Text style={tw.style('heading shrink text-center', textStyle)}>{text}</Text>
      <Icon iconUrl={ImageUrls.CLIP_ART_LEFT} style={tw.style(endIconStyle)} />
    </View>
  );
}
