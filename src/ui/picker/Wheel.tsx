import { memo, useCallback, useLayoutEffect, useMemo, useRef, useState } from 'react';
import {
  Animated,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollView,
  type ScrollViewProps,
  type StyleProp,
  type TextStyle,
  useAnimatedValue,
  View,
} from 'react-native';
import { tw } from '../tw';
import { addEmptySlots, type WheelItem } from '../wheelItems';
import { WheelRow } from './WheelRow';
import type { OnTurn, WheelValues } from './wheelValues';

const THREE_ROWS = [0.5, 1, 0.5];

/** What all wheels of one picker have in common. */
export interface WheelLook {
  itemHeight: number;
  listItemStyle?: StyleProp<TextStyle>;
  separatorColor?: string;
  listProps?: ScrollViewProps;
}

interface WheelProps extends WheelLook {
  name: keyof WheelValues;
  label: string;
  items: WheelItem[];
  selected: number;
  /** Hears of every scroll event by hand, with the value then in the middle row. */
  onTurn: OnTurn;
  wheelStyle?: string;
  alignLeft?: boolean;
  /** Of the rows in view, from the top. Their number is odd, and the middle one is selected. */
  opacities?: readonly number[];
}

/** Place of a value among the items; a value that isn't there shows the first. */
function indexOf(items: WheelItem[], value: number): number {
  return Math.max(
    items.findIndex((item) => item.value === value),
    0,
  );
}

/**
 * A few rows of a list, the middle one selected. With so many empty rows above the items, the item at
 * index i is in the middle when the list is scrolled by i rows.
 */
export const Wheel = memo(function Wheel({
  name,
  label,
  items,
  selected,
  onTurn,
  wheelStyle = '',
  alignLeft = false,
  opacities = THREE_ROWS,
  itemHeight,
  listItemStyle,
  separatorColor,
  listProps,
}: WheelProps) {
  const [firstIndex] = useState(() => indexOf(items, selected));
  const middle = useRef(firstIndex);
  /** Until a person turns the wheel away from where it was put. */
  const isPlaced = useRef(true);
  const scrollOffset = useAnimatedValue(firstIndex * itemHeight);
  const list = useRef<ScrollView>(null);
  const rowsAbove = (opacities.length - 1) / 2;
  const rows = useMemo(() => addEmptySlots(items, rowsAbove), [items, rowsAbove]);

  const scrollTo = useCallback(
    (index: number, animated = true) => list.current?.scrollTo({ y: index * itemHeight, animated }),
    [itemHeight],
  );

  const onScroll = useMemo(() => {
    const listener = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      // A fling may bounce past either end.
      const row = Math.round(nativeEvent.contentOffset.y / itemHeight);
      const index = Math.min(Math.max(row, 0), items.length - 1);
      const item = items[index];
      // Placing the list scrolls it too, but only to the item that it already stands on.
      if (!item || (isPlaced.current && index === middle.current)) return;
      isPlaced.current = false;
      middle.current = index;
      onTurn(name, item.value);
    };
    return Animated.event<NativeScrollEvent>(
      [{ nativeEvent: { contentOffset: { y: scrollOffset } } }],
      { useNativeDriver: true, listener },
    );
  }, [items, itemHeight, name, scrollOffset, onTurn]);

  // The first items, and later others such as those of a shorter month, bring the wheel to where its
  // selection is. In a layout effect, because a shorter list soon sends a scroll event of its own.
  const shownItems = useRef<WheelItem[]>(undefined);
  useLayoutEffect(() => {
    if (shownItems.current === items) return;
    shownItems.current = items;
    isPlaced.current = true;
    middle.current = indexOf(items, selected);
    scrollTo(middle.current, false);
  }, [items, selected, scrollTo]);

  return (
    <View style={[tw.style('flex-1', wheelStyle), { height: opacities.length * itemHeight }]}>
      <Animated.ScrollView
        scrollEventThrottle={16}
        {...listProps}
        ref={list}
        accessibilityLabel={label}
        contentOffset={{ x: 0, y: firstIndex * itemHeight }}
        snapToInterval={itemHeight}
        decelerationRate="fast"
        showsVerticalScrollIndicator={false}
        onScroll={onScroll}
      >
        {rows.map(({ id, text }, index) => (
          <WheelRow
            key={id}
            text={text}
            index={index - rowsAbove}
            opacities={opacities}
            scrollOffset={scrollOffset}
            height={itemHeight}
            style={alignLeft ? [listItemStyle, { textAlign: 'left' }] : listItemStyle}
            onPress={scrollTo}
          />
        ))}
      </Animated.ScrollView>
      <View
        pointerEvents="none"
        style={[
          tw.style('absolute left-0 right-0 border-t-2 border-b-2 border-surface'),
          { top: rowsAbove * itemHeight, height: itemHeight },
          separatorColor !== undefined && { borderColor: separatorColor },
        ]}
      />
    </View>
  );
});
