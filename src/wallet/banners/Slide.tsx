/*
 * Draws one banner as a button, with a picture and, if there is one, a text under it. It keeps no
 * state: its owner hears of the touch and decides what a press does.
 */
import { Pressable, Text } from 'react-native';
import { StyledImage } from '../../ui/StyledImage';
import { type StyleInput, tw } from '../../ui/tw';

/**
 * Keeps the picture's proportions at any width: 328 points wide gives 88 high, and 656 gives 176.
 */
const HEIGHT_PER_WIDTH = 88 / 328;

interface SlideProps {
  url: string;
  text?: string;
  width: number;
  style?: StyleInput;
  imageStyle?: StyleInput;
  /** Hears when a finger comes and when it goes. */
  onHold: (isHeld: boolean) => void;
  onPress: () => void;
}

export function Slide({ url, text, width, style, imageStyle, onHold, onPress }: SlideProps) {
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={text}
      style={tw.style({ width }, style)}
      onPressIn={() => onHold(true)}
      onPressOut={() => onHold(false)}
      onPress={onPress}
    >
      <StyledImage url={url} style={[{ width, height: width * HEIGHT_PER_WIDTH }, imageStyle]} />
      {/* The dots lie below it. */}
      {!!text && <Text style={tw.style('body2 text-center mt-1 mb-6')}>{text}</Text>}
    </Pressable>
  );
}
