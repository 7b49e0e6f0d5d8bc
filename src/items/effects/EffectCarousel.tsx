/*
 * Shows effects side by side in a list that only the arrows and the parent can move. The parent
 * owns the index: an arrow calls `onChange`, the new index comes back as a prop, and an effect
 * then scrolls the list to it. Places are reckoned from `width`, so the list also has to be moved
 * when that changes.
 */
import { useEffect, useRef, useState } from 'react';
import { FlatList, TouchableOpacity } from 'react-native';
import { ErrorHandler } from '../../app/errors/ErrorHandler';
import { ImageUrls } from '../../ui/ImageUrls';
import { StyledImage } from '../../ui/StyledImage';
import { tw } from '../../ui/tw';
import { Card } from './Card';
import { Spotlight } from './Spotlight';
import type { EntryEffectItem } from './types';

interface EffectCarouselProps {
  effects: readonly EntryEffectItem[];
  /** Of the card in view. */
  index: number;
  /**
   * Gets a neighbour of `index` that exists, since the first card has no arrow back and the last
   * one none forward.
   */
  onChange: (index: number) => void;
  /** Of a card, in points. */
  width: number;
}

/** One card at a time. No finger moves it: whoever sees another card has chosen it. */
export function EffectCarousel({ effects, index, onChange, width }: EffectCarouselProps) {
  const list = useRef<FlatList<EntryEffectItem>>(null);
  // Kept from the first render, as the list needs it only to start. Later moves go through
  // `scrollToIndex`.
  const [first] = useState(index);
  const shown = useRef({ index, width });

  useEffect(() => {
    const hasTurned = shown.current.width !== width;
    // On the first run the list already stands at the right card.
    if (!hasTurned && shown.current.index === index) return;
    shown.current = { index, width };
    // Another width moves every offset: the card at place 2 goes from 720 to 1600 when 360 points
    // become 800. The list jumps there, as sliding would show other cards passing by.
    list.current?.scrollToIndex({ index, animated: !hasTurned });
  }, [index, width]);

  return (
    <Spotlight>
      <FlatList
        ref={list}
        horizontal
        scrollEnabled={false}
        showsHorizontalScrollIndicator={false}
        data={effects}
        keyExtractor={(_, place) => String(place)}
        getItemLayout={(_, place) => ({ index: place, length: width, offset: place * width })}
        initialNumToRender={1}
        initialScrollIndex={first}
        windowSize={3}
        renderItem={({ item, index: place }) => <Card item={item} index={place} width={width} />}
        onScrollToIndexFailed={() =>
          ErrorHandler.reportStringError('onScrollToIndexFailed in EntryEffect ')
        }
      />
      {index > 0 && <Arrow name="back" onPress={() => onChange(index - 1)} />}
      {index < effects.length - 1 && <Arrow name="next" onPress={() => onChange(index + 1)} />}
    </Spotlight>
  );
}

/**
 * Both arrows use the picture that points right; "back" mirrors it.
 */
const Arrow = ({ name, onPress }: { name: 'back' | 'next'; onPress: () => void }) => (
  <TouchableOpacity
    testID={`entry-effect-${name}-cta`}
    accessibilityRole="button"
    accessibilityLabel={name === 'back' ? 'Back' : 'Next'}
    activeOpacity={0.8}
    hitSlop={8}
    onPress={onPress}
    style={tw.style(
      'absolute w-9 h-9 rounded-full center-h bg-white/20',
      name === 'back' ? 'left-4' : 'right-4',
    )}
  >
    <StyledImage
      url={ImageUrls.CHEVRON_RIGHT}
      tintColor="white"
      accessible={false}
      style={['w-4 h-4', name === 'back' && { transform: [{ scaleX: -1 }] }]}
    />
  </TouchableOpacity>
);
