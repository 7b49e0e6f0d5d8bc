/*
 * Draws the themed button that starts the camera, disabled while the form is being sent so that
 * the photo can't be changed under a running check.
 */
import { ThemedButton, type ThemedButtonProps } from '../../../ui/themed/ThemedButton';
import { useTheme } from '../../../ui/themed/ThemeProvider';

interface TakeSelfieButtonProps {
  text: string;
  isSubmitting: boolean;
  addImage: () => void;
}

/** Opens the camera. */
export function TakeSelfieButton({ text, isSubmitting, addImage }: TakeSelfieButtonProps) {
  // The light theme lifts the button by elevation, which Android draws as a shadow; otherwise it
  // gets an outline.
  const look: ThemedButtonProps =
    useTheme() === 'light'
      ? { bgColour: 'secondaryCta', textColor: 'primaryCta', style: { elevation: 4 } }
      : { bgColour: 'surface', textColor: 'textColor', style: 'border border-textColor' };
  return (
    <ThemedButton
      {...look}
      text={text}
      textSize="body1"
      disabledTextColour="textColor"
      disabled={isSubmitting}
      onClick={addImage}
      containerStyle="self-center px-6 h-11 rounded-lg"
    />
  );
}
