/*
 * Takes a selfie from the form to the end of the face check. The form calls verify, which uploads
 * the photo, has the server compare it with the card's and goes on with the identity read afresh.
 * A refusal with a reason opens the failure sheet, and other failures end in a toast and a report.
 */
import { useState } from 'react';
import { codeText, refusalOf } from '../../../app/api/refusal';
import { uploadPhoto } from '../../../app/host/Upload';
import { useForm } from '../../../ui/forms/useForm';
import type { KitServices } from '../KitServices';
import type { Relation } from '../types';
import { useIdentityCheck } from '../useIdentityCheck';
import { useTranslation } from '../useTranslation';

type Services = Pick<
  KitServices,
  'CashoutService' | 'RoutesList' | 'WalletEventsTracking' | 'ErrorHandler'
>;

/** The form that holds a selfie, and what becomes of it. */
export function useFaceVerification(relation: Relation, panImage: string, services: Services) {
  const { CashoutService, WalletEventsTracking, ErrorHandler } = services;
  const { translate } = useTranslation();
  const { isOpen, pass, readIdentity, goOn, say } = useIdentityCheck(relation, services);
  const [isFailureShown, setIsFailureShown] = useState(false);

  async function verify({ selfieFilePath }: { selfieFilePath: string }) {
    const idSelfieImage = await upload(selfieFilePath);
    // A failed upload has been reported by now, and nothing is sent for a user who has left
    // meanwhile.
    if (!idSelfieImage || !isOpen.current) return;
    try {
      const check = CashoutService.faceVerify({ idSelfieImage, idFrontImage: panImage, relation });
      await pass(check, ['FACE']);
      // The read stands inside the try, so its failure is shown like that of the check.
      goOn({ identity: await readIdentity() });
    } catch (error) {
      showFailure(error);
    }
  }

  async function upload(filePath: string) {
    try {
      return await uploadPhoto(filePath, 'CASHOUT');
    } catch {
      const role = relation === 'GUARDIAN' ? 'guardian' : 'user';
      WalletEventsTracking.walletKycVerificationActionEvent('selfie_verification', role);
      ErrorHandler.reportStringError(`Error while uploading selfie ${relation}`);
      say('image_upload_error');
    }
  }

  function showFailure(error: unknown) {
    const { externalServiceError } = refusalOf(error).cause ?? {};
    if (externalServiceError) {
      // The reason is put into the form, where the sheet finds its text.
      form.setSubmitError({ selfieFilePath: externalServiceError });
      setIsFailureShown(true);
    } else {
      say('generic_service_error');
      ErrorHandler.reportStringError(`Error in face match service, ${codeText(error)}`);
    }
  }

  const form = useForm({
    initialValues: { selfieFilePath: '' },
    validate: ({ selfieFilePath }) =>
      selfieFilePath ? {} : { selfieFilePath: translate('add_selfie') },
    onSubmit: verify,
  });
  // Closing hides the sheet and leaves the selfie in the form, to be sent again or retaken.
  return { form, isFailureShown, closeFailure: () => setIsFailureShown(false) };
}
