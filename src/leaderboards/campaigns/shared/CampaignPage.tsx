import { type ReactNode, useState } from 'react';
import { isAndroid } from '../../../app/constants';
import { useBackHandler } from '../../../app/router/useBackHandler';
import { VideoModal } from '../../../ui/dialogs/VideoModal';
import { Header } from '../../../ui/Header';
import { isVideoPlayerAvailable } from '../../../ui/hostViews/hostVideo';
import { LivestreamRNWrapper } from '../../../ui/shells/LivestreamRNWrapper';
import type { VideoToPlay } from '../../types';

const NO_VIDEO: VideoToPlay = { videoUrl: '', posterUrl: '' };

interface CampaignPageProps {
  children: (setVideoData: (video: VideoToPlay) => void) => ReactNode;
}

/** The frame of a campaign: the way out of it, and the video that one of its presses has opened. */
export function CampaignPage({ children }: CampaignPageProps) {
  const [video, setVideoData] = useState(NO_VIDEO);
  // Android shows no arrow, which would look after its back button.
  useBackHandler();

  return (
    <LivestreamRNWrapper>
      {/* Stays while the rest loads, fails or scrolls away: an iPhone has no other way back. */}
      {!isAndroid && <Header />}
      {children(setVideoData)}
      {isVideoPlayerAvailable && video.videoUrl ? (
        <VideoModal data={video} closeVideo={() => setVideoData(NO_VIDEO)} />
      ) : null}
    </LivestreamRNWrapper>
  );
}
