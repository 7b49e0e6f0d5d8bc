import { isAndroid } from '../../../app/constants';
import { Launcher, LaunchType } from '../../../app/host/Launcher';
import type { LeaderboardRecord, VideoToPlay } from '../../types';
import { forgetProfile } from './profilePress';

/** Only then does a record show its video. */
export const hasVideo = ({ post_id, thumb }: LeaderboardRecord) => Boolean(post_id && thumb);

/** What a press on a ranked video opens: the player of an Android host, or the page's own. */
export function rankedVideo({
  post_id: postId,
  user_handle,
  video,
  thumb,
}: LeaderboardRecord): { postId: string } | VideoToPlay | null {
  if (!postId) return null;
  if (isAndroid) return user_handle ? { postId } : null;
  return video && thumb ? { videoUrl: video, posterUrl: thumb } : null;
}

/** False when there is nothing to play. */
export function onOpenVideo(
  record: LeaderboardRecord,
  referrer: string,
  setVideoData: (video: VideoToPlay) => void,
): boolean {
  const video = rankedVideo(record);
  if (!video) return false;
  forgetProfile();
  if ('videoUrl' in video) setVideoData(video);
  else {
    const { postId } = video;
    Launcher.launch({ action: 'open_activity', type: LaunchType.videoPlayer, postId, referrer });
  }
  return true;
}
