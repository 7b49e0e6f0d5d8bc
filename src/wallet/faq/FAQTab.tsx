/*
 * Loads the questions about one currency, through a cache, and shows them, a loading screen or an
 * error with a way to try again.
 */
import { ErrorHandler } from '../../app/errors/ErrorHandler';
import { useCachedFetch } from '../../app/hooks/useCachedFetch';
import { ErrorScreen } from '../../ui/ErrorScreen';
import { LoadingScreen } from '../../ui/LoadingScreen';
import { WalletService } from '../service';
import { FAQS } from './FAQS';

const FIVE_MINUTES = 5 * 60_000;

/** `currency`: its code. */
export function FAQTab({ currency }: { currency: string }) {
  // The currency is part of the cache's key, so that tabs don't share answers.
  const { data, error, reload } = useCachedFetch(
    `wallet-faq-${currency}`,
    () => loadQuestions(currency),
    { maxAge: FIVE_MINUTES },
  );
  if (error) return <ErrorScreen onRefresh={reload} />;
  const questions = data?.data?.faqs;
  return questions ? <FAQS data={questions} /> : <LoadingScreen />;
}

async function loadQuestions(currency: string) {
  try {
    return await WalletService.getFAQsData(currency);
  } catch (error) {
    // Reported and thrown on: swallowed, the failure would look like an endless loading.
    ErrorHandler.reportStringError(`Error fetching the questions about ${currency}`, error);
    throw error;
  }
}
