/*
 * Draws a question with its answer below, the answer's lines joined into one text.
 */
import { Text, View } from 'react-native';
import { tw } from '../../ui/tw';

export interface FaqEntry {
  /**
   * Also the row's React key in ZubiFAQ, so it must differ within a list.
   */
  ques: string;
  /** Line by line. */
  ans?: string[];
}

export const FaqRowItem = ({ ques, ans }: FaqEntry) => (
  <View style={tw.style('gap-1')}>
    <Text style={tw.style('body1 text-white')}>{ques}</Text>
    <Text style={tw.style('body2light')}>{ans?.join('\n')}</Text>
  </View>
);
