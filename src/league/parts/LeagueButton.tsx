/*
 * Draws a pressable label in a tournament's colour, in a compact or a full-width size.
 */
import { Text, TouchableOpacity, type TouchableOpacityProps } from 'react-native';
import { tw } from '../../ui/tw';

interface LeagueButtonProps extends TouchableOpacityProps {
  text: string;
  /** Of the tournament. */
  color?: string;
  fullWidth?: boolean;
}

export function LeagueButton({
  text,
  color: backgroundColor,
  fullWidth = false,
  ...touch
}: LeagueButtonProps) {
  // The other props are spread last, so a style passed in replaces this one whole, colour and size
  // included.
  return (
    <TouchableOpacity
      accessibilityRole="button"
      style={tw.style('center-h h-9 px-3 rounded', fullWidth ? 'w-full h-11' : 'min-w-[104px]', {
        backgroundColor,
      })}
      {...touch}
    >
      <Text style={tw.style('text-white', fullWidth ? 'body1' : 'subHeadBold')}>{text}</Text>
    </TouchableOpacity>
  );
}
