import { isAndroid } from '../../app/constants';
import { isNotchIphone } from '../../app/device';
import { ThemedButton, type ThemedButtonProps } from './ThemedButton';
import { useTheme } from './ThemeProvider';

export interface BottomButtonProps extends ThemedButtonProps {
  /** The button waits for an answer, and looks different from one that can't be pressed yet. */
  isSubmitting?: boolean;
}

/** A bar at the foot of the phone, which an iPhone's round corners would cut off. */
const BAR = isAndroid ? 'rounded-none' : 'mx-4 rounded-lg';
/** Where there is a home bar, that keeps it. */
const DISTANCE = !isAndroid && !isNotchIphone && 'mb-4';
const CARD = 'w-[95%] self-center mb-4 rounded-lg';

/** What a screen or a sheet is there for, at its foot. */
export function BottomButton({ isSubmitting = false, ...props }: BottomButtonProps) {
  const shape = useTheme() === 'light' ? CARD : BAR;
  return (
    <ThemedButton
      textSize="body1"
      textColor="surface"
      bgColour="primaryCta"
      disabledTextColour={isSubmitting ? 'disabled' : 'surface'}
      disabledBgColour={isSubmitting ? 'surface' : 'disabled'}
      containerStyle={['mt-auto h-12', DISTANCE, shape]}
      {...props}
    />
  );
}
