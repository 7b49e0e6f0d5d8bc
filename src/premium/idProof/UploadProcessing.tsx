/*
 * Covers the form with a modal while a photo is on its way and after it has failed. The upload
 * step alone decides: none hides it, running shows the processing texts, failed shows the reason
 * and a Retry button. It starts nothing itself; the parent moves the step on.
 */
import { Text } from 'react-native';
import { Button } from '../../ui/Button';
import { ImageUrls } from '../../ui/ImageUrls';
import { ModalPanel } from '../../ui/modals/ModalPanel';
import { ModalWrapper } from '../../ui/modals/ModalWrapper';
import { StyledImage } from '../../ui/StyledImage';
import { tw } from '../../ui/tw';
import { EVENTS_NAME } from '../events';
import type { PhotoUpload } from './idProof';
import { ID_UPLOAD_DESC } from './texts';
import { trackIdClick } from './trackIdClick';

interface UploadProcessingProps {
  upload: PhotoUpload;
  /**
   * In IdForm this sets the step back to none, which hides the modal; the user then presses Upload
   * once more to try again.
   */
  onRetry: () => void;
}

/** Keeps everything else waiting until the photo has arrived, or the user has read why it hasn't. */
export function UploadProcessing({ upload, onRetry }: UploadProcessingProps) {
  // TypeScript narrows upload through this constant, which is what allows upload.reason below. An
  // empty reason counts as none, so the general text replaces it.
  const hasFailed = upload.step === 'failed';

  function retry() {
    trackIdClick(EVENTS_NAME.HANDLE_RETRY);
    onRetry();
  }

  // No closeModal is passed, so nothing here lets the user dismiss a running upload; after a
  // failure Retry is the way on.
  return (
    <ModalWrapper useView visible={upload.step !== 'none'}>
      <ModalPanel style="items-center p-6 gap-4">
        <Text style={tw.style('title text-white text-center')}>
          {hasFailed ? ID_UPLOAD_DESC.FAILED_HEADING : ID_UPLOAD_DESC.PROCESSING_HEADER}
        </Text>
        <StyledImage
          url={hasFailed ? ImageUrls.ZUBI_BLUE_PAYMENT_FAILED : ImageUrls.PAYMENT_PENDING}
          resizeMode="contain"
          style="w-24 h-24"
        />
        <Text style={tw.style('body2 text-fadeBlack text-center')}>
          {hasFailed ? upload.reason || ID_UPLOAD_DESC.FAILED_DESC : ID_UPLOAD_DESC.PROCESSING_DESC}
        </Text>
        {hasFailed && (
          <Button
            text="Retry"
            textSize="body1"
            bgColour="darkBlue"
            textColor="white"
            onClick={retry}
            containerStyle="w-full h-12 rounded-lg"
          />
        )}
      </ModalPanel>
    </ModalWrapper>
  );
}
