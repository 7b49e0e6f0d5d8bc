/*
 * Draws a box of text with an optional heading and a line for each sub text, the document's
 * classes laid over the defaults.
 */
import { Text, View } from 'react-native';
import { tw } from '../../../ui/tw';
import type { ParagraphBlock } from './campaignDocument';

export function Paragraph({
  heading,
  subTexts = [],
  containerClasses,
  headingClasses,
  subTextClasses,
}: ParagraphBlock) {
  // A missing or empty heading takes its margin along. Without sub texts the padded box still
  // stands.
  return (
    <View style={tw.style('m-4 p-4 rounded-lg', containerClasses)}>
      {heading ? (
        <Text style={tw.style('body2Bold text-white mb-2', headingClasses)}>{heading}</Text>
      ) : null}
      {subTexts.map((text, index) => (
        <Text
          // biome-ignore lint/suspicious/noArrayIndexKey: the lines stay as they are
          key={index}
          style={tw.style('subHead text-primaryWhite mb-1', subTextClasses)}
        >
          {text}
        </Text>
      ))}
    </View>
  );
}
