import type { LivestreamScheduleConfig } from '../../../app/user/types';
import { TeaserStatus } from '../../statuses';
import { type TeaserLine, teaserLine } from '../../teaserLine';
import type { ScheduleRecord } from '../../types';

interface Viewer {
  isCreator: boolean;
  /** Whom the host's configuration lets have teasers. Either flag opens them for everybody to see. */
  access: LivestreamScheduleConfig;
}

const maySee = ({ creator, viewer }: LivestreamScheduleConfig) =>
  creator?.schedule_teaser_access || viewer?.schedule_teaser_access;

/** Whether the teaser plays over the cover. Only its creator sees one that isn't public. */
export function playsOverCover(
  { teaser }: Pick<ScheduleRecord, 'teaser'>,
  { isCreator, access }: Viewer,
): boolean {
  if (!teaser?.video || !maySee(access)) return false;
  if (!isCreator) return teaser.status === TeaserStatus.APPROVED;
  return teaser.status !== TeaserStatus.PENDING && teaser.status !== TeaserStatus.HALTED;
}

interface StripViewer extends Viewer {
  /** Older hosts have no screens for them. */
  hostKnowsTeasers: boolean;
  /** How far it is with the upload. */
  upload?: string;
}

/** What the strip under the cover is about. */
export function teaserStrip(
  schedule: Pick<ScheduleRecord, 'scheduleStatus' | 'teaser'>,
  { isCreator, access, hostKnowsTeasers, upload }: StripViewer,
): TeaserLine | null {
  const hasAccess = hostKnowsTeasers && isCreator && access.creator?.schedule_teaser_access;
  const line = teaserLine(schedule, { hasAccess, upload });
  if (line || !hostKnowsTeasers || !maySee(access)) return line;
  return schedule.teaser?.status === TeaserStatus.APPROVED ? 'watch' : null;
}
