import { Button, type ButtonProps } from '../../ui/Button';
import { ImageUrls } from '../../ui/ImageUrls';
import { StyledImage } from '../../ui/StyledImage';

interface CoinButtonProps extends ButtonProps {
  text: string;
  /** A coin turns in place of the text. */
  isBusy: boolean;
}

/** For whoever is about to spend coins. */
export const CoinButton = ({ text, isBusy, ...props }: CoinButtonProps) => (
  <Button
    bgColour="purple"
    textColor="white"
    {...props}
    text={isBusy ? '' : text}
    accessibilityLabel={text}
  >
    {isBusy && <StyledImage url={ImageUrls.CHEERS_FLIP} accessible={false} style="w-5 h-5" />}
  </Button>
);
