/*
 * Gives the sheet one guarded way to start a payment, and takes it unasked when a new sheet has a
 * single method. That start waits for the methods, the page's data and the website check. A
 * location seen before gets the list, even of one.
 */
import { useEffect, useState } from 'react';
import { useOneAtATime } from '../../app/hooks/useOneAtATime';
import type { Location } from '../../app/router/history';
import { useLocation } from '../../app/router/Router';
import type { Gateway } from '../../recharge/paymentMethods';
import { PaymentGatewayStatus } from '../enums';
import type { Payment } from '../Payment';
import type { OfferedMethods } from './useOfferedMethods';
import { useWebsitePayment } from './useWebsitePayment';

/** The sheet begins anew when another user logs in, who hasn't asked to pay. */
const opened = new WeakSet<Location>();

/** Begins to pay as the user chooses, or at once where there is no choice. */
export function useInitiatePayment(
  payment: Payment,
  { paymentOptions, isLoading }: OfferedMethods,
  isPageReady: boolean,
) {
  const website = useWebsitePayment(!isLoading);

  const initiatePayment = useOneAtATime((gateway: Gateway) =>
    gateway === 'APPST' && website.payInstead ? website.payInstead() : payment.start(gateway),
  );

  const location = useLocation();
  // Read in the first render, before the effect below adds the location, so it stays true for this
  // mount.
  const [isNew] = useState(!opened.has(location));
  useEffect(() => void opened.add(location), [location]);

  const only = isNew && paymentOptions.length === 1 ? paymentOptions[0] : undefined;
  // On Android website.isLoading stays true while there is an address to leave for, so no payment
  // starts here as well.
  const isDue =
    payment.rechargeStatus === PaymentGatewayStatus.UNINITIATED &&
    isPageReady &&
    !isLoading &&
    !website.isLoading;
  useEffect(() => {
    if (only && isDue) initiatePayment(only);
  }, [only, isDue, initiatePayment]);

  return { initiatePayment, isWebsiteLoading: website.isLoading, startsItself: Boolean(only) };
}
