/*
 * Takes a photo of a document, uploads it, has it checked in one variant of an experiment, and
 * sends the finished proof off. Each step writes into the proof that useIdProof keeps, where
 * upload goes from running to none or failed. After the camera and after each server's answer
 * goesOn is asked, so an answer that comes when the user has left doesn't touch the proof.
 */
import { useState } from 'react';
import { codeText } from '../../app/api/refusal';
import { ErrorHandler } from '../../app/errors/ErrorHandler';
import { LIVE_EXPERIMENTS } from '../../app/experiments/liveExperiments';
import { useVariant } from '../../app/experiments/useVariant';
import { useOneAtATime } from '../../app/hooks/useOneAtATime';
import { Camera, isCancelled } from '../../app/host/Camera';
import { Toast } from '../../app/host/Toast';
import { uploadPhoto } from '../../app/host/Upload';
import { EVENTS_NAME, trackZubiPremiumIdEvents } from '../events';
import { documentOf, hasTakenPhoto, isComplete } from './idProof';
import { checkPhoto, submitDocument } from './sendDocument';
import { IdCollectionAction } from './texts';
import { trackIdClick } from './trackIdClick';
import { useIdProof } from './useIdProof';

const CHECK = LIVE_EXPERIMENTS.ZUBI_BLUE_ZOOP_INTEGRATION;

export interface IdCollectionProps {
  subscriptionId: string;
  /** The user has come from a payment on this screen. */
  isPaymentPage: boolean;
  /** The document is on its way to be reviewed. Another can't be sent until this has ended. */
  onSubmission: () => Promise<void>;
}

/** The steps by which users prove who they are. */
export function useIdCollection({
  subscriptionId,
  isPaymentPage,
  onSubmission,
}: IdCollectionProps) {
  const { proof, read, change, goesOn, end } = useIdProof(subscriptionId);
  const [isSubmitting, setIsSubmitting] = useState(false);
  const isChecked = useVariant({ expName: CHECK.name }) === CHECK.variants.VARIANT1;

  const takePhoto = useOneAtATime(async () => {
    trackIdClick(hasTakenPhoto(proof) ? EVENTS_NAME.UPLOAD_AGAIN : EVENTS_NAME.UPLOAD);
    try {
      const path = await Camera.openCamera(EVENTS_NAME.REFERRER, false, false);
      // What is on the web already isn't a photo that was just taken.
      if (!path || path.startsWith('http') || !goesOn()) return;
      // Set only once the camera has given a photo, because the catch below tells by it whether
      // the camera or the upload has failed.
      change({ upload: { step: 'running' } });
      const idUrl = await uploadPhoto(path, EVENTS_NAME.REFERRER);
      if (!goesOn()) return;
      if (isChecked) await check(idUrl);
      else hold(idUrl);
    } catch (error) {
      // Closing the camera is no failure: nothing is reported, and an earlier photo stays as it
      // was.
      if (isCancelled(error)) return;
      // The proof of this render still has the step from before the tap, so it would blame the
      // camera for a failed upload.
      const step = read().upload.step === 'running' ? 'upload' : 'camera';
      ErrorHandler.reportStringError(`Error in uploading document image: ${step}`, codeText(error));
      if (!goesOn()) return;
      trackIdClick(EVENTS_NAME.UPLOAD_FAILED);
      change({ upload: { step: 'failed' } });
    }
  });

  async function check(idUrl: string) {
    const action = IdCollectionAction.UPLOAD;
    // The new idUrl comes after documentOf, or the photo that the proof still holds would be
    // checked in its place. The proof takes the new one only when it has passed.
    const result = await checkPhoto({ ...documentOf(read()), idUrl, subscriptionId, action });
    if (!goesOn()) return;
    if (result.outcome === 'passed') return hold(idUrl, result.adminName);
    change({ upload: { step: 'failed', reason: result.reason } });
    if (result.outcome === 'failed') Toast.show('Please try again later', Toast.SHORT);
  }

  // A photo that wasn't checked has no adminName, so the default clears the one that an earlier
  // photo may have left.
  function hold(idUrl: string, adminName = '') {
    change({ idUrl, adminName, upload: { step: 'none' } });
    Toast.show('Image uploaded successfully.', Toast.SHORT);
  }

  const submit = useOneAtATime(async () => {
    const { accountType, idType, idUrl } = documentOf(proof);
    trackZubiPremiumIdEvents({
      accountType,
      idType,
      subscriptionId,
      uploadStatus: idUrl ? EVENTS_NAME.MEDIA_UPLOADED : EVENTS_NAME.MEDIA_UNAVAILABLE,
      referrer: isPaymentPage ? EVENTS_NAME.PAYMENT_PAGE : EVENTS_NAME.PROFILE_PAGE,
    });
    // A tap with an incomplete proof has been tracked by now, but sends nothing.
    if (!isComplete(proof)) return;

    setIsSubmitting(true);
    const action = isChecked ? IdCollectionAction.SUBMIT : undefined;
    const { isAccepted, reason } = await submitDocument({
      ...documentOf(proof),
      subscriptionId,
      action,
    });
    if (goesOn()) {
      if (isAccepted) {
        // Comes before the wait, so that a screen drawn anew on this entry starts with an empty
        // proof even while onSubmission is running.
        end();
        await onSubmission();
      } else if (reason) Toast.show(reason, Toast.LONG);
      else Toast.show('Please try again.', Toast.SHORT);
    }
    setIsSubmitting(false);
  });

  return { proof, change, takePhoto, submit, isSubmitting };
}
