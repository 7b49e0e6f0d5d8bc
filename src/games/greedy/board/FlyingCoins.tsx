/*
 * Draws one coin for each animated position the board holds, moved by transforms alone, and lets
 * touches through to what lies below.
 */
import { Animated, View } from 'react-native';
import { Icon } from '../../../ui/Icon';
import { ImageUrls } from '../../../ui/ImageUrls';
import { tw } from '../../../ui/tw';
import { useShowing } from '../showing';

/** Lies over the whole screen. The first coin of a flight is on top. */
export function FlyingCoins() {
  const { coins } = useShowing().board;
  return (
    <View pointerEvents="none" style={tw.style('absolute inset-0 overflow-hidden')}>
      {coins.map((_, index) => {
        // Later siblings are drawn on top, so the order is reversed: of five coins, place 4 is
        // drawn first and place 0 last.
        const place = coins.length - index - 1;
        return (
          <Animated.View
            key={place}
            style={[
              tw.style('absolute w-4 h-4'),
              { transform: coins[place]?.getTranslateTransform() },
            ]}
          >
            <Icon iconUrl={ImageUrls.CHEERS_FLIP} iconSize="4" />
          </Animated.View>
        );
      })}
    </View>
  );
}
