/*
 * Shows the result found in the path and offers one button, whose way out depends on that result
 * and on the flow in the location's state. A failure leads back, while a success leads on to the
 * page that needed the verified number. That page is looked for in the history first and opened
 * only when it isn't directly below.
 */
import { ErrorHandler } from '../../app/errors/ErrorHandler';
import { useOneAtATime } from '../../app/hooks/useOneAtATime';
import { matchPath } from '../../app/router/matchPath';
import { RoutesList } from '../../app/router/paths';
import { useHistory, useLocation, useParams } from '../../app/router/Router';
import { addReferrer, useReferrer } from '../../app/router/referrer';
import { screenPath } from '../../app/router/screenPath';
import { useBackHandler } from '../../app/router/useBackHandler';
import { type TextKey, translate } from '../../app/texts';
import { Button } from '../../ui/Button';
import { GenericTransactionStatus } from '../../ui/status/GenericTransactionStatus';
import { Status } from '../../ui/status/Status';
import { UserVerificationFlowScreen } from '../../wallet/enums';

const { CASH_OUT, CASH_IN_IOS } = UserVerificationFlowScreen;

/**
 * Typed as a full record, so a new flow doesn't compile until it has a subtitle here.
 */
const subtitles: Record<UserVerificationFlowScreen, TextKey> = {
  [CASH_OUT]: 'linked_success_subtitle',
  [CASH_IN_IOS]: 'linked_success_subtitle_cashin',
};

/** How the check of the phone number has ended, and back to what it was needed for. */
export function CashoutVerificationStatus() {
  const history = useHistory();
  const { closeOrBack } = useBackHandler();
  const { referrer } = useReferrer();
  const { state } = useLocation<{ flowScreen?: UserVerificationFlowScreen } | undefined>();
  const flow = state?.flowScreen;
  // The path may say anything, and whatever isn't a success can be tried again.
  const isVerified = useParams().status === Status.SUCCESS;

  /** Most often the screen lies below this one, and has asked for the check. */
  function leadTo(pattern: string, search = '') {
    // With the redeem page at index 1 and this one at index 2, this is the redeem page. At index 0
    // there is nothing below, and the page is replaced instead.
    const below = history.entries[history.index - 1];
    // Going back avoids a second copy of the page in the history. `search` is used only for a
    // newly opened page, as the one below keeps its own.
    if (below && matchPath(below.pathname, pattern)) history.goBack();
    else history.replace(screenPath(pattern) + search);
  }

  const leave = useOneAtATime(() => {
    // A failure was pushed on top of the page with the form, so going back is the retry.
    if (!isVerified) return closeOrBack();
    if (flow === CASH_OUT) return leadTo(RoutesList.FULLSCREEN_REDEEM);
    if (flow === CASH_IN_IOS) {
      return leadTo(RoutesList.FULLSCREEN_WALLET_CHEERS, addReferrer(referrer));
    }
    // The number is verified, but nothing says where to go on. That is reported, and the user
    // still gets away from here.
    ErrorHandler.reportStringError('Flow Screen error or undefined.');
    closeOrBack();
  });

  // The subtitle needs both a success and a known flow; otherwise it stays empty.
  return (
    <GenericTransactionStatus
      status={isVerified ? Status.SUCCESS : Status.FAILURE}
      title={translate(isVerified ? 'linked_successful' : 'linked_failed')}
      titleColor={isVerified ? 'white' : 'error'}
      subtitle={isVerified && flow ? translate(subtitles[flow]) : ''}
      subtitleColor="#8A8A8F"
      size="26"
      containerStyle="pt-[200px]"
      TopCTA={
        <Button
          text={translate(isVerified ? 'done' : 'retry')}
          onClick={leave}
          bgColour="transparent"
          textColor="white"
          containerStyle="w-full border border-primary"
        />
      }
    />
  );
}
