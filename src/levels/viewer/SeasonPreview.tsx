import { useAtomValue } from 'jotai';
import { View } from 'react-native';
import { selectedRewardAtom } from '../../items/values';
import { isVideoPlayerAvailable, VideoPlayer } from '../../ui/hostViews/VideoPlayer';
import { tw } from '../../ui/tw';
import type { LevelsLandingData } from '../types';
import { useIsGreeted } from './LevelGreeting';

/** What the next season looks like. */
export function SeasonPreview({ landing }: { landing: LevelsLandingData }) {
  const url = landing.landingPageConfigs?.nextSeasonAssets?.previewVideoUrl;
  // Both popups hide it, and a reward's may play a video of its own.
  const isGreeted = useIsGreeted(landing);
  const isRewardOpen = useAtomValue(selectedRewardAtom) !== null;
  if (!url || !isVideoPlayerAvailable) return null;
  return (
    <View style={tw.style('mx-4 mt-5 h-52 rounded-2xl overflow-hidden bg-surface')}>
      {!isGreeted && !isRewardOpen && (
        <VideoPlayer url={url} resizeMode="contain" disablePlayPause resumeOnAppStateActive />
      )}
    </View>
  );
}
