import { useEffect, useState } from 'react';
import { Animated, Easing, useAnimatedValue, View } from 'react-native';
import { useIsOpen } from '../app/hooks/useIsOpen';
import { useLatest } from '../app/hooks/useLatest';
import { StyledImage } from './StyledImage';
import type { ColorToken } from './theme';
import { type StyleInput, tw } from './tw';

interface BarPart {
  /** A picture in place of the colour. */
  url?: string;
  bgColor?: ColorToken;
  style?: StyleInput;
}

export interface ProgressBarProps {
  /** From 0 to 100. */
  percentage?: number;
  /** The bar stands still without it. */
  startPercentage?: number;
  /** Milliseconds. */
  duration?: number;
  background?: BarPart;
  progress?: BarPart;
  /** Also called for a run that gives way to a newer one. */
  onEnd?: () => void;
}

/** A bar that fills from one share to another. */
export function ProgressBar({
  percentage = 0,
  startPercentage = percentage,
  duration = 1000,
  background = {},
  progress = {},
  onEnd,
}: ProgressBarProps) {
  const share = useAnimatedValue(startPercentage);
  const [width, setWidth] = useState(0);
  const isOpen = useIsOpen();
  // Neither of them begins a new run.
  const latest = useLatest({ duration, onEnd });

  useEffect(() => {
    share.setValue(Math.max(startPercentage, 0));
    Animated.timing(share, {
      toValue: percentage,
      duration: latest.current.duration,
      easing: Easing.ease,
      useNativeDriver: true,
    }).start(() => isOpen.current && latest.current.onEnd?.());
  }, [share, startPercentage, percentage]);

  // It slides into view, because the platform can't animate a width by itself.
  const translateX = share.interpolate({ inputRange: [0, 100], outputRange: [-width, 0] });

  return (
    <View
      accessible
      accessibilityRole="progressbar"
      style={tw.style('p-[2px] rounded-full overflow-hidden', inColor(background, 'black'))}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      {background.url && <StyledImage url={background.url} style="absolute inset-0" />}
      <View style={tw.style('flex-1 justify-center rounded-full overflow-hidden')}>
        {width > 0 && (
          <Animated.View
            style={[
              tw.style('w-full h-full rounded-full overflow-hidden', inColor(progress, 'white')),
              { transform: [{ translateX }] },
            ]}
          >
            {progress.url && <StyledImage url={progress.url} style="w-full h-full" />}
          </Animated.View>
        )}
      </View>
    </View>
  );
}

const inColor = ({ url, bgColor, style }: BarPart, otherwise: ColorToken) => [
  !url && `bg-${bgColor ?? otherwise}`,
  style,
];
