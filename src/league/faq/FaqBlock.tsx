/*
 * Draws one block of the league's answers: its heading, a description unless that is empty or
 * absent, and list entries numbered from 1 by position, so reordering the list also renumbers it.
 */
import { Text, View } from 'react-native';
import { tw } from '../../ui/tw';
import type { LeagueFaqBlock } from '../types';

export function FaqBlock({ heading, description, list }: LeagueFaqBlock) {
  return (
    <View style={tw.style('mt-5')}>
      <Text style={tw.style('titleBold text-white')}>{heading}</Text>
      {description ? <Text style={tw.style('body2light mt-1')}>{description}</Text> : null}
      {list?.map((entry, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: an entry is its number
        <Text key={index} style={tw.style('body2light mt-1')}>
          {`${index + 1}. ${entry}`}
        </Text>
      ))}
    </View>
  );
}
