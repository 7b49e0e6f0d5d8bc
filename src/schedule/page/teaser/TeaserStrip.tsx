/*
 * Turns the line chosen by the teaser rules into what is drawn over the cover's lower edge: a
 * notice, the teaser's card, or the button to add one. The card and the button share one handler,
 * which opens the host's teaser screen for this schedule.
 */
import { useOneAtATime } from '../../../app/hooks/useOneAtATime';
import { openTeaser } from '../../shared/openTeaser';
import type { TeaserLine } from '../../teaserLine';
import type { ScheduleRecord } from '../../types';
import { AddTeaserComponent } from './AddTeaserComponent';
import { EventUnderReview } from './EventUnderReview';
import { TeaserVideo } from './TeaserVideo';

interface TeaserStripProps {
  schedule: ScheduleRecord;
  about: TeaserLine | null;
  /** The teaser plays over the cover. */
  isPlaying: boolean;
}

/** What lies over the lower edge of the cover. */
export function TeaserStrip({ schedule, about, isPlaying }: TeaserStripProps) {
  // Guarded so that a quick second press does not open the teaser twice.
  const openNativeTeaserVideo = useOneAtATime(() => openTeaser(schedule, 'Schedule landing page'));

  switch (about) {
    case 'in review':
      return <EventUnderReview text="Event under review" />;
    // Both show the same card; a teaser in review just gets its label.
    case 'watch':
    case 'teaser in review':
      return (
        <TeaserVideo
          teaser={schedule.teaser ?? {}}
          underReview={about === 'teaser in review'}
          showComponent={!isPlaying}
          openNativeTeaserVideo={openNativeTeaserVideo}
        />
      );
    case 'uploading':
      return (
        <EventUnderReview
          text="Your video is getting uploaded.."
          bgColor="bg-white"
          textColor="text-black"
        />
      );
    case 'add':
      return <AddTeaserComponent openNativeTeaserVideo={openNativeTeaserVideo} />;
    // Reached with null, when there is nothing to say about a teaser.
    default:
      return null;
  }
}
