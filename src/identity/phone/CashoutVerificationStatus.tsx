import { ErrorHandler } from '../../app/errors/ErrorHandler';
import { useOneAtATime } from '../../app/hooks/useOneAtATime';
import { RoutesList } from '../../app/router/paths';
import { useHistory, useLocation, useParams } from '../../app/router/Router';
import { addReferrer, useReferrer } from '../../app/router/referrer';
import { screenPath } from '../../app/router/screenPath';
import { useBackHandler } from '../../app/router/useBackHandler';
import { type TextKey, translate } from '../../app/texts';
import { Status } from '../../recharge/enums';
import { Button } from '../../ui/Button';
import { UserVerificationFlowScreen } from '../../wallet/enums';
import { GenericTransactionStatus } from '../../wallet/result/GenericTransactionStatus';

const { CASH_OUT, CASH_IN_IOS } = UserVerificationFlowScreen;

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

  const leave = useOneAtATime(() => {
    if (!isVerified) return closeOrBack();
    if (flow === CASH_OUT) return history.replace(screenPath(RoutesList.FULLSCREEN_REDEEM));
    if (flow === CASH_IN_IOS) {
      return history.replace(
        screenPath(RoutesList.FULLSCREEN_WALLET_CHEERS) + addReferrer(referrer),
      );
    }
    ErrorHandler.reportStringError('Flow Screen error or undefined.');
    closeOrBack();
  });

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
