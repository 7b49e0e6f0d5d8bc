/*
 * Turns the button's action into a function to call on a tap, or into undefined, which makes
 * CongratsFooter show the usual footer. Nothing is opened while rendering.
 */
import { isAndroid, WelcomePackSuccessBtnActionType } from '../../app/constants';
import { hostHas } from '../../app/host/callHost';
import { Launcher, LaunchType } from '../../app/host/Launcher';
import { useHistory } from '../../app/router/Router';
import type { CongratsSection } from '../../recharge/types';
import { openGiftTray } from '../openGiftTray';

const { OPEN_GIFTING_BOTTOM_SHEET, OPEN_LIVE_FEED } = WelcomePackSuccessBtnActionType;

/** What the server's button does. None when it asks for what this app, or its host, doesn't know. */
export function useCongratsAction(
  button: CongratsSection['buttonMeta'],
  referrer: string,
): (() => void) | undefined {
  const history = useHistory();
  const { action, redirectionUrl: liveStreamLink } = button ?? {};

  // The gift tray comes before the check of the host, because it is opened through the router's
  // history and needs no Launcher here.
  if (action === OPEN_GIFTING_BOTTOM_SHEET) return () => openGiftTray(history, referrer);
  if (action !== OPEN_LIVE_FEED || !hostHas('Launcher', 'launch')) return;
  if (!isAndroid) {
    const type = LaunchType.watchLivestream;
    return () => Launcher.launch({ action: 'open_activity', type, referrer });
  }
  // The Android launch carries the link of a stream, so without one there is no button. The other
  // branch needs no link.
  if (!liveStreamLink) return;
  const type = LaunchType.liveStream;
  return () => Launcher.launch({ action: 'open_activity', type, referrer, liveStreamLink });
}
