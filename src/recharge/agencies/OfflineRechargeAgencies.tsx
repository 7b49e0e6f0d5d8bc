/*
 * Loads the agency document from the JSON store and shows the list, an error with a refresh
 * button, or a loading screen, all beneath the same header.
 */
import { View } from 'react-native';
import { JSON_STORE_KEYS } from '../../ui/documents/documentKeys';
import { useJsonStore } from '../../ui/documents/useJsonStore';
import { ErrorScreen } from '../../ui/ErrorScreen';
import { Header } from '../../ui/Header';
import { LoadingScreen } from '../../ui/LoadingScreen';
import { LivestreamRNWrapper } from '../../ui/shells/LivestreamRNWrapper';
import { tw } from '../../ui/tw';
import { type AgencyDocument, AgencyList } from './AgencyList';

/** Where coins can be bought outside the app. */
export function OfflineRechargeAgencies() {
  const { data, error, reload } = useJsonStore<AgencyDocument>(
    JSON_STORE_KEYS.OFFLINE_RECHARGE_AGENCY,
  );
  // Data is asked for before the error, so a document at hand is shown in any case. The header
  // stands outside that choice, which keeps the way back open while loading or after a failure;
  // its title comes with the document.
  return (
    <LivestreamRNWrapper>
      <View style={tw.style('flex-1', data && 'bg-surface')}>
        <Header title={data?.headerText} />
        {data ? (
          <AgencyList {...data} />
        ) : error ? (
          <ErrorScreen onRefresh={reload} />
        ) : (
          <LoadingScreen />
        )}
      </View>
    </LivestreamRNWrapper>
  );
}
