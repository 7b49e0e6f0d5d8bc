/*
 * Opens the gift tray that fits the screen, the feed's own on a short video and the live stream's
 * elsewhere, and passes on where it was opened from.
 */
import { useVgData } from '../../app/hooks/useVgData';
import { RoutesList } from '../../app/router/paths';
import { addReferrer } from '../../app/router/referrer';
import { screenPath } from '../../app/router/screenPath';
import { useOpenScreen } from '../../app/router/useOpenScreen';
import { Button } from '../../ui/Button';

interface StartGiftingButtonProps {
  marginTop?: boolean;
  /** Tells the gift tray where it was opened. */
  referral: string;
}

export function StartGiftingButton({ marginTop = false, referral }: StartGiftingButtonProps) {
  const { isFeedVg } = useVgData();
  const openScreen = useOpenScreen();
  const { BOTTOMSHEET_VG_FEED_SENDGIFTS, BOTTOMSHEET_VG_SENDGIFTS } = RoutesList;
  const tray = isFeedVg ? BOTTOMSHEET_VG_FEED_SENDGIFTS : BOTTOMSHEET_VG_SENDGIFTS;
  // The referrer is appended to the finished path, so it has to come after `screenPath`.
  return (
    <Button
      text="Start Gifting"
      onClick={() => openScreen(screenPath(tray) + addReferrer(referral))}
      containerStyle={marginTop && 'mt-6'}
    />
  );
}
