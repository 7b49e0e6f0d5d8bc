import { ErrorHandler } from '../app/errors/ErrorHandler';
import { useUserStore } from '../app/user/userStore';
import { WalletService } from '../wallet/service';
import { isStillTheirs, type Purchase } from './gateways/Purchase';
import { type Outcome, UNKNOWN } from './state';

/**
 * What has become of an order that our server can't be asked about any more: after a restart, or from an
 * app store, which settles it with the host. Its coins stand among the buyer's transactions.
 */
export async function findInHistory(purchase: Purchase, order: string): Promise<Outcome> {
  if (!purchase.pack?.virtualAmount) return UNKNOWN;
  const { currencyName: currency } = useUserStore.getState().vgConfigData.inFlowCurrency;
  try {
    const { data } = await WalletService.getTransactionsData({ currency, category: 'ALL' });
    // One that isn't completed has a status.
    const hasCome = data.transactionHistory?.some(
      ({ orderId, status }) => orderId === order && !status,
    );
    if (hasCome && isStillTheirs(purchase)) {
      const message = 'The coins of your last payment are in your wallet.';
      return { kind: 'paid', captureDetails: { message } };
    }
  } catch (error) {
    ErrorHandler.reportStringError('Error while looking for an order', error);
  }
  return UNKNOWN;
}
