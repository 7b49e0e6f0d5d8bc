/*
 * Loads one spot and builds the page around it: the header stays, and below it come the loading
 * screen, the error or the figures. The id chosen in the sheet goes into the fetch parameters, and
 * the answer brings back the id that events are told with. The sheet and the bar for buying again
 * are drawn only with a loaded spot.
 */
import { useAtomValue } from 'jotai';
import { useEffect, useMemo, useState } from 'react';
import { ScrollView } from 'react-native';
import { useFetchData } from '../../app/hooks/useFetchData';
import { useBackHandler } from '../../app/router/useBackHandler';
import { baseComponentDataAtom } from '../../app/screenValues';
import { aboveHomeBar } from '../../ui/aboveHomeBar';
import { Header } from '../../ui/Header';
import { LoadingScreen } from '../../ui/LoadingScreen';
import { MemberErrorScreen } from '../../ui/MemberErrorScreen';
import { BlackPage } from '../../ui/shells/BlackPage';
import { tw } from '../../ui/tw';
import { dataOf } from '../dataOf';
import { ZubiSpotService } from '../service';
import { trackSpot } from '../trackSpot';
import { BuyAgainBar } from './BuyAgainBar';
import { Sheet } from './Sheet';
import { SpotInsightsInfo } from './SpotInsightsInfo';
import { useSheet } from './useSheet';

/** What a spot has achieved, and the way to another one. */
export function SpotInsights() {
  // The state keeps the value of the first render, so a later change of the atom does not switch
  // the spot.
  const [openedWith] = useState(useAtomValue(baseComponentDataAtom)?.spotId ?? '');
  // Empty until a spot is chosen. Then the id the screen was opened with counts, and if that is
  // empty too, the service asks without an id.
  const [currentSpotId, setCurrentSpotId] = useState('');
  const fetchParams = useMemo(
    () => ({ spotId: currentSpotId || openedWith }),
    [currentSpotId, openedWith],
  );
  const { data, loading, error, reload } = useFetchData(fetchSpot, { fetchParams });
  // While another spot loads, the data are still the last one's: neither its figures nor the button
  // that pays for its videos may stay.
  const spot = loading ? null : data;

  // Read from data and not from spot, so that it keeps the last id during loading instead of
  // falling back to "" and telling a View without an id.
  const activeSpotId = data?.latestSpotMeta?.spotId ?? '';
  // The arrow passes the result of trackSpot to React as the clean-up, so trackSpot must not
  // return a value other than a function.
  useEffect(() => trackSpot('View', activeSpotId), [activeSpotId]);

  const { sheet, open, close } = useSheet(activeSpotId);
  function handleSpotSelection(spotId: string) {
    setCurrentSpotId(spotId);
    close();
  }

  const { closeOrBack } = useBackHandler({ registerBackHandler: false });
  function leave() {
    closeOrBack();
    trackSpot('back', activeSpotId);
  }

  return (
    <BlackPage underHomeBar={!spot?.ctaText}>
      <ScrollView {...aboveHomeBar} contentContainerStyle={tw.style('grow')}>
        <Header title="Spot Insights" handleBackButton={leave} />
        {loading && <LoadingScreen />}
        {!!error && <MemberErrorScreen loginReason="Log in to see your spots" onRefresh={reload} />}
        {spot && <SpotInsightsInfo spot={spot} activeSpotId={activeSpotId} open={open} />}
      </ScrollView>
      {!!spot?.ctaText && (
        <BuyAgainBar ctaText={spot.ctaText} videos={spot.latestSpotMeta?.videos} />
      )}
      {spot && sheet && (
        <Sheet {...{ sheet, spot, activeSpotId, handleSpotSelection }} onClose={close} />
      )}
    </BlackPage>
  );
}

/**
 * Outside the component, so that it is the same function on every render.
 */
const fetchSpot = (request: { spotId: string }) =>
  dataOf(ZubiSpotService.fetchZubiSpotInsights(request));
