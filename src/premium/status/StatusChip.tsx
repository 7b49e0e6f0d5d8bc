import { Text } from 'react-native';
import { type StyleInput, tw } from '../../ui/tw';
import type { Chip } from './cards';

interface StatusChipProps extends Chip {
  style?: StyleInput;
}

/** How a plan stands, in a word. */
export const StatusChip = ({ bgColor, textColor, text, style }: StatusChipProps) => (
  <Text
    style={tw.style(
      'captionBold px-2 py-1 rounded overflow-hidden',
      { backgroundColor: bgColor, color: textColor },
      style,
    )}
  >
    {text}
  </Text>
);
