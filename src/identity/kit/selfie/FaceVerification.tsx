/*
 * Lays out the second step of the identity check: a prompt, the selfie, the button to verify and
 * the sheet for a refusal. The screen holds no state of its own. One form from useFaceVerification
 * feeds the picture, the button and the sheet, all through the field selfieFilePath.
 */
import { ScrollView, Text } from 'react-native';
import { useLocation, useParams } from '../../../app/router/Router';
import { BottomButton } from '../../../ui/themed/BottomButton';
import { useTailwind } from '../../../ui/themed/useTailwind';
import { IdentityStep } from '../IdentityStep';
import type { KitServices } from '../KitServices';
import type { KycRouteState, Relation } from '../types';
import { useTranslation } from '../useTranslation';
import { CaptureImage } from './CaptureImage';
import { FailureSheet } from './FailureSheet';
import { useFaceVerification } from './useFaceVerification';

type FaceVerificationProps = Pick<
  KitServices,
  'useBackHandler' | 'RoutesList' | 'WalletEventsTracking' | 'ErrorHandler' | 'CashoutService'
>;

/** Asks for a photo of the person whose PAN card has been accepted. */
export function FaceVerification({ useBackHandler, ...services }: FaceVerificationProps) {
  const tw = useTailwind();
  const { translate } = useTranslation();
  // A route that names no relation is taken as the user's own check.
  const { relation = 'SELF' } = useParams<{ relation?: Relation }>();
  // A screen opened without state has no card photo to pass on, and the hook gets an empty string.
  const { state } = useLocation<KycRouteState | undefined>();
  const { form, isFailureShown, closeFailure } = useFaceVerification(
    relation,
    state?.panImage ?? '',
    services,
  );
  // errors comes from the form's own check and blocks the button while there is no selfie.
  // submitErrors carries the server's reason to the sheet and leaves the button free for another
  // try.
  const { getFieldProps, handleSubmit, isSubmitting, errors, submitErrors } = form;

  return (
    <IdentityStep relation={relation} step={2} useBackHandler={useBackHandler}>
      <ScrollView style={tw.style('flex-1')} contentContainerStyle={tw.style('grow p-4 gap-4')}>
        <Text style={tw.style('body2 text-disabled')}>
          {translate(relation === 'SELF' ? 'take_self_selfie' : 'take_guardian_selfie')}
        </Text>
        <CaptureImage
          imgProps={getFieldProps('selfieFilePath')}
          ErrorHandler={services.ErrorHandler}
        />
      </ScrollView>
      <BottomButton
        text={translate(isSubmitting ? 'verifying' : 'verify')}
        isSubmitting={isSubmitting}
        disabled={isSubmitting || Boolean(errors.selfieFilePath)}
        onClick={handleSubmit}
      />
      <FailureSheet
        visible={isFailureShown}
        reason={submitErrors?.selfieFilePath}
        onClose={closeFailure}
      />
    </IdentityStep>
  );
}
