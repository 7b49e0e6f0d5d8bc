import { askAboutPayments } from '../../checkout/askAboutPayments';
import { useOpenOrderStore } from '../../checkout/openOrders';
import { useVgStore } from '../../gifting/data/store';
import { connectBalances } from '../analytics/EventModule';
import { connectAnswers } from '../api/facade';
import { sampleLatency } from '../api/sampleLatency';
import { useDoubtStore } from '../doubts';
import { ErrorHandler } from '../errors/ErrorHandler';
import { useExperimentStore } from '../experiments/experimentStore';
import { onReturnToApp } from '../host/onReturnToApp';
import { useCacheStore } from '../storage/cacheStore';

/** Runs before anything else, and brings together what can't import each other. */
export function connect() {
  // Started again with each launch record, but one that can't be read is reported, too.
  ErrorHandler.startErrorHandling();

  // Analytics send requests, and requests are measured by analytics.
  connectAnswers(sampleLatency);
  connectBalances(useVgStore.getState);

  // A file runs when it is first used, and a store begins to read the device when its file runs.
  // No screen may ask these before they have.
  useExperimentStore.getState();
  useCacheStore.getState();
  useDoubtStore.getState();
  useOpenOrderStore.getState();

  // Whoever has looked in before paying in a UPI app comes back once more.
  onReturnToApp(askAboutPayments);
}
