/*
 * Lays out one ranked user of a campaign by filling the two open places of ProfileRow. Under the
 * handle goes the button to follow, at the row's end either the video's thumbnail or the score.
 * Which of them it is hangs on hasVideo, which also moves the score in front of the button and
 * changes the button's look.
 */
import type { ReactNode } from 'react';
import { Text, TouchableOpacity, View } from 'react-native';
import { useLivestreamData } from '../../../app/hooks/useLivestreamData';
import { useOneAtATime } from '../../../app/hooks/useOneAtATime';
import { StyledImage } from '../../../ui/StyledImage';
import { tw } from '../../../ui/tw';
import type { VideoToPlay } from '../../types';
import { ProfileRow, type ProfileRowProps } from './ProfileRow';
import { hasVideo, onOpenVideo } from './rankedVideo';
import { ViewerCTA } from './ViewerCTA';

export interface UserItemProps extends Pick<ProfileRowProps, 'record' | 'index' | 'isCurrentUser'> {
  setVideoData: (video: VideoToPlay) => void;
}

/**
 * underHandle and children are taken out because the row fills them itself; a caller gives the two
 * scores instead.
 */
interface CampaignRowProps
  extends UserItemProps,
    Omit<ProfileRowProps, 'underHandle' | 'children'> {
  /** Of a record with a video, before the button to follow. */
  scoreBesideVideo?: ReactNode;
  /** Of a record without one, at the row's end. */
  score: ReactNode;
}

/** One of those below the podium, or the viewer's own place. */
export function CampaignRow({ setVideoData, scoreBesideVideo, score, ...row }: CampaignRowProps) {
  const { record, referrer, isCurrentUser } = row;
  const { livestreamId } = useLivestreamData();
  // Opening a video also drops a profile that still waits for its timer, so a tap on the handle
  // just before does not cover the player. Two quick taps play it once.
  const play = useOneAtATime(() => onOpenVideo(record, referrer, setVideoData));
  const isVideo = hasVideo(record);

  return (
    <ProfileRow
      {...row}
      underHandle={
        <View style={tw.style('flex-row items-center max-w-full')}>
          {isVideo && scoreBesideVideo}
          {!isCurrentUser && (
            <ViewerCTA
              userId={record.user_id}
              liveStreamId={livestreamId}
              currentScreen={referrer}
              referrer={referrer}
              hasVideo={isVideo}
            />
          )}
        </View>
      }
    >
      {isVideo ? (
        <TouchableOpacity accessibilityRole="button" onPress={play}>
          <StyledImage url={record.thumb} style="w-10 h-8 border border-primary" />
          <View style={tw.style('h-3.5 center-v bg-yellow')}>
            <Text style={tw.style('overlineBold text-black')}>View</Text>
          </View>
        </TouchableOpacity>
      ) : (
        score
      )}
    </ProfileRow>
  );
}
