import { type ReactNode, useEffect, useRef, useState } from 'react';
import {
  Animated,
  FlatList,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Pressable,
  useAnimatedValue,
  View,
} from 'react-native';
import { useLatest } from '../../app/hooks/useLatest';
import { StyledImage } from '../../ui/StyledImage';
import { type StyleInput, tw } from '../../ui/tw';
import { StoryBars } from './StoryBars';

/** How long each story is shown, in milliseconds. */
const TIME = 5000;

interface StoryCarouselProps<Item> {
  data?: readonly Item[];
  idExtractor: (item: Item) => string;
  /** Without it a story is the picture of `urlExtractor`. */
  renderItem?: (item: Item, position: number) => ReactNode;
  urlExtractor?: (item: Item) => string | undefined;
  onPress?: (item: Item) => void;
  /** A story has its turn. */
  onChange?: (item: Item, position: number) => void;
  /** False: it rests on its story, which then has its whole time again. */
  isPlaying?: boolean;
  containerStyle?: StyleInput;
  progressBarStyle?: StyleInput;
  progressStyle?: StyleInput;
}

/** Stories that take turns without end, with a bar for each along the top. */
export function StoryCarousel<Item>({
  data = [],
  idExtractor,
  renderItem = (item) => <StyledImage url={urlExtractor?.(item)} style="w-full h-full" />,
  urlExtractor,
  onPress,
  onChange,
  isPlaying = true,
  containerStyle,
  progressBarStyle,
  progressStyle,
}: StoryCarouselProps<Item>) {
  const [{ width, height }, setSize] = useState({ width: 0, height: 0 });
  const pager = useRef<FlatList<Item>>(null);
  /** The story that has its turn; nothing while the viewer drags. */
  const current = useRef<number | null>(0);
  /** At 1.5 the second story is half over. So one animation moves all bars. */
  const shown = useAnimatedValue(0);

  const count = data.length;
  /** Above zero when there are turns to take, and room to show them. */
  const barWidth = count > 1 ? (width - 16) / count - 4 : 0;

  function play(position: number) {
    const item = data[position];
    if (!item) return;
    current.current = position;
    // The pager can glide on after it has gone out of sight.
    if (!latest.current.isPlaying) return;
    onChange?.(item, position);
    if (barWidth <= 0) return;
    shown.setValue(position);
    Animated.timing(shown, {
      toValue: position + 1,
      duration: TIME,
      useNativeDriver: true,
    }).start(({ finished }) => finished && latest.current.turnTo((position + 1) % count));
  }
  function turnTo(position: number) {
    pager.current?.scrollToIndex({ index: position });
    play(position);
  }
  const latest = useLatest({ turnTo, isPlaying });

  useEffect(() => {
    // With another width the pager would rest between two stories.
    if (!isPlaying || barWidth <= 0) return;
    latest.current.turnTo(Math.min(current.current ?? 0, count - 1));
    return () => shown.stopAnimation();
  }, [isPlaying, barWidth, count, shown]);

  function hold() {
    current.current = null;
    shown.stopAnimation();
  }
  function land({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const position = Math.round(nativeEvent.contentOffset.x / width);
    // The pager comes to rest after its own turns, too.
    if (position !== current.current) play(position);
  }
  /** A story that the finger has put into its place doesn't glide there. */
  function landAtOnce(event: NativeSyntheticEvent<NativeScrollEvent>) {
    const pages = event.nativeEvent.contentOffset.x / width;
    // Phones round places and widths to their pixels, each for itself.
    if (Math.abs(pages - Math.round(pages)) * width < 1) land(event);
  }

  return (
    <View
      style={tw.style(containerStyle)}
      onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}
    >
      {width > 0 && (
        <FlatList
          ref={pager}
          horizontal
          pagingEnabled
          data={data}
          keyExtractor={idExtractor}
          getItemLayout={(_, index) => ({ index, length: width, offset: index * width })}
          initialNumToRender={1}
          windowSize={3}
          showsHorizontalScrollIndicator={false}
          onScrollBeginDrag={hold}
          onMomentumScrollEnd={land}
          onScrollEndDrag={landAtOnce}
          renderItem={({ item, index }) => {
            const story = renderItem(item, index);
            const page = { width, height };
            if (!onPress) return <View style={page}>{story}</View>;
            return (
              <Pressable style={page} onPress={() => onPress(item)}>
                {story}
              </Pressable>
            );
          }}
        />
      )}
      {barWidth > 0 && (
        <StoryBars
          ids={data.map(idExtractor)}
          width={barWidth}
          shown={shown}
          barStyle={progressBarStyle}
          fillStyle={progressStyle}
        />
      )}
    </View>
  );
}
