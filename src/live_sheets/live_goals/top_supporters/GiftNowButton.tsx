/*
 * Draws the button that leads from a goal to the gift tray. The gift travels in the path, and
 * without an id the tray is opened with none named.
 */
import { RoutesList } from '../../../app/router/paths';
import { screenPath } from '../../../app/router/screenPath';
import { useOpenScreen } from '../../../app/router/useOpenScreen';
import { Button } from '../../../ui/Button';

/** Opens the gift tray, with the goal's gift chosen. */
export function GiftNowButton({ giftId }: { giftId?: string }) {
  const openScreen = useOpenScreen();
  return (
    <Button
      text="Gift Now"
      bgColour="white"
      textColor="black"
      onClick={() => openScreen(screenPath(RoutesList.BOTTOMSHEET_VG_SENDGIFTS, { giftId }))}
    />
  );
}
