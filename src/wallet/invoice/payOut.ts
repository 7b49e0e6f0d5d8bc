import { checkAnswer } from '../../app/api/checkAnswer';
import { outcomeOf, statusOf } from '../../app/api/outcome';
import { ErrorHandler } from '../../app/errors/ErrorHandler';
import { getUserId } from '../../app/user/identity';
import { Status } from '../../ui/status/Status';
import { CashoutService } from '../service';
import { WalletEventsTracking } from '../WalletEventsTracking';

/**
 * Has the server pay out what the invoice says. Without an answer the money may be on its way: that
 * is no failure, or people would cash out a second time.
 */
export async function payOut(invoiceId: string, coins: number): Promise<Status> {
  const userId = getUserId();
  function track(status: 'success' | 'failure', reason: string) {
    // Events count for whoever is logged in by now.
    if (getUserId() !== userId) return;
    WalletEventsTracking.walletRedeemEvent('redeem_cta', coins, status, reason);
  }

  try {
    await checkAnswer(CashoutService.cashOut(invoiceId));
  } catch (error) {
    ErrorHandler.reportStringError(
      `Error while cashing out with invoiceId: ${invoiceId}`,
      `status=${statusOf(error) ?? 'none'}`,
    );
    if (outcomeOf(error) === 'unknown') return Status.PENDING;
    track('failure', 'cashout_failed');
    return Status.FAILURE;
  }
  track('success', '');
  return Status.SUCCESS;
}
