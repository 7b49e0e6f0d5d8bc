/*
 * Offers camera and gallery for a new cover, under a large view of the present one. Both buttons
 * run through `choose`, which hands a picked path to the form and then closes the sheet, while a
 * failure leaves it open for another try. Whether it is open and which picture it shows is decided
 * by the parent.
 */
import { Text, View } from 'react-native';
import { ErrorHandler } from '../../app/errors/ErrorHandler';
import { useOneAtATime } from '../../app/hooks/useOneAtATime';
import { Camera, isCancelled } from '../../app/host/Camera';
import { translate } from '../../app/texts';
import { Button } from '../../ui/Button';
import { ImageUrls } from '../../ui/ImageUrls';
import { FullScreenModal } from '../../ui/modals/FullScreenModal';
import { tw } from '../../ui/tw';
import { CoverPicture } from './CoverPicture';

interface ImageSelectionModalProps {
  isChangeCoverModalOpen: boolean;
  setChangeCoverModalOpen: (isOpen: boolean) => void;
  /**
   * The cover so far; a new one appears here once the parent passes it back.
   */
  value: string;
  onChangeText: (text: string) => void;
}

/** Covers are upright. */
const CROP = { cropImage: true, cropAspectRatioX: 3, cropAspectRatioY: 4 };

/**
 * Also sets the type that `choose` accepts, so any further source has to resolve to the same kind
 * of result.
 */
const takePhoto = () =>
  Camera.openCameraWithCrop({
    referrer: 'REACT NATIVE CHANGE COVER PICTURE',
    isSnapCameraAllowed: false,
    isFrontCamera: true,
    ...CROP,
  });
/**
 * Cropped to the same 3:4 as a photo, which lets `CoverPicture` stretch either one to its frame
 * without distorting it.
 */
const pickFile = () => Camera.openFileChooser({ type: 'image/*', ...CROP });

export function ImageSelectionModal({
  isChangeCoverModalOpen,
  setChangeCoverModalOpen,
  value,
  onChangeText,
}: ImageSelectionModalProps) {
  const close = () => setChangeCoverModalOpen(false);

  // One guard for both buttons, so that camera and gallery share it instead of each having its
  // own.
  const choose = useOneAtATime(async (ask: typeof takePhoto) => {
    try {
      const path = await ask();
      if (path) onChangeText(path);
      // Reached without a path as well: coming back with no picture keeps the old cover and closes
      // the sheet.
      close();
    } catch (error) {
      // Told apart by the function itself: backing out of the camera is silent, while any
      // rejection from the gallery goes on to the report.
      if (ask === takePhoto && isCancelled(error)) return;
      ErrorHandler.reportStringError('Error in adding cover picture', error);
    }
  });

  const button = (text: string, testId: string, ask: typeof takePhoto) => (
    <Button
      text={text}
      testId={testId}
      textSize="body2Bold"
      bgColour="surface"
      textColor="primary"
      containerStyle="flex-1 py-3 rounded-lg"
      onClick={() => choose(ask)}
    />
  );
  return (
    <FullScreenModal
      visible={isChangeCoverModalOpen}
      closeModal={close}
      iconUrl={ImageUrls.ARROW_BACK}
    >
      <View style={tw.style('flex-1 p-4 gap-4')}>
        <Text style={tw.style('title text-center')}>{translate('uploadCoverImage')}</Text>
        <CoverPicture value={value} />
        <View style={tw.style('flex-row gap-3')}>
          {button('Camera', 'handle-camera', takePhoto)}
          {button('Gallery', 'handle-gallery', pickFile)}
        </View>
      </View>
    </FullScreenModal>
  );
}
