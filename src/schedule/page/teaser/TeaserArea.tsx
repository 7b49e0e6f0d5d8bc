/*
 * Shows the cover and, over it, the teaser while that may play, with the strip below. The
 * schedule, the user's configuration and the upload status from the store are gathered into one
 * viewer, from which the teaser rules decide both parts. The strip is told whether the teaser is
 * playing, so that its card can wait.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { screenWidth } from '../../../app/device';
import { getScheduleEventsStatusAvailable } from '../../../app/host/capabilities';
import { useUserStore } from '../../../app/user/userStore';
import { isVideoPlayerAvailable } from '../../../ui/hostViews/VideoPlayer';
import { StyledImage } from '../../../ui/StyledImage';
import { tw } from '../../../ui/tw';
import { useScheduleEventStore } from '../../store';
import type { ScheduleRecord } from '../../types';
import { TeaserLayer } from './TeaserLayer';
import { TeaserStrip } from './TeaserStrip';
import { playsOverCover, teaserStrip } from './teaserRules';

/**
 * A screen 360 points wide gives a cover 468 points high.
 */
const HEIGHT = 1.3 * screenWidth;

interface TeaserAreaProps {
  schedule: ScheduleRecord;
  isCreator: boolean;
}

/** The cover with the teaser, which plays once. */
export function TeaserArea({ schedule, isCreator }: TeaserAreaProps) {
  const { scheduleId, teaser, livestreamInfo } = schedule;
  const access = useUserStore((state) => state.livestreamScheduleConfigData);
  const upload = useScheduleEventStore((state) => state.scheduleTeaserStatuses[scheduleId]);
  // Once the layer has closed this turns false and nothing here sets it back, so the teaser plays
  // again only after a new mount.
  const [mayPlay, setMayPlay] = useState(isVideoPlayerAvailable);

  const viewer = { isCreator, access, upload, hostKnowsTeasers: getScheduleEventsStatusAvailable };
  const isPlaying = mayPlay && playsOverCover(schedule, viewer);

  return (
    <>
      <View style={tw.style('rounded-b-2xl overflow-hidden bg-surface', { height: HEIGHT })}>
        <StyledImage url={livestreamInfo?.coverPic} style="w-full h-full" />
        {isPlaying && (
          <TeaserLayer
            video={teaser?.video ?? ''}
            height={HEIGHT}
            onClosed={() => setMayPlay(false)}
          />
        )}
      </View>
      <TeaserStrip
        schedule={schedule}
        about={teaserStrip(schedule, viewer)}
        isPlaying={isPlaying}
      />
    </>
  );
}
