/*
 * Wraps the browser's modal so that the simulated back button reaches it. While the modal is
 * visible it holds one listener, which calls the handler of the latest render.
 */
import { type ComponentProps, useEffect, useRef } from 'react';
import { Modal as WebModal } from 'react-native-web';
import { BackHandler } from './backHandler';

interface ModalProps extends Omit<ComponentProps<typeof WebModal>, 'onRequestClose'> {
  onRequestClose?: () => void;
}

/** On a phone the hardware back button asks an open modal before anything under it. */
export function Modal({ visible = true, onRequestClose, ...props }: ModalProps) {
  const latest = useRef(onRequestClose);
  latest.current = onRequestClose;

  // Depends on visibility alone: a new handler at each render must not sign the listener up again
  // and change its turn.
  useEffect(() => {
    if (!visible) return;
    const { remove } = BackHandler.addEventListener('hardwareBackPress', () => {
      latest.current?.();
      return true;
    });
    return remove;
  }, [visible]);

  return <WebModal visible={visible} onRequestClose={onRequestClose} {...props} />;
}
