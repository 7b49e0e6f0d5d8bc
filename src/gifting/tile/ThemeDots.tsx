import { View } from 'react-native';
import { tw } from '../../ui/tw';

/** One dot for each theme in which a gift can be sent. */
export function ThemeDots({ colors }: { colors: string[] }) {
  return (
    <View style={tw.style('flex-row h-1.5 gap-0.5')}>
      {colors.map((backgroundColor, place) => (
        <View
          // biome-ignore lint/suspicious/noArrayIndexKey: two themes may share a colour
          key={place}
          style={tw.style('w-1.5 h-1.5 rounded-full', { backgroundColor })}
        />
      ))}
    </View>
  );
}
