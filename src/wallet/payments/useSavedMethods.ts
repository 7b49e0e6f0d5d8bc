/*
 * Loads the saved payment methods and removes them one by one. A token goes into the removed state
 * before the server is asked, and the list handed out is the loaded one without those tokens. When
 * a removal fails, isGoneAfter decides whether the token stays hidden or comes back.
 */
import { useState } from 'react';
import { outcomeOf } from '../../app/api/outcome';
import { ErrorHandler } from '../../app/errors/ErrorHandler';
import { Toast } from '../../app/host/Toast';
import { getUserId } from '../../app/user/identity';
import { PaymentsService } from '../../checkout/service';
import { WalletEventsTracking } from '../WalletEventsTracking';
import { isSame, methodsOf, type SavedToken, TokenType } from './savedMethods';
import { useRemovableList } from './useRemovableList';

function sendRemoval({ tokenType, tokenId }: SavedToken) {
  // Cards and UPI handles are deleted by id; a wallet is unlinked by its name in capitals.
  if (tokenType !== TokenType.WALLET) return PaymentsService.deleteSavedToken(tokenId);
  WalletEventsTracking.unlinkWalletEvent('unlinked_by_user', 'INITIATED');
  return PaymentsService.unlinkWallet({ vendor: tokenId });
}

const fetchMethods = async () => methodsOf((await PaymentsService.getManagePaymentsData()).data);

/** The cards, UPI handles and wallets that the user has paid with. */
export function useSavedMethods() {
  const { data, isGoneAfter, ...list } = useRemovableList(fetchMethods);
  // Apart from the list, which may have been read before the server has removed them.
  const [removed, setRemoved] = useState<readonly SavedToken[]>([]);
  const isRemoved = (token: SavedToken) => removed.some((other) => isSame(other, token));

  async function remove(token: SavedToken) {
    // Remembered because the user may change while the removal is under way: the next one
    // shouldn't read about it.
    const userId = getUserId();
    const tell = (text: string) => {
      if (getUserId() === userId) Toast.show(text, Toast.SHORT);
    };
    setRemoved((tokens) => [...tokens, token]);
    try {
      await sendRemoval(token);
    } catch (error) {
      ErrorHandler.reportStringError('Error while deleting saved payment methods', error);
      const isGone = await isGoneAfter(error, (methods) =>
        methods.some((method) => isSame(method.token, token)),
      );
      if (!isGone) {
        // Takes out the very object that this call has put in, so the entry shows again if it is
        // still listed.
        setRemoved((tokens) => tokens.filter((other) => other !== token));
        tell('Something went wrong while deleting saved payment method. Please try again');
        // After a lost answer it is fresh already.
        if (outcomeOf(error) === 'refused') list.reload();
        return;
      }
    }
    tell(`${token.tokenType} removed successfully`);
  }

  // While data is undefined, methods is undefined too, which differs from an empty list.
  return { ...list, methods: data?.filter(({ token }) => !isRemoved(token)), remove };
}
