import { CustomEmptyScreen } from '../../ui/CustomEmptyScreen';
import { ErrorScreen } from '../../ui/ErrorScreen';
import { LoadingScreen } from '../../ui/LoadingScreen';

interface NoOfferProps {
  loading: boolean;
  error: unknown;
  reload: () => void;
}

/** What a sheet shows until it has its offer, and when there is none for this user. */
export function NoOffer({ loading, error, reload }: NoOfferProps) {
  if (loading) return <LoadingScreen />;
  return error ? <ErrorScreen onRefresh={reload} /> : <CustomEmptyScreen />;
}
