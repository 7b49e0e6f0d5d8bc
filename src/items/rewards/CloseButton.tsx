import { translate } from '../../app/texts';
import { Button } from '../../ui/Button';

/** The quiet way out, at the foot of what is shown over a whole page. */
export const CloseButton = ({ onClick }: { onClick: () => void }) => (
  <Button
    text={translate('close')}
    onClick={onClick}
    bgColour="transparent"
    textColor="white"
    textSize="body1"
    containerStyle="w-full h-11"
  />
);
