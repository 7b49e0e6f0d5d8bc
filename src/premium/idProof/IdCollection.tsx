import { JSON_STORE_KEYS } from '../../ui/documents/documentKeys';
import { useJsonStore } from '../../ui/documents/useJsonStore';
import { ErrorScreen } from '../../ui/ErrorScreen';
import { LoadingScreen } from '../../ui/LoadingScreen';
import { IdForm } from './IdForm';
import type { IdCollectionDocument } from './idCollectionDocument';
import type { IdCollectionProps } from './useIdCollection';

/** Takes the photo of a document, without which a paid plan doesn't begin. */
export function IdCollection(props: IdCollectionProps) {
  const { data, loading, reload } = useJsonStore<IdCollectionDocument>(
    JSON_STORE_KEYS.PREMIUM_ID_COLLECTION,
  );
  if (loading) return <LoadingScreen />;
  if (!data) return <ErrorScreen onRefresh={reload} />;
  // One subscription's document is not for the next.
  return <IdForm key={props.subscriptionId} {...props} page={data} />;
}
