/*
 * Draws the button that leads to buying coins. A press turns the screen to portrait first, then
 * either starts the login and closes the tray, or opens the recharge sheet with the referrer in
 * its path and the origin in its route state.
 */
import type { ReactNode } from 'react';
import { Text, TouchableOpacity } from 'react-native';
import { PaymentReferrerSource } from '../../app/constants';
import { useOneAtATime } from '../../app/hooks/useOneAtATime';
import { AuthModule, LOGIN_REFERRER_NUDGES } from '../../app/host/AuthModule';
import { LivestreamModule } from '../../app/host/LivestreamModule';
import { RoutesList } from '../../app/router/paths';
import { useHistory } from '../../app/router/Router';
import { addReferrer } from '../../app/router/referrer';
import { screenPath } from '../../app/router/screenPath';
import { useBackHandler } from '../../app/router/useBackHandler';
import { useTranslation } from '../../app/texts';
import { useUserStore } from '../../app/user/userStore';
import { type StyleInput, tw } from '../../ui/tw';

interface RechargeButtonProps {
  /** Where the recharge sheet is told that the user comes from. */
  referrer: string;
  /** After the payment the user returns to the tray of the short video, not of the live stream. */
  isFeedVg?: boolean;
  style?: StyleInput;
  /** Stands before the label. */
  children?: ReactNode;
}

export function RechargeButton({
  referrer,
  isFeedVg = false,
  style,
  children,
}: RechargeButtonProps) {
  const { translate } = useTranslation();
  const { push } = useHistory();
  // Takes just the closing action; with registerBackHandler false, the button asks for no back
  // handler of its own.
  const { closeAction } = useBackHandler({ registerBackHandler: false });

  // Guarded so that a double press opens one sheet or one login.
  const recharge = useOneAtATime(() => {
    LivestreamModule.setToPortraitMode();
    // Read from the store at the moment of the press, so a login since the last render counts.
    // Missing user data counts as logged out.
    if (!useUserStore.getState().userData?.isLoggedIn) {
      AuthModule.launchLogin(LOGIN_REFERRER_NUDGES.LOGIN_NUDGE_FOR_SEND_GIFT);
      closeAction();
      return;
    }
    const { LIVESTREAM, VIDEO_FEED } = PaymentReferrerSource;
    // The referrer travels in the query, while isFeedVg and referrerSource travel as route state,
    // out of the path.
    push(screenPath(RoutesList.BOTTOMSHEET_RECHARGE_LIST) + addReferrer(referrer), {
      isFeedVg,
      referrerSource: isFeedVg ? VIDEO_FEED : LIVESTREAM,
    });
  });

  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.8}
      onPress={recharge}
      style={tw.style('flex-row items-center h-8 px-3 rounded-full bg-banner', style)}
    >
      {children}
      <Text testID="gift-recharge-button" style={tw.style('subHeadBold text-white')}>
        {translate('recharge')}
      </Text>
    </TouchableOpacity>
  );
}
