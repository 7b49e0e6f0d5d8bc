/*
 * Keeps the offered UPI apps that are installed, then the preferred ones among those, and passes
 * the rest of the answer through.
 */
import { vpsrExpConstants } from '../constants';
import type { PaymentMethodData } from '../serviceTypes';

/** Cuts what the server offers down to the UPI apps that can be used here. */
export function filterPaymentOptions(
  offered: PaymentMethodData,
  installed: string[],
): PaymentMethodData {
  const { PREFERRED_PAYMENT_MODE: preferred, vpsrExpVariant } = offered;
  // An entry without a package name is dropped. A missing list stays undefined, and then no
  // favourite is usable either.
  const upiIntentList = offered.upiIntentList?.filter(
    ({ packageName = '' }) => packageName && installed.includes(packageName),
  );
  const favourites = preferred?.UPI_PAYMENTS ?? [];
  const usable = favourites.filter((favourite) =>
    upiIntentList?.some(({ packageName }) => packageName === favourite.packageName),
  );
  // Having had no favourites isn't a loss: the sections stay then, and `UPI_PAYMENTS` becomes
  // null.
  const hasLostAll = favourites.length > 0 && usable.length === 0;
  return {
    ...offered,
    upiIntentList,
    PREFERRED_PAYMENT_MODE: {
      ...preferred,
      UPI_PAYMENTS: favourites.length ? usable : null,
      sectionList: hasLostAll ? [] : preferred?.sectionList,
    },
    vpsrExp: vpsrExpVariant ? vpsrExpConstants[vpsrExpVariant] : undefined,
  };
}
