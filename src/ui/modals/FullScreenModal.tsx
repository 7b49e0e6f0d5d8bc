/*
 * Lays a sliding modal over everything, with a row for the close icon and title above whatever
 * children it is given. It holds no visibility of its own: the icon and the system's close request
 * both call `closeModal`, and the modal stays until the owner passes `visible` as false.
 */
import type { ReactNode } from 'react';
import { Modal, Text, View } from 'react-native';
import { translate } from '../../app/texts';
import { ImageUrls } from '../ImageUrls';
import { SafeAreaViewWrapper } from '../SafeAreaViewWrapper';
import { SafeAreaEdges } from '../safeAreaEdges';
import { ThemedIcon } from '../themed/ThemedIcon';
import { useTailwind } from '../themed/useTailwind';
import { ModalTapShield, useTapShield } from './ModalTapShield';

interface FullScreenModalProps {
  visible: boolean;
  /**
   * Has to lead to `visible` becoming false, or neither way of closing has an effect.
   */
  closeModal: () => void;
  /**
   * An empty text counts as no title, so no `Text` is drawn for it.
   */
  title?: string;
  /**
   * Changes the picture only: a press still closes, and the icon is still read out as "close".
   */
  iconUrl?: string;
  children?: ReactNode;
}

/** Covers the whole phone until it is closed. */
export function FullScreenModal({
  visible,
  closeModal,
  title,
  iconUrl = ImageUrls.CLOSE,
  children,
}: FullScreenModalProps) {
  const tw = useTailwind();
  useTapShield(visible);
  const fill = tw.style('flex-1 bg-background');
  return (
    <Modal
      visible={visible}
      animationType="slide"
      supportedOrientations={['portrait', 'landscape']}
      onRequestClose={closeModal}
    >
      {/* The screen behind keeps clear of the notch by itself; here nobody has yet. */}
      <SafeAreaEdges value={undefined}>
        <SafeAreaViewWrapper style={fill}>
          <View style={fill}>
            <View style={tw.style('flex-row items-center px-4 py-3')}>
              <ThemedIcon
                iconUrl={iconUrl}
                tintColor={tw.color('iconTintColor')}
                onPress={closeModal}
                hitSlop={12}
                accessibilityLabel={translate('close')}
              />
              {!!title && <Text style={tw.style('body1 ml-3 shrink')}>{title}</Text>}
            </View>
            {children}
          </View>
        </SafeAreaViewWrapper>
      </SafeAreaEdges>
      <ModalTapShield />
    </Modal>
  );
}
