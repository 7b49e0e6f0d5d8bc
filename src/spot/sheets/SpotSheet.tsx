import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { translate } from '../../app/texts';
import { Icon } from '../../ui/Icon';
import { ImageUrls } from '../../ui/ImageUrls';
import { ModalPanel } from '../../ui/modals/ModalPanel';
import { ModalWrapper } from '../../ui/modals/ModalWrapper';
import { type StyleInput, tw } from '../../ui/tw';

interface SpotSheetProps {
  title?: string;
  onClose: () => void;
  /** Of the closing icon. */
  closeTestID?: string;
  /** Content that comes late needs a height here, or the panel would rise anew with it. */
  style?: StyleInput;
  children: ReactNode;
}

/** Tells more about one of a spot's figures. */
export const SpotSheet = ({ title, onClose, closeTestID, style, children }: SpotSheetProps) => (
  <ModalWrapper visible closeModal={onClose}>
    <Icon
      iconUrl={ImageUrls.SPOT_CLOSE}
      testID={closeTestID}
      accessibilityLabel={translate('close')}
      hitSlop={12}
      wrapperStyle={tw.style('self-end mr-4 mb-3')}
      onPress={onClose}
    />
    <ModalPanel style={style}>
      <View style={tw.style('self-center w-10 h-1 mt-3 rounded-full bg-darkGrayBlue')} />
      <Text style={tw.style('title text-white text-center mx-4 mt-3 mb-2')}>{title}</Text>
      {children}
    </ModalPanel>
  </ModalWrapper>
);
