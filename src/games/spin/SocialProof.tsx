/*
 * Shows a one-line pill with a highlighted text and a plainer one after it, both from the wheel's
 * document, or nothing when the document has no such entry. The second text is nested in the
 * first, so both are cut as one line.
 */
import { Text, View } from 'react-native';
import { tw } from '../../ui/tw';
import { inColor, useSpinWheelDocument } from './document';

/** What the editors tell about other players. */
export function SocialProof() {
  const { socialProof } = useSpinWheelDocument().look;
  if (!socialProof) return null;
  const { highlightText, highlightColor, subText, subTextColor } = socialProof;
  return (
    <View style={tw.style('self-center px-4 py-1 rounded-full bg-black/30')}>
      <Text
        numberOfLines={1}
        style={tw.style('captionBold text-darkYellow', inColor(highlightColor))}
      >
        {highlightText}{' '}
        <Text style={tw.style('caption text-white', inColor(subTextColor))}>{subText}</Text>
      </Text>
    </View>
  );
}
