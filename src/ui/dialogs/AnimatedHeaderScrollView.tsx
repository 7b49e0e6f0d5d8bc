import type { ReactNode } from 'react';
import { Animated, View } from 'react-native';
import { aboveHomeBar } from '../aboveHomeBar';
import { useScrollFade } from '../hooks/useScrollFade';
import { PageEndContext, usePageEnd } from '../lists/pageEnd';
import { type StyleInput, tw } from '../tw';

interface AnimatedHeaderScrollViewProps {
  /** The header may move its own parts with the scroll offset. */
  renderHeader: (scrollY: Animated.Value) => ReactNode;
  children?: ReactNode;
  /** From here on the header's black backdrop fades in, up to `animationEndAtScroll`. */
  animationStartAtScroll?: number;
  animationEndAtScroll?: number;
  containerStyle?: StyleInput;
  /** False for a header that changes its layout with the scroll offset. */
  useNativeDriver?: boolean;
}

/** A scroll view whose header stays on top and turns black once the content runs under it. */
export function AnimatedHeaderScrollView({
  renderHeader,
  children,
  animationStartAtScroll = 248,
  animationEndAtScroll = 298,
  containerStyle,
  useNativeDriver = true,
}: AnimatedHeaderScrollViewProps) {
  const { pageEnd, events, onOffset } = usePageEnd();
  const { scrollY, onScroll, opacity } = useScrollFade({
    onOffset,
    from: animationStartAtScroll,
    to: animationEndAtScroll,
    useNativeDriver,
  });

  return (
    <View style={tw.style('flex-1')}>
      <Animated.ScrollView
        {...aboveHomeBar}
        bounces={false}
        overScrollMode="never"
        scrollEventThrottle={16}
        {...events}
        onScroll={onScroll}
        contentContainerStyle={tw.style(containerStyle)}
      >
        <PageEndContext value={pageEnd}>{children}</PageEndContext>
      </Animated.ScrollView>
      <View pointerEvents="box-none" style={tw.style('absolute top-0 inset-x-0')}>
        <Animated.View
          testID="header-backdrop"
          pointerEvents="none"
          style={[tw.style('absolute inset-0 bg-black'), { opacity }]}
        />
        {renderHeader(scrollY)}
      </View>
    </View>
  );
}
