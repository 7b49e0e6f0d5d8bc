import { Pressable, View } from 'react-native';
import { useBackCloses } from '../../app/router/useBackCloses';
import { translate } from '../../app/texts';
import { LoadingScreen } from '../LoadingScreen';
import { tw } from '../tw';
import { ShareView } from './ShareView';

interface ShareViewModalProps {
  visible: boolean;
  message: string;
  closeModal: () => void;
  onMessageShared?: (medium: string) => void;
  /** Called at every end, after a share too. */
  onDismiss?: () => void;
  /** The message is being written: covers the screen, visible or not. */
  loading?: boolean;
}

export function ShareViewModal({
  visible,
  message,
  closeModal,
  onMessageShared,
  onDismiss,
  loading = false,
}: ShareViewModalProps) {
  function dismiss() {
    onDismiss?.();
    closeModal();
  }

  useBackCloses(visible && !loading, dismiss);

  if (!loading && !visible) return null;
  return (
    // A header that floats over its page lies under this, too.
    <View style={tw.style('absolute inset-0 z-10')}>
      {loading ? (
        <LoadingScreen bgColor="surface/80" />
      ) : (
        <>
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={translate('close')}
            style={tw.style('flex-1 bg-surface/80')}
            onPress={dismiss}
          />
          <ShareView
            message={message}
            style="w-full h-28"
            onShare={(medium) => {
              onMessageShared?.(medium);
              dismiss();
            }}
          />
        </>
      )}
    </View>
  );
}
