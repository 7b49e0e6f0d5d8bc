import {
  type NativeSyntheticEvent,
  requireNativeComponent,
  UIManager,
  type ViewStyle,
} from 'react-native';
import { type StyleInput, tw } from '../tw';

const NAME = 'ShareView';

/** Where the host has no share view, the system's share sheet serves. */
export const isShareViewAvailable = UIManager.hasViewManagerConfig(NAME);

interface HostShareProps {
  shareUrl: string;
  style: ViewStyle;
  onLiveStreamShared: (event: NativeSyntheticEvent<{ shareMedium: string }>) => void;
}

const HostShare = requireNativeComponent<HostShareProps>(NAME);

interface ShareViewProps {
  /** A text with a link. */
  message: string;
  style?: StyleInput;
  onShare?: (medium: string) => void;
}

/** The host's strip of places to share a message to. */
export function ShareView({ message, style, onShare }: ShareViewProps) {
  if (!isShareViewAvailable) return null;
  return (
    <HostShare
      shareUrl={message}
      style={tw.style('bg-black', style)}
      onLiveStreamShared={({ nativeEvent }) => onShare?.(nativeEvent.shareMedium)}
    />
  );
}
