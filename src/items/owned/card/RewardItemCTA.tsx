/*
 * Draws the button that a `CardButton` describes: `look` picks the classes, and whether it can be
 * pressed is decided apart from whether it is dimmed.
 */
import { Text, TouchableOpacity } from 'react-native';
import { tw } from '../../../ui/tw';
import type { CardButton } from './cardButton';

interface RewardItemCTAProps extends CardButton {
  onPress: () => void;
}

/**
 * A look added to `CardButton` must get its classes here too, or the `Record` type fails to
 * compile.
 */
const looks: Record<CardButton['look'], { box: string; label: string }> = {
  filled: { box: 'bg-white', label: 'text-black' },
  collect: { box: 'bg-banner', label: 'text-white' },
  outlined: { box: 'border border-darkGrayBlue', label: 'text-disabled' },
};

/**
 * A disabled `filled` button with the press `activate` is dimmed; a disabled `outlined` one with
 * `toggle` takes no press either, but keeps its full opacity.
 */
export function RewardItemCTA({ text, look, press, isDisabled, onPress }: RewardItemCTAProps) {
  const { box, label } = looks[look];
  // One that only says how things stand is never pressed, and isn't dimmed for it.
  const isBlocked = isDisabled && press !== undefined && look !== 'outlined';
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.8}
      disabled={isDisabled}
      onPress={onPress}
      style={tw.style('center-h h-8 mx-2 mb-2 px-2 rounded-full', box, isBlocked && 'opacity-40')}
    >
      <Text numberOfLines={1} style={tw.style('captionBold shrink', label)}>
        {text}
      </Text>
    </TouchableOpacity>
  );
}
