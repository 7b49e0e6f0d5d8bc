/*
 * Lays out a loaded spot from top to bottom: date, videos, summary and figures, with the server's
 * notices between them. Notices without a text are left out. The open callback is handed to the
 * date bar, the summary and the figures, which use it to ask for their sheets.
 */
import { Text, View } from 'react-native';
import { formatToDateTime } from '../../app/format/dates';
import { tw } from '../../ui/tw';
import type { SpotInsightsRecord } from '../types';
import { DateBar } from './DateBar';
import { Metrics } from './metrics/Metrics';
import { Notice } from './Notice';
import { SpotVideosSection } from './SpotVideosSection';
import { Summary } from './summary/Summary';
import type { OpenSheet } from './useSheet';

interface SpotInsightsInfoProps {
  spot: SpotInsightsRecord;
  /**
   * Needed only by the videos, which name the spot in their event.
   */
  activeSpotId: string;
  open: (sheet: OpenSheet) => void;
}

export function SpotInsightsInfo({ spot, activeSpotId, open }: SpotInsightsInfoProps) {
  // In spite of its name, lastUpdatedDesc is not shown as it comes but formatted as a date and
  // time.
  const { latestSpotMeta, status, header, disclaimer, lastUpdatedDesc, multiDaySpotInfo } = spot;
  return (
    <View style={tw.style('gap-4 pb-6')}>
      <DateBar createdOn={latestSpotMeta?.createdOn} changeSpot={() => open({ kind: 'spots' })} />
      {!!disclaimer && <Notice text={disclaimer} />}
      <SpotVideosSection
        videos={latestSpotMeta?.videos}
        status={status}
        header={header}
        activeSpotId={activeSpotId}
      />
      <Summary spot={spot} open={open} />
      <View style={tw.style('px-4 mt-2')}>
        <Text style={tw.style('title text-white')}>Spot Insights</Text>
        {!!lastUpdatedDesc && (
          <Text style={tw.style('subHead text-disabled')}>
            Last Updated at {formatToDateTime(lastUpdatedDesc, 'hh a, Do MMM YY')}
          </Text>
        )}
      </View>
      {!!multiDaySpotInfo && <Notice text={multiDaySpotInfo} />}
      <Metrics spotInsights={spot.spotInsights} info={spot.info} open={open} />
    </View>
  );
}
