/*
 * Puts a question between the user and the way out: going on hides the modal, leaving tracks the
 * press and then closes the screen or goes back. The parent holds visible and changes it through
 * hideModal. Nothing about the proof is read or changed here.
 */
import { Text, View } from 'react-native';
import { useOneAtATime } from '../../app/hooks/useOneAtATime';
import { useBackHandler } from '../../app/router/useBackHandler';
import { Button } from '../../ui/Button';
import { Icon } from '../../ui/Icon';
import { ImageUrls } from '../../ui/ImageUrls';
import { ModalPanel } from '../../ui/modals/ModalPanel';
import { ModalWrapper } from '../../ui/modals/ModalWrapper';
import { tw } from '../../ui/tw';
import { EVENTS_NAME } from '../events';
import { trackIdClick } from './trackIdClick';

interface IdCollectionWarningScreenProps {
  visible: boolean;
  /**
   * Runs for PROCEED TO UPLOAD and for a close that ModalWrapper asks for, so it must not leave
   * the screen.
   */
  hideModal: () => void;
}

/** Asks whoever wants to leave without having sent the document. */
export function IdCollectionWarningScreen({ visible, hideModal }: IdCollectionWarningScreenProps) {
  // The back button belongs to the header, which has opened this and keeps it open.
  const { closeOrBack } = useBackHandler({ registerBackHandler: false });
  // Two quick taps on UPLOAD LATER must count as one, or the second would go back once more and
  // track another click. The event goes out before the screen does.
  const leave = useOneAtATime(() => {
    trackIdClick(EVENTS_NAME.UPLOAD_LATER);
    closeOrBack();
  });

  return (
    <ModalWrapper useView visible={visible} closeModal={hideModal}>
      <ModalPanel bgColor="surface" style="p-4 gap-4">
        <Text style={tw.style('title text-white text-center')}>Are you sure?</Text>
        <Text style={tw.style('body2 text-center')}>
          Your Zubi Blue Plan will not be activated until you upload your ID proof documents.
        </Text>
        <View style={tw.style('flex-row items-center gap-3 p-3 rounded-lg border border-error')}>
          <Icon iconUrl={ImageUrls.ALERT_ICON} iconSize="6" />
          <Text style={tw.style('subHead text-white shrink')}>
            Your amount will be refunded after 15 days if you haven’t submitted your ID Proof.
          </Text>
        </View>
        <View style={tw.style('gap-2')}>
          <Button
            text="PROCEED TO UPLOAD"
            textSize="body1"
            bgColour="darkBlue"
            textColor="white"
            onClick={hideModal}
            containerStyle="h-12 rounded-lg"
          />
          <Button
            text="UPLOAD LATER"
            textSize="body1"
            bgColour="black"
            textColor="white"
            onClick={leave}
            containerStyle="h-12 rounded-lg"
          />
        </View>
      </ModalPanel>
    </ModalWrapper>
  );
}
