import { useState } from 'react';
import { useOneAtATime } from '../../app/hooks/useOneAtATime';
import { Status } from '../../ui/status/Status';
import { payOut } from './payOut';

/** An invoice is paid out once. The status never goes back to "CLOSED", whatever becomes of it. */
export function usePayout(invoiceId: string, coins: number) {
  const [redeemApiStatus, setRedeemApiStatus] = useState(Status.CLOSED);

  const cashOut = useOneAtATime(async () => {
    if (redeemApiStatus !== Status.CLOSED) return;
    setRedeemApiStatus(Status.PENDING);
    setRedeemApiStatus(await payOut(invoiceId, coins));
  });

  return { redeemApiStatus, cashOut };
}
