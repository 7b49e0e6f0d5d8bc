/*
 * Draws a block's heading, description and numbered list, leaving out those that are missing; the
 * first item "Give" reads " 1. Give".
 */
import { Text, View } from 'react-native';
import { tw } from '../../../../ui/tw';

interface ParagraphProps {
  heading?: string;
  description?: string;
  /**
   * The items' texts serve as React keys, so they have to differ within a list.
   */
  orderedList?: { items?: string[] };
}

export const Paragraph = ({ heading, description, orderedList }: ParagraphProps) => (
  <View style={tw.style('mt-4 px-4 gap-2')}>
    {heading ? <Text style={tw.style('title text-center')}>{`${heading} `}</Text> : null}
    {description ? <Text style={tw.style('body2light')}>{`${description} `}</Text> : null}
    {orderedList?.items?.map((item, index) => (
      <Text key={item} style={tw.style('body2light')}>{` ${index + 1}. ${item}`}</Text>
    ))}
  </View>
);
