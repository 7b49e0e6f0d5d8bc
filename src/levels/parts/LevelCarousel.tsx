import { type ReactNode, useCallback, useRef } from 'react';
import { Animated, type FlatListProps, Pressable } from 'react-native';
import { screenWidth } from '../../app/device';
import { CentredStrip, type CentredStripHandle } from '../../ui/lists/CentredStrip';
import { tw } from '../../ui/tw';

/** The width of one place in the carousel, in points. */
export const ITEM_LENGTH = screenWidth / 2 - 10;

type PassedOn = 'keyExtractor' | 'onEndReached' | 'onScrollBeginDrag' | 'onViewableItemsChanged';

interface Pictured {
  iconUrl?: string;
  itemMeta?: { iconUrl?: string };
}

interface LevelCarouselProps<Item> extends Pick<FlatListProps<Item>, PassedOn> {
  data: readonly Item[];
  /** Where it begins. */
  firstIndex?: number;
  /** Hears of every other item that comes to the middle. */
  setSelectedItem?: (item: Item) => void;
  /** A press brings the item to the middle, too. */
  onItemPress?: (item: Item) => void;
  /** Only for what has a picture. The place of any other stays empty. */
  renderItemContent: (item: Item) => ReactNode;
}

/** Pictures side by side. The one in the middle is half as large again. */
export function LevelCarousel<Item extends Pictured>({
  data,
  setSelectedItem,
  onItemPress,
  renderItemContent,
  ...stripProps
}: LevelCarouselProps<Item>) {
  const strip = useRef<CentredStripHandle>(null);
  const renderItem = useCallback(
    (item: Item, index: number, offset: Animated.Value) =>
      (item.iconUrl || item.itemMeta?.iconUrl) && (
        <Pressable
          onPress={() => {
            strip.current?.show(index);
            onItemPress?.(item);
          }}
          style={tw.style('center-v', { height: ITEM_LENGTH })}
        >
          <Animated.View style={{ transform: [{ scale: scaleAt(index, offset) }] }}>
            {renderItemContent(item)}
          </Animated.View>
        </Pressable>
      ),
    [onItemPress, renderItemContent],
  );

  return (
    <CentredStrip
      {...stripProps}
      ref={strip}
      data={data}
      itemWidth={ITEM_LENGTH}
      renderItem={renderItem}
      onCentre={(index) => setSelectedItem?.(data[index] as Item)}
      renderToHardwareTextureAndroid
    />
  );
}

/** Half its size is lost by each place that a picture is away from the middle. */
const scaleAt = (index: number, offset: Animated.Value) =>
  offset.interpolate({
    inputRange: [-2, 0, 2].map((places) => (index + places) * ITEM_LENGTH),
    outputRange: [0.5, 1.5, 0.5],
    extrapolate: 'clamp',
  });
