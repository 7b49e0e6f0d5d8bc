import { useContext } from 'react';
import { PaymentScreen } from '../../checkout/screen/PaymentScreen';
import { belowStatusBar } from '../../ui/belowStatusBar';
import { opensWithPlans } from '../subscription';
import { type PremiumPage, PremiumPageContext } from '../usePremiumPage';

/** The payment over the premium screen. */
export function PaymentLayer() {
  const page = useContext(PremiumPageContext);
  return (
    <PaymentScreen webviewContainerStyles={page && isBehindStatusBar(page) && belowStatusBar} />
  );
}

/** Only the pages of the plans reach up there. */
const isBehindStatusBar = ({ extendPlan, view }: PremiumPage) =>
  extendPlan.extend || opensWithPlans(view);
