/*
 * Takes a PAN card from the entered form to the next step of the identity check. The form calls
 * verify, which uploads the photo, has the server check the card and then goes on. Failures come
 * back into the same form as submit errors, or as a toast where no field is to blame.
 */
import { codeText, refusalOf } from '../../../app/api/refusal';
import { uploadPhoto } from '../../../app/host/Upload';
import { useForm } from '../../../ui/forms/useForm';
import { useSearchParams } from '../../../ui/themed/useSearchParams';
import type { KitServices } from '../KitServices';
import type { Relation } from '../types';
import { useIdentityCheck } from '../useIdentityCheck';
import { useTranslation } from '../useTranslation';
import { checkEntries, noEntries, type PanEntries, panRequest } from './panForm';

type Services = Pick<
  KitServices,
  'CashoutService' | 'RoutesList' | 'WalletEventsTracking' | 'ErrorHandler'
>;

/** The form of a PAN card, and what becomes of it. */
export function useKycVerification(relation: Relation, services: Services) {
  const { CashoutService, WalletEventsTracking, ErrorHandler } = services;
  const { translate } = useTranslation();
  const { skipFace } = useSearchParams();
  const { isOpen, pass, readIdentity, goOn, say } = useIdentityCheck(relation, services);

  async function verify(entries: PanEntries) {
    const panImage = await upload(entries.panFilePath);
    // Without an address the upload has already told of its failure. The user may also have left
    // while it ran, and then the card isn't sent.
    if (!panImage || !isOpen.current) return;
    try {
      const check = CashoutService.checkPanKyc(panRequest(entries, relation, panImage));
      // A failed check still passes here if the server has both steps on record, for a guardian as
      // GOCR and GNUM.
      await pass(check, ['OCR', 'NUM']);
      // Without a face step the identity is read afresh, after the check has been recorded.
      // Otherwise the photo's address goes along, for the selfie to be compared with.
      goOn(skipFace === '1' ? { identity: await readIdentity() } : { panImage });
    } catch (error) {
      showFailure(error);
    }
  }

  async function upload(filePath: string) {
    if (filePath.startsWith('http')) return filePath;
    try {
      return await uploadPhoto(filePath, 'pan-kyc');
    } catch {
      WalletEventsTracking.walletKycVerificationActionEvent('pan_verification', 'user');
      ErrorHandler.reportStringError('Failed to upload Pan Picture. Please try again.');
      form.setSubmitError({ panFilePath: 'Image Upload failed' });
      say('pan_upload_error');
    }
  }

  function showFailure(error: unknown) {
    // A refusal without a cause leaves all four undefined and ends in the general message.
    const { idName, idNumber, idDob, externalServiceError } = refusalOf(error).cause ?? {};
    if (idName || idNumber || idDob) {
      // No guardian is asked for a birth date: what is wrong with it stands under their card.
      const birthField = relation === 'SELF' ? 'dateOfBirth' : 'panFilePath';
      form.setSubmitError({ panName: idName, panNumber: idNumber, [birthField]: idDob });
    } else if (externalServiceError) {
      form.setSubmitError({ panFilePath: externalServiceError });
      ErrorHandler.reportStringError(
        `Problem in pan verification, can not fetch PAN details, ${codeText(error)}`,
      );
    } else {
      say('generic_service_error');
      ErrorHandler.reportStringError(`Problem in pan verification, ${codeText(error)}`);
    }
  }

  const form = useForm<PanEntries>({
    initialValues: noEntries,
    validate: (entries) => checkEntries(entries, relation, translate),
    onSubmit: verify,
  });
  return form;
}
