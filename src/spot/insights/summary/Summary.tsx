/*
 * Collects the rows that describe the spot in one card: sponsor, progress, coupon, audience and
 * goal. A row appears only if the server sent its part. The audience and the goal ask for their
 * sheets through open.
 */
import type { SpotInsightsRecord } from '../../types';
import { Card } from '../Card';
import type { OpenSheet } from '../useSheet';
import { AudienceType } from './AudienceType';
import { Coupon } from './Coupon';
import { Goals } from './Goals';
import { MultiDaySpotMeta } from './MultiDaySpotMeta';
import { SponsorMeta } from './SponsorMeta';

interface SummaryProps {
  spot: SpotInsightsRecord;
  open: (sheet: OpenSheet) => void;
}

/** Who and what the spot was for. */
export function Summary({ spot, open }: SummaryProps) {
  // The coupon hangs on couponMeta, not on the amount. A goal without a goalType still opens its
  // sheet, with "" as the metric.
  const { latestSpotMeta, sponsorMeta, multiDaySpotMeta, audienceType, goalsInsights } = spot;
  return (
    <Card>
      {sponsorMeta && <SponsorMeta sponsorMeta={sponsorMeta} />}
      {multiDaySpotMeta && <MultiDaySpotMeta multiDaySpotMeta={multiDaySpotMeta} />}
      {!!latestSpotMeta?.couponMeta && <Coupon {...latestSpotMeta} />}
      {audienceType && (
        <AudienceType audienceType={audienceType} explain={() => open({ kind: 'audience' })} />
      )}
      {goalsInsights && (
        <Goals
          goalsInsights={goalsInsights}
          showGoals={() => open({ kind: 'goal', metric: goalsInsights.goalType ?? '' })}
        />
      )}
    </Card>
  );
}
