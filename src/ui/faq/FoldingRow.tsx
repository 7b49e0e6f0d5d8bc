/*
 * Draws a title row with a chevron and, while it is open, the content below. The parent owns the
 * open state: a press is merely reported, and the `isOpen` that comes back starts the animation
 * and mounts or removes the content.
 */
import type { ReactNode } from 'react';
import { Animated, Pressable, Text, View } from 'react-native';
import { Icon } from '../Icon';
import { ImageUrls } from '../ImageUrls';
import { type StyleInput, tw } from '../tw';
import { useFAQOpenAnimation } from './useFAQOpenAnimation';

interface FoldingRowProps {
  title: string;
  isOpen: boolean;
  onPress: () => void;
  rowStyle?: StyleInput;
  titleStyle?: StyleInput;
  contentStyle?: StyleInput;
  /** Shows while the row is open. */
  children: ReactNode;
}

/** A row that opens what it is about. */
export function FoldingRow({
  title,
  isOpen,
  onPress,
  rowStyle,
  titleStyle,
  contentStyle,
  children,
}: FoldingRowProps) {
  // Both follow one value that runs from 0 to 1. `height` serves as the content's opacity, not its
  // size: the content takes its full room at once and fades in. On closing it disappears
  // immediately, while the chevron still takes 300 ms to turn back.
  const { rotation, height } = useFAQOpenAnimation(isOpen);
  return (
    <View>
      <Pressable
        accessibilityRole="button"
        accessibilityState={{ expanded: isOpen }}
        onPress={onPress}
        style={tw.style('between-h gap-3 px-4 py-3', rowStyle)}
      >
        <Text style={tw.style('body1 shrink', titleStyle)}>{title}</Text>
        <Animated.View style={{ transform: [{ rotate: rotation }] }}>
          <Icon
            iconUrl={ImageUrls.CHEVRON_DOWN}
            iconSize="4"
            tintColor={isOpen ? tw.color('secondary') : '#52687A'}
          />
        </Animated.View>
      </Pressable>
      {isOpen && (
        <Animated.View testID="selected-FAQ" style={[tw.style(contentStyle), { opacity: height }]}>
          {children}
        </Animated.View>
      )}
    </View>
  );
}
