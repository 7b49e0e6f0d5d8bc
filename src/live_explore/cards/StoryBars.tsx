import { Animated, View } from 'react-native';
import { type StyleInput, tw } from '../../ui/tw';

interface StoryBarsProps {
  ids: string[];
  /** Of one bar, in points. */
  width: number;
  /** How many stories have been shown; a fraction of the current one is over. */
  shown: Animated.Value;
  barStyle?: StyleInput;
  fillStyle?: StyleInput;
}

/** A bar for each story, which fills while that is shown. */
export const StoryBars = ({ ids, width, shown, barStyle, fillStyle }: StoryBarsProps) => (
  <View pointerEvents="none" style={tw.style('absolute top-2 left-2 flex-row')}>
    {ids.map((id, place) => {
      const translateX = shown.interpolate({
        inputRange: [place, place + 1],
        outputRange: [-width, 0],
        extrapolate: 'clamp',
      });
      return (
        <View
          key={id}
          style={tw.style(
            'h-[2.6px] mx-[2px] rounded-full overflow-hidden bg-[rgba(190,190,190,0.8)]',
            { width },
            barStyle,
          )}
        >
          <Animated.View
            style={[tw.style('h-full bg-white', fillStyle), { transform: [{ translateX }] }]}
          />
        </View>
      );
    })}
  </View>
);
