import { useTheme } from '../../../ui/themed/ThemeProvider';
import { Button, type ButtonProps } from '../pieces/Button';

interface TakeSelfieButtonProps {
  text: string;
  isSubmitting: boolean;
  addImage: () => void;
}

/** Opens the camera. */
export function TakeSelfieButton({ text, isSubmitting, addImage }: TakeSelfieButtonProps) {
  const look: ButtonProps =
    useTheme() === 'light'
      ? { bgColour: 'secondaryCta', textColor: 'primaryCta', style: { elevation: 4 } }
      : { bgColour: 'surface', textColor: 'textColor', style: 'border border-textColor' };
  return (
    <Button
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
