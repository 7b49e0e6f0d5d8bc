/*
 * Chooses the sheet to draw by sheet.kind and hands it the part of the spot that it shows. Whether
 * a sheet is open is the caller's state, which onClose lets the sheet change.
 */
import { EngagementSheet } from '../sheets/EngagementSheet';
import { SpotGoals } from '../sheets/SpotGoals';
import { SpotInsightsBottomSheet } from '../sheets/SpotInsightsBottomSheet';
import type { SpotInsightsRecord } from '../types';
import { AudienceTypeSheet } from './AudienceTypeSheet';
import type { OpenSheet } from './useSheet';

interface SheetProps {
  sheet: OpenSheet;
  spot: SpotInsightsRecord;
  activeSpotId: string;
  handleSpotSelection: (spotId: string) => void;
  onClose: () => void;
}

export function Sheet({ sheet, spot, activeSpotId, handleSpotSelection, onClose }: SheetProps) {
  // There is no default, so a new kind needs its own case here to be drawn.
  switch (sheet.kind) {
    case 'spots':
      return <SpotInsightsBottomSheet {...{ activeSpotId, handleSpotSelection, onClose }} />;
    case 'audience':
      return <AudienceTypeSheet audienceType={spot.audienceType} onClose={onClose} />;
    case 'goal':
      return <SpotGoals data={spot.goalsInsights?.bottomSheet} onClose={onClose} />;
    case 'users':
      // Without a metric nothing is drawn, and onClose is not called.
      return sheet.metric ? (
        <EngagementSheet metric={sheet.metric} spotId={activeSpotId} onClose={onClose} />
      ) : null;
  }
}
