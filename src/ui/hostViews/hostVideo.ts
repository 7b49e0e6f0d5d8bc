import {
  findNodeHandle,
  type HostComponent,
  type NativeSyntheticEvent,
  requireNativeComponent,
  UIManager,
  type ViewStyle,
} from 'react-native';
import { isAndroid } from '../../app/constants';

const NAME = 'VideoPlayer';

/** Not every host can play videos: ask before offering one. */
export const isVideoPlayerAvailable = UIManager.hasViewManagerConfig(NAME);

export enum VideoStateProps {
  paused = 0,
  playing = 1,
  buffering = 2,
  complete = 3,
}

interface HostVideoProps {
  url: string;
  style: ViewStyle;
  resizeMode: string;
  controls: boolean;
  repeatVideo: boolean;
  autoPlay: boolean;
  onStateChange: (event: NativeSyntheticEvent<{ state: VideoStateProps }>) => void;
}

/** The view in which the host plays a video. */
export const HostVideo = requireNativeComponent<HostVideoProps>(NAME);
export type HostVideoView = React.ComponentRef<HostComponent<HostVideoProps>>;

export type VideoCommand = 'play' | 'pause' | 'stop';

export function sendToVideo(view: HostVideoView | null, command: VideoCommand) {
  const handle = findNodeHandle(view);
  if (handle === null) return;
  // An iPhone knows the commands of a view by number.
  const id = isAndroid ? command : UIManager.getViewManagerConfig(NAME).Commands[command];
  if (id !== undefined) UIManager.dispatchViewManagerCommand(handle, id, []);
}
