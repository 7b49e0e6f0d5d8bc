/*
 * A round button with an arrow and no text, whose disabling, colours and icon are set after the
 * caller's props and so win over them.
 */
import { Button, type ButtonProps } from '../../ui/Button';
import { ImageUrls } from '../../ui/ImageUrls';

interface BottomRoundedButtonProps extends ButtonProps {
  /**
   * Left out, it counts as true, so a form must enable the button explicitly.
   */
  disable?: boolean;
  /**
   * Changes only the colour of the disabled button and doesn't disable it.
   */
  isSubmitting?: boolean;
}

/** Leads on from a form. */
export const BottomRoundedButton = ({
  disable = true,
  isSubmitting = false,
  ...props
}: BottomRoundedButtonProps) => (
  <Button
    containerStyle="w-12 h-12 min-w-0 rounded-full"
    {...props}
    text=""
    disabled={disable}
    bgColour="secondary"
    disabledBgColour={isSubmitting ? 'surface' : 'disabled'}
    iconProps={{
      iconUrl: ImageUrls.CHEVRON_RIGHT,
      iconSize: '5',
      tintColor: disable ? undefined : 'white',
    }}
  />
);
