import { memo } from 'react';
import { Animated, Pressable, Text, View } from 'react-native';
import { Icon } from '../Icon';
import { ImageUrls } from '../ImageUrls';
import { tw } from '../tw';
import type { TemplateImages } from './markup';
import { TemplateRenderer } from './TemplateRenderer';
import { useFAQOpenAnimation } from './useFAQOpenAnimation';

interface ChildFAQProps {
  id: string;
  primaryText: string;
  answer: string;
  images: TemplateImages;
  selected: boolean;
  handleFAQClick: (id: string) => void;
}

/** A question, and its answer while it is open. It draws again only when it opens or closes. */
export const ChildFAQ = memo(
  function ChildFAQ({ id, primaryText, answer, images, selected, handleFAQClick }: ChildFAQProps) {
    const { rotation, height } = useFAQOpenAnimation(selected);
    return (
      <View>
        <Pressable
          accessibilityRole="button"
          accessibilityState={{ expanded: selected }}
          onPress={() => handleFAQClick(id)}
          style={tw.style('between-h px-4 py-3')}
        >
          <Text style={tw.style('body1 w-4/5', selected && 'text-secondary')}>{primaryText}</Text>
          <Animated.View style={{ transform: [{ rotate: rotation }] }}>
            <Icon
              iconUrl={ImageUrls.CHEVRON_DOWN}
              iconSize="4"
              tintColor={selected ? tw.color('secondary') : '#52687A'}
            />
          </Animated.View>
        </Pressable>
        {selected && (
          <Animated.View testID="selected-FAQ" style={[tw.style('px-4 pb-3'), { opacity: height }]}>
            <TemplateRenderer text={answer} images={images} />
          </Animated.View>
        )}
      </View>
    );
  },
  (before, after) => before.selected === after.selected,
);
