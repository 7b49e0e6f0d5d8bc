/*
 * Stands in for the native views that a host app registers, a video player and a share sheet, and
 * for the toolkit's ways to find and command them. `requireNativeComponent` and the view config
 * look a name up in the same table. A command reaches a player through its ref: `findNodeHandle`
 * hands the ref's object back unchanged, and the dispatcher calls the method named by the command
 * on it.
 */
import {
  type ComponentType,
  type Ref,
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { Pressable, Text, View, UIManager as WebUIManager } from 'react-native-web';
import { host } from '../host/host';

type HostViewProps = { style?: object; ref?: Ref<object> };

const VIDEO_SECONDS = 8;
const VideoState = { paused: 0, playing: 1, complete: 3 };

interface VideoProps extends HostViewProps {
  url?: string;
  autoPlay?: boolean;
  repeatVideo?: boolean;
  onStateChange?: (event: { nativeEvent: { state: number } }) => void;
}

/** A film of moving colours, eight seconds long, whatever the address. */
function VideoPlayer({ style, ref, autoPlay, repeatVideo, onStateChange }: VideoProps) {
  // A missing `autoPlay` counts as true; only an explicit false starts the film paused.
  const [isPlaying, setIsPlaying] = useState(autoPlay !== false);
  const [run, setRun] = useState(0);
  const report = useRef(onStateChange);
  report.current = onStateChange;

  const tell = (state: number) => {
    // The count is the key of the film's element, so at the end a fresh one replaces it, paused at
    // the start. Without that a later `play` would find an animation that is already over.
    if (state === VideoState.complete) setRun((count) => count + 1);
    setIsPlaying(state === VideoState.playing);
    report.current?.({ nativeEvent: { state } });
  };
  useImperativeHandle(ref, () => ({
    play: () => tell(VideoState.playing),
    pause: () => tell(VideoState.paused),
    stop: () => {},
  }));
  // With autoplay no command has gone through `tell`, so the first playing state is reported from
  // here.
  useEffect(() => {
    if (isPlaying) report.current?.({ nativeEvent: { state: VideoState.playing } });
  }, [isPlaying]);

  return (
    <View style={style}>
      <div
        key={run}
        className="film"
        role="img"
        aria-label={isPlaying ? 'Playing video' : 'Paused video'}
        style={{
          animationDuration: `${VIDEO_SECONDS}s`,
          animationPlayState: isPlaying ? 'running' : 'paused',
          animationIterationCount: repeatVideo ? 'infinite' : 1,
        }}
        onAnimationEnd={() => tell(VideoState.complete)}
      />
    </View>
  );
}

interface ShareProps extends HostViewProps {
  shareUrl?: string;
  onLiveStreamShared?: (event: { nativeEvent: { shareMedium: string } }) => void;
}

function ShareView({ style, onLiveStreamShared }: ShareProps) {
  return (
    <View style={[{ flexDirection: 'row', justifyContent: 'space-evenly', padding: 20 }, style]}>
      {['Messages', 'Mail', 'Copy link'].map((shareMedium) => (
        <Pressable
          key={shareMedium}
          role="button"
          onPress={() => onLiveStreamShared?.({ nativeEvent: { shareMedium } })}
        >
          <Text style={{ color: '#fff' }}>{shareMedium}</Text>
        </Pressable>
      ))}
    </View>
  );
}

const views: Record<string, ComponentType<HostViewProps>> = { VideoPlayer, ShareView };

/** An older host has registered none of these views. */
function viewConfig(name: string) {
  // The config is null for an unknown name as well, and `hasViewManagerConfig` rests on that null.
  if (host.older || !host.hasViews || !(name in views)) return null;
  return { Commands: { play: 'play', pause: 'pause', stop: 'stop' } };
}

export const UIManager = {
  ...WebUIManager,
  getViewManagerConfig: viewConfig,
  hasViewManagerConfig: (name: string) => viewConfig(name) !== null,
  // A null view or a command that the view lacks does nothing and throws nothing.
  dispatchViewManagerCommand: (
    view: Record<string, (() => void) | undefined> | null,
    command: string,
  ) => view?.[command]?.(),
};

/** The handle of a view is the view itself here. */
export const findNodeHandle = <View,>(view: View) => view;

/**
 * Doesn't look at the host's age: a known name gives its view even where the config is null, and
 * an unknown one gives a plain `View`.
 */
export function requireNativeComponent(name: string): ComponentType<HostViewProps> {
  return views[name] ?? (View as ComponentType<HostViewProps>);
}
