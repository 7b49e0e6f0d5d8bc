import { type ReactNode, useEffect } from 'react';
import { Animated, Easing, useAnimatedValue, View } from 'react-native';
import type { Color } from '../../ui/theme';
import { type StyleInput, tw } from '../../ui/tw';

interface OfferStripProps {
  containerStyle?: StyleInput;
  /** The colour behind the ribbon, which makes the notch in its end. */
  cutOutColor?: Color;
  /** Both in points. */
  cutOutSize: number;
  cutOutOffset: number;
  children?: ReactNode;
}

/** A ribbon for an offer. It swings in from the right, once. */
export function OfferStrip({
  containerStyle,
  cutOutColor = 'background',
  cutOutSize,
  cutOutOffset,
  children,
}: OfferStripProps) {
  const presence = useAnimatedValue(0);

  useEffect(() => {
    const entrance = Animated.timing(presence, {
      toValue: 1,
      duration: 700,
      // Swings past its place and back.
      easing: Easing.bezier(0.34, 1.56, 0.64, 1),
      useNativeDriver: true,
    });
    entrance.start();
    return () => entrance.stop();
  }, [presence]);

  const translateX = presence.interpolate({ inputRange: [0, 0.9, 1], outputRange: [50, -10, 0] });
  return (
    <Animated.View
      style={[
        tw.style('flex-row items-center rounded bg-banner overflow-hidden', containerStyle),
        { opacity: presence, transform: [{ translateX }] },
      ]}
    >
      {children}
      <View
        style={tw.style(`absolute bg-${cutOutColor}`, {
          width: cutOutSize,
          height: cutOutSize,
          right: -cutOutOffset,
          transform: [{ rotate: '45deg' }],
        })}
      />
    </Animated.View>
  );
}
