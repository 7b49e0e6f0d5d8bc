/*
 * Draws the step that asks for a PAN card: photo, number, name and, for the user's own card, the
 * date of birth. `KYCVerification` reads from the route whose card it is and gives `PanForm` a key
 * by it. `PanForm` holds no values itself: `useKycVerification` supplies the props of each field,
 * the errors and the submit handler, and the inputs report back through those props.
 */
import { ScrollView, Text, View } from 'react-native';
import { useParams } from '../../../app/router/Router';
import { KeyboardAvoidingWrapper } from '../../../ui/forms/KeyboardAvoidingWrapper';
import { ImageUrls } from '../../../ui/ImageUrls';
import { BottomButton } from '../../../ui/themed/BottomButton';
import { useTheme } from '../../../ui/themed/ThemeProvider';
import { useTailwind } from '../../../ui/themed/useTailwind';
import { IdentityStep } from '../IdentityStep';
import type { KitServices } from '../KitServices';
import { DateInput } from '../pieces/DateInput';
import { TextFieldInput } from '../pieces/TextFieldInput';
import type { Relation } from '../types';
import { useTranslation } from '../useTranslation';
import { PanCard } from './PanCard';
import { useKycVerification } from './useKycVerification';

type KYCVerificationProps = Pick<
  KitServices,
  'useBackHandler' | 'CashoutService' | 'RoutesList' | 'WalletEventsTracking' | 'ErrorHandler'
>;

/** Asks for the PAN card of the user, or of a minor's guardian. */
export function KYCVerification(services: KYCVerificationProps) {
  // A path that names no relation asks for the user's own card.
  const { relation = 'SELF' } = useParams<{ relation?: Relation }>();
  // The guardian's form follows on the minor's, and must not be sent with the minor's card.
  return <PanForm key={relation} relation={relation} {...services} />;
}

/**
 * `useBackHandler` is taken out for `IdentityStep`; the remaining services go to the hook as they
 * are, and `PanCard` gets the `ErrorHandler` among them as well.
 */
function PanForm({
  relation,
  useBackHandler,
  ...services
}: KYCVerificationProps & { relation: Relation }) {
  const tw = useTailwind();
  const { translate } = useTranslation();
  const { getFieldProps, handleSubmit, isSubmitting, errors } = useKycVerification(
    relation,
    services,
  );
  const isGuardian = relation === 'GUARDIAN';

  // With 'handled', a tap on a button inside the scroll view works while the keyboard is open,
  // instead of merely closing it. The Verify button stands outside the scroll view, so it doesn't
  // scroll away with the fields. It is disabled during a submit and as long as any field has a
  // non-empty error; keys whose error is undefined or '' don't count. The number's limit of 10
  // fits a PAN such as ABCDE1234F.
  return (
    <IdentityStep relation={relation} step={1} useBackHandler={useBackHandler}>
      <KeyboardAvoidingWrapper>
        <ScrollView
          alwaysBounceVertical={false}
          keyboardShouldPersistTaps="handled"
          style={tw.style('flex-1')}
          contentContainerStyle={tw.style('p-4 gap-4')}
        >
          {isGuardian && <GuardianTexts />}
          <PanCard
            {...getFieldProps('panFilePath')}
            guardian={isGuardian}
            ErrorHandler={services.ErrorHandler}
          />
          <TextFieldInput
            {...getFieldProps('panNumber')}
            iconUrl={ImageUrls.PAN_NUMBER}
            placeholder={translate('kyc_pan_number')}
            autoCapitalize="characters"
            autoCorrect={false}
            maxLength={10}
          />
          <TextFieldInput
            {...getFieldProps('panName')}
            iconUrl={ImageUrls.PERSON}
            placeholder={translate('name_per_pan')}
            autoCapitalize="characters"
            autoCorrect={false}
            maxLength={250}
          />
          {relation === 'SELF' && (
            <DateInput
              {...getFieldProps('dateOfBirth')}
              mode="date"
              placeholder={translate('date_of_birth')}
              pickerTitle={translate('date_of_birth')}
            />
          )}
        </ScrollView>
        <BottomButton
          text={translate(isSubmitting ? 'verifying' : 'verify')}
          isSubmitting={isSubmitting}
          disabled={isSubmitting || Object.values(errors).some(Boolean)}
          onClick={handleSubmit}
        />
      </KeyboardAvoidingWrapper>
    </IdentityStep>
  );
}

function GuardianTexts() {
  const tw = useTailwind();
  const { translate } = useTranslation();
  // The first text is bold in the light theme only.
  const weight = useTheme() === 'light' ? 'body2Bold' : 'body2';
  return (
    <View style={tw.style('gap-2')}>
      <Text style={tw.style(weight)}>{translate('guardian_identity_content')}</Text>
      <Text style={tw.style('subHead text-disabled')}>
        {translate('guardian_identity_subcontent')}
      </Text>
    </View>
  );
}
