import { ErrorScreen } from '../../ui/ErrorScreen';
import { Header } from '../../ui/Header';
import { LoadingScreen } from '../../ui/LoadingScreen';

interface NoPacksYetProps {
  /** Why the last load has failed. */
  error: unknown;
  reload: () => void;
  /** The back button belongs to what lies over the page. */
  isCovered?: boolean;
}

/** Stands in for the packs while they load, and when they could not be loaded. */
export const NoPacksYet = ({ error, reload, isCovered = false }: NoPacksYetProps) => (
  <>
    <Header registerBackHandler={!isCovered} />
    {error ? <ErrorScreen onRefresh={() => reload()} /> : <LoadingScreen />}
  </>
);
