/*
 * Draws one term by its type, and calls itself for the items of a list, so lists can nest to any
 * depth.
 */
import { Text, View } from 'react-native';
import { useTailwind } from '../../../ui/themed/useTailwind';
import type { EsignTerm } from '../types';

/** A paragraph, or a numbered list whose items are terms again. */
export function TermItem({ term }: { term: EsignTerm }) {
  const tw = useTailwind();
  const small = 'subHead text-disabled';

  switch (term.type) {
    case 'paragraph':
      return <Text style={tw.style(small, 'mb-2')}>{term.data}</Text>;
    // All parts of a list are optional: one with just a footer draws that footer alone.
    case 'list':
      return (
        <View>
          {!!term.title && <Text style={tw.style('subHead')}>{term.title}</Text>}
          {!!term.header && <Text style={tw.style(small)}>{term.header}</Text>}
          {term.value?.map((item) => (
            <View key={item.id} style={tw.style('flex-row w-[93%]')}>
              <Text style={tw.style(small, 'mr-1')}>{item.id}.</Text>
              <View style={tw.style('shrink')}>
                <TermItem term={item} />
              </View>
            </View>
          ))}
          {!!term.footer && <Text style={tw.style(small, 'mb-2')}>{term.footer}</Text>}
        </View>
      );
    // A type not known here draws nothing, and its neighbours still show. Inside a list its number
    // remains, because the parent draws that.
    default:
      return null;
  }
}
