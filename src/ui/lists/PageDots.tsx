import { View } from 'react-native';
import { type StyleInput, tw } from '../tw';

interface PageDotsProps {
  count: number;
  current: number;
  /** Smaller, and laid over the bottom of what the dots belong to. */
  isInside: boolean;
  /** The classes of all dots but the current one. */
  otherDots?: string;
  style?: StyleInput;
}

export function PageDots({
  count,
  current,
  isInside,
  otherDots = 'bg-disabled',
  style,
}: PageDotsProps) {
  const dot = isInside ? 'w-1 h-1 mx-0.5' : 'w-1.5 h-1.5 mx-1';
  return (
    <View
      pointerEvents="none"
      style={tw.style('center-h py-2', isInside && 'absolute bottom-0 left-0 right-0', style)}
    >
      {Array.from({ length: count }, (_, i) => (
        <View
          // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its place
          key={i}
          style={tw.style('rounded-full', dot, i === current ? 'bg-white' : otherDots)}
        />
      ))}
    </View>
  );
}
