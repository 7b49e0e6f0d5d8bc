import { useEffect, useState } from 'react';
import { isAndroid } from '../../app/constants';
import { LIVE_EXPERIMENTS } from '../../app/experiments/liveExperiments';
import { useVariant } from '../../app/experiments/useVariant';
import { useIsOpen } from '../../app/hooks/useIsOpen';
import { useBackHandler } from '../../app/router/useBackHandler';
import { JSON_STORE_KEYS } from '../../ui/documents/documentKeys';
import { useJsonStore } from '../../ui/documents/useJsonStore';
import { openWebsitePayment } from './openWebsitePayment';

/**
 * Some users pay on our website: on Android whatever they pay for, on an iPhone in place of the App
 * Store. That is decided as the sheet opens; a variant that comes later must not end a payment.
 */
export function useWebsitePayment(areMethodsKnown: boolean) {
  const { name, variants } = isAndroid
    ? LIVE_EXPERIMENTS.ZUBI_LIVE_ANDROID_UNVERIFIED_REDIRECTION
    : LIVE_EXPERIMENTS.ZUBI_LIVE_IOS_UNVERIFIED_REDIRECTION;
  const variant = useVariant({ expName: name });
  const [isMeant] = useState(variant === variants.VARIANT2);
  const { data, loading } = useJsonStore<{ websiteRedirectionUrl?: string }>(
    JSON_STORE_KEYS.ZUBI_WEBSITE_REDIRECTION,
  );
  // Without an address they pay like everybody else.
  const address = (isMeant && data?.websiteRedirectionUrl) || undefined;

  const isOpen = useIsOpen();
  const { closeOrBack } = useBackHandler({ registerBackHandler: false });
  const leavesFor = isAndroid ? address : undefined;
  useEffect(() => {
    if (!leavesFor || !areMethodsKnown) return;
    openWebsitePayment(leavesFor);
    closeOrBack();
  }, [leavesFor, areMethodsKnown, closeOrBack]);

  return {
    /** Nothing may start yet. */
    isLoading: (isMeant && loading) || Boolean(leavesFor),
    /** Takes the place of a purchase in the App Store. */
    payInstead: address
      ? async () => {
          await openWebsitePayment(address, () => isOpen.current);
          if (isOpen.current) closeOrBack();
        }
      : undefined,
  };
}
