import { memo } from 'react';
import { Animated, Pressable, Text, View } from 'react-native';
import { ChildFAQs, type FaqEntry } from '../../ui/faq/ChildFAQs';
import { useFAQOpenAnimation } from '../../ui/faq/useFAQOpenAnimation';
import { ImageUrls } from '../../ui/ImageUrls';
import { StyledImage } from '../../ui/StyledImage';
import { tw } from '../../ui/tw';

interface FAQProps {
  id: string;
  primaryText: string;
  childData: FaqEntry[];
  selected: boolean;
  handleFAQClick: (id: string) => void;
}

/** A subject with the questions about it, which show while it is open. */
export const FAQ = memo(function FAQ({
  id,
  primaryText,
  childData,
  selected,
  handleFAQClick,
}: FAQProps) {
  const { rotation, height } = useFAQOpenAnimation(selected);
  return (
    <View>
      <Pressable
        accessibilityRole="button"
        accessibilityState={{ expanded: selected }}
        onPress={() => handleFAQClick(id)}
        style={tw.style('between-h gap-3 min-h-14 px-4 py-2')}
      >
        <Text style={tw.style('body1 shrink')}>{primaryText}</Text>
        <Animated.View style={{ transform: [{ rotate: rotation }] }}>
          <StyledImage
            url={ImageUrls.CHEVRON_DOWN}
            style="w-4 h-4"
            tintColor={selected ? tw.color('secondary') : '#52687A'}
          />
        </Animated.View>
      </Pressable>
      {selected && (
        <Animated.View style={[tw.style('bg-surface'), { opacity: height }]}>
          <ChildFAQs data={childData} />
        </Animated.View>
      )}
    </View>
  );
});
