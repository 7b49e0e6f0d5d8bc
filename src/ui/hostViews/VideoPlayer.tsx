import { type Ref, useEffect, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import { AppState, type AppStateStatus, BackHandler, Pressable, View } from 'react-native';
import { isAndroid } from '../../app/constants';
import { useLatest } from '../../app/hooks/useLatest';
import { Icon } from '../Icon';
import { ImageUrls } from '../ImageUrls';
import { type StyleInput, tw } from '../tw';
import {
  HostVideo,
  type HostVideoView,
  isVideoPlayerAvailable,
  sendToVideo,
  type VideoCommand,
  VideoStateProps,
} from './hostVideo';

export { isVideoPlayerAvailable, VideoStateProps } from './hostVideo';

export interface VideoPlayerProps {
  ref?: Ref<Record<VideoCommand, () => void>>;
  url: string;
  style?: StyleInput;
  resizeMode?: string;
  /** The host's own playback controls. */
  controls?: boolean;
  repeatVideo?: boolean;
  autoPlay?: boolean;
  /** Leaves the taps to the host's view. On iOS the player takes them all the same. */
  disablePlayPause?: boolean;
  resumeOnAppStateActive?: boolean;
  videoStateChange?: (state: VideoStateProps) => void;
}

/** A video that pauses on a tap, on hardware back, and while the user is in another app. */
export function VideoPlayer(props: VideoPlayerProps) {
  return isVideoPlayerAvailable ? <Player {...props} /> : null;
}

function Player({
  ref,
  url,
  style = 'flex-1',
  resizeMode = 'cover',
  controls = false,
  repeatVideo = false,
  autoPlay = true,
  disablePlayPause = false,
  resumeOnAppStateActive = false,
  videoStateChange,
}: VideoPlayerProps) {
  const view = useRef<HostVideoView>(null);
  const [isPaused, setIsPaused] = useState(false);
  const lastState = useRef(autoPlay ? VideoStateProps.playing : VideoStateProps.paused);

  function setPaused(paused: boolean) {
    sendToVideo(view.current, paused ? 'pause' : 'play');
    setIsPaused(paused);
  }

  function toggle() {
    const playAgain = !isAndroid && lastState.current === VideoStateProps.complete;
    setPaused(!isPaused && !playAgain);
  }

  function pauseOnBack(): boolean {
    const { paused, complete } = VideoStateProps;
    // With nothing to pause, the press is for whoever leads the user out of here.
    if (isPaused || [paused, complete].includes(lastState.current)) return false;
    setPaused(true);
    return true;
  }

  function followApp(state: AppStateStatus) {
    if (state !== 'active') setPaused(true);
    else if (resumeOnAppStateActive) setPaused(false);
  }

  const listeners = useLatest({ pauseOnBack, followApp });
  // Subscribed once: the newest back listener is asked first, and a later one may belong to
  // something that has opened over the video.
  useEffect(() => {
    const subscriptions = [
      AppState.addEventListener('change', (state) => listeners.current.followApp(state)),
      BackHandler.addEventListener('hardwareBackPress', () => listeners.current.pauseOnBack()),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, []);

  // A layout effect ends while the host's view is still there to hear it.
  useLayoutEffect(() => () => sendToVideo(view.current, 'stop'), []);

  useImperativeHandle(ref, () => ({
    play: () => setPaused(false),
    pause: () => setPaused(true),
    stop: () => sendToVideo(view.current, 'stop'),
  }));

  return (
    <View style={tw.style('flex-1')}>
      <HostVideo
        ref={view}
        url={url}
        style={tw.style(style)}
        resizeMode={resizeMode}
        controls={controls}
        repeatVideo={repeatVideo}
        autoPlay={autoPlay}
        onStateChange={({ nativeEvent: { state } }) => {
          lastState.current = state;
          videoStateChange?.(state);
        }}
      />
      {!(isAndroid && disablePlayPause) && (
        <Pressable
          testID="video-touch-layer"
          style={tw.style('absolute inset-0 center-v')}
          onPress={toggle}
        >
          {isAndroid && isPaused && <Icon iconUrl={ImageUrls.PLAY} iconSize="12" />}
        </Pressable>
      )}
    </View>
  );
}
