import { useRef, useState } from 'react';
import { useFetchData } from '../../../app/hooks/useFetchData';
import { useIsOpen } from '../../../app/hooks/useIsOpen';
import { useOneAtATime } from '../../../app/hooks/useOneAtATime';
import { Toast } from '../../../app/host/Toast';
import type { PayoutAccountRecord } from '../../cashoutTypes';
import { RedeemPaymentMethodType, VendorStatus } from '../../enums';
import { CashoutService } from '../../service';
import { sendDeletion } from './sendDeletion';

export type AccountsLoad = 'running' | 'failed' | 'done';
export type PayoutAccounts = ReturnType<typeof usePayoutAccounts>;

const isUsable = ({ type, vendorStatus }: PayoutAccountRecord) =>
  type === RedeemPaymentMethodType.BANK_ACCOUNT && vendorStatus === VendorStatus.ACTIVE;

/** A choice holds as long as its account is offered; then the first one takes its place. */
const choose = (offered: PayoutAccountRecord[], id?: string) => ({
  offered,
  chosen: offered.find((account) => account.id === id) ?? offered[0],
});

/** The bank accounts that money can be paid out to, and the one that it will go to. */
export function usePayoutAccounts() {
  const [{ offered, chosen }, setAccounts] = useState(() => choose([]));
  const [isDeleting, setIsDeleting] = useState(false);
  // Apart from the list, which may have been read before the server had deleted them.
  const deleted = useRef(new Set<string>()).current;
  /** The newest list as the server has it; none after a failure. */
  const listed = useRef<PayoutAccountRecord[]>(undefined);
  const isOpen = useIsOpen();
  const tell = (text: string) => {
    if (isOpen.current) Toast.show(text, Toast.SHORT);
  };

  const { loading, error, reload } = useFetchData(CashoutService.redeemPaymentMethods, {
    onSuccessCall({ data = [] }) {
      const usable = data.filter((account) => isUsable(account) && !deleted.has(account.id));
      listed.current = data;
      setAccounts((old) => choose(usable, old.chosen?.id));
    },
    onFailureCall() {
      listed.current = undefined;
      tell('Error while fetching payment methods.');
    },
  });

  function drop(id: string) {
    deleted.add(id);
    setAccounts((old) =>
      choose(
        old.offered.filter((account) => account.id !== id),
        old.chosen?.id,
      ),
    );
    tell('Bank removed successfully');
  }

  const deleteAccount = useOneAtATime(async (id: string) => {
    setIsDeleting(true);
    const outcome = await sendDeletion(id);
    if (outcome === 'done') {
      drop(id);
      reload();
    } else {
      // It may be gone all the same, perhaps since an earlier press whose answer got lost.
      await reload();
      const isListed = listed.current?.some((account) => account.id === id);
      if (isListed === false) drop(id);
      else if (isListed || outcome === 'refused') tell('Something went wrong');
    }
    setIsDeleting(false);
  });

  const loadAgain = useOneAtATime(reload);
  const load: AccountsLoad = loading ? 'running' : error ? 'failed' : 'done';
  return {
    offered,
    chosen,
    choose: (id: string) => setAccounts((old) => choose(old.offered, id)),
    load,
    loadAgain,
    deleteAccount,
    isDeleting,
  };
}
