/*
 * Explains with a few lines and a sample image what a masked document looks like, inside a
 * ContinueSheet. The parent holds visible; closing tracks the event and then calls hideModal.
 */
import { Text, View } from 'react-native';
import { ImageUrls } from '../../ui/ImageUrls';
import { StyledImage } from '../../ui/StyledImage';
import { tw } from '../../ui/tw';
import { EVENTS_NAME } from '../events';
import { ContinueSheet } from './ContinueSheet';
import { MASK_ID_DESC } from './texts';
import { trackIdClick } from './trackIdClick';

interface MaskedIdProps {
  visible: boolean;
  hideModal: () => void;
}

/** Shows what of a document may be covered. */
export function MaskedId({ visible, hideModal }: MaskedIdProps) {
  // ContinueSheet uses this for its button and for the modal's own close request, so both ways out
  // are tracked. Passing hideModal straight on would lose the event.
  function close() {
    trackIdClick(EVENTS_NAME.MASK_ID_CLOSE);
    hideModal();
  }

  return (
    <ContinueSheet visible={visible} onClose={close}>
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
    </ContinueSheet>
  );
}
