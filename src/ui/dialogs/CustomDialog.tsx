import { ScrollView, Text } from 'react-native';
import { ModalPanel } from '../modals/ModalPanel';
import { ModalWrapper } from '../modals/ModalWrapper';
import { StyledImage } from '../StyledImage';
import { type StyleInput, tw } from '../tw';
import { ButtonsView, type DialogButton } from './ButtonsView';

interface CustomDialogProps {
  visible: boolean;
  /** Called with false when the user dismisses the dialog. Its buttons leave it open. */
  setVisible: (visible: boolean) => void;
  title?: string;
  imageUrl?: string;
  description?: string;
  buttons?: readonly DialogButton[];
  containerStyle?: StyleInput;
  textStyle?: StyleInput;
  imageStyle?: StyleInput;
  descStyle?: StyleInput;
  /** Draws inside the current screen instead of in a window of its own. */
  useView?: boolean;
}

export function CustomDialog({
  visible,
  setVisible,
  title,
  imageUrl,
  description,
  buttons,
  containerStyle,
  textStyle,
  imageStyle,
  descStyle,
  useView = true,
}: CustomDialogProps) {
  return (
    <ModalWrapper visible={visible} useView={useView} closeModal={() => setVisible(false)}>
      <ModalPanel style={['px-4 pt-6 pb-4', containerStyle]}>
        {/* Long texts must leave the buttons within reach. */}
        <ScrollView alwaysBounceVertical={false}>
          <Text style={tw.style('title text-white text-center', textStyle)}>{title}</Text>
          {!!imageUrl && (
            <StyledImage url={imageUrl} style={['w-28 h-28 mt-4 self-center', imageStyle]} />
          )}
          <Text style={tw.style('body2light text-center mt-2 mb-6', descStyle)}>{description}</Text>
        </ScrollView>
        <ButtonsView buttons={buttons} />
      </ModalPanel>
    </ModalWrapper>
  );
}
