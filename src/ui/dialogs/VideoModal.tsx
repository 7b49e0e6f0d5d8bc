/*
 * Shows a video player and a close icon in a modal as high as the window. The modal counts as
 * visible for as long as it is mounted, so it can't close itself: the icon and the modal wrapper
 * are both given `closeVideo`, and the owner must then stop rendering it.
 */
import { useWindowDimensions, View } from 'react-native';
import { translate } from '../../app/texts';
import { VideoPlayer, type VideoStateProps } from '../hostViews/VideoPlayer';
import { Icon } from '../Icon';
import { ImageUrls } from '../ImageUrls';
import { ModalWrapper } from '../modals/ModalWrapper';
import { SafeAreaViewWrapper } from '../SafeAreaViewWrapper';
import { tw } from '../tw';

interface VideoModalProps {
  data: { videoUrl: string };
  /** The owner then takes the modal away. */
  closeVideo: () => void;
  videoStateChange?: (state: VideoStateProps) => void;
  repeatVideo?: boolean;
}

/** Plays one video over the whole screen. */
export function VideoModal({
  data,
  closeVideo,
  videoStateChange,
  repeatVideo = true,
}: VideoModalProps) {
  // The hook draws again when the window changes its size, so the black area follows a rotation.
  const { height } = useWindowDimensions();
  // The icon comes after the player in order to lie on top of it. Its touch area reaches 12 points
  // beyond it on each side.
  return (
    <ModalWrapper visible closeModal={closeVideo}>
      <View style={tw.style('shrink bg-black', { height })}>
        <SafeAreaViewWrapper>
          <View style={tw.style('flex-1')}>
            <VideoPlayer
              url={data.videoUrl}
              resizeMode="contain"
              repeatVideo={repeatVideo}
              videoStateChange={videoStateChange}
            />
            <Icon
              iconUrl={ImageUrls.CLOSE}
              onPress={closeVideo}
              accessibilityLabel={translate('close')}
              hitSlop={{ top: 12, right: 12, bottom: 12, left: 12 }}
              wrapperStyle={tw.style('absolute left-4 top-4')}
            />
          </View>
        </SafeAreaViewWrapper>
      </View>
    </ModalWrapper>
  );
}
