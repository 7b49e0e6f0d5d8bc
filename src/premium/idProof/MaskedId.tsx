import { ScrollView, Text, View } from 'react-native';
import { useBackCloses } from '../../app/router/useBackCloses';
import { Button } from '../../ui/Button';
import { ImageUrls } from '../../ui/ImageUrls';
import { ModalPanel } from '../../ui/modals/ModalPanel';
import { ModalWrapper } from '../../ui/modals/ModalWrapper';
import { StyledImage } from '../../ui/StyledImage';
import { tw } from '../../ui/tw';
import { EVENTS_NAME } from '../events';
import { MASK_ID_DESC } from './texts';
import { trackIdClick } from './trackIdClick';

interface MaskedIdProps {
  visible: boolean;
  hideModal: () => void;
}

/** Shows what of a document may be covered. */
export function MaskedId({ visible, hideModal }: MaskedIdProps) {
  function close() {
    trackIdClick(EVENTS_NAME.MASK_ID_CLOSE);
    hideModal();
  }
  useBackCloses(visible, close);

  return (
    <ModalWrapper useView visible={visible} closeModal={close}>
      <ModalPanel style="p-4 gap-4">
        <ScrollView
          alwaysBounceVertical={false}
          style={tw.style('grow-0')}
          contentContainerStyle={tw.style('gap-3')}
        >
          <Text style={tw.style('title text-white')}>Masked Id</Text>
          <View style={tw.style('gap-1')}>
            {MASK_ID_DESC.map((line) => (
              <Text key={line} style={tw.style('subHead text-fadeBlack')}>
                {`• ${line}`}
              </Text>
            ))}
          </View>
          <Text style={tw.style('body2Bold text-white')}>Sample:</Text>
          <StyledImage url={ImageUrls.MASK_ID} resizeMode="contain" style="w-full h-44" />
        </ScrollView>
        <Button
          text="CONTINUE"
          textSize="body1"
          bgColour="darkBlue"
          textColor="white"
          onClick={close}
          containerStyle="h-12 rounded-lg"
        />
      </ModalPanel>
    </ModalWrapper>
  );
}
