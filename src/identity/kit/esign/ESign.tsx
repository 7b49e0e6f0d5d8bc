/*
 * Loads the agreement for one signer, shows it above a form, and trades the filled form for the
 * ids that open the signing page. The signer comes from the route state, and the ids leave as
 * route state for the next screen. Whether the modal is open is kept here, because the form opens
 * it and the modal beside the form closes it.
 */
import { useMemo, useState } from 'react';
import { Text, View } from 'react-native';
import type { Answer } from '../../../app/api/answer';
import { codeText } from '../../../app/api/refusal';
import { useFetchData } from '../../../app/hooks/useFetchData';
import { useIsOpen } from '../../../app/hooks/useIsOpen';
import { Toast } from '../../../app/host/Toast';
import { useHistory, useLocation } from '../../../app/router/Router';
import { ErrorScreen } from '../../../ui/ErrorScreen';
import { KeyboardAvoidingWrapper } from '../../../ui/forms/KeyboardAvoidingWrapper';
import { LoadingScreen } from '../../../ui/LoadingScreen';
import { SafeAreaViewWrapper } from '../../../ui/SafeAreaViewWrapper';
import { useTheme } from '../../../ui/themed/ThemeProvider';
import { useTailwind } from '../../../ui/themed/useTailwind';
import type { KitServices } from '../KitServices';
import { Header } from '../pieces/Header';
import type { EsignTerms, KycRouteState } from '../types';
import { useTranslation } from '../useTranslation';
import type { SignerForm } from './signerForm';
import { TermsModal } from './TermsModal';
import { TermsPages } from './TermsPages';
import { UserDetailsForm } from './UserDetailsForm';

type ESignProps = Pick<
  KitServices,
  'useBackHandler' | 'RoutesList' | 'ErrorHandler' | 'CashoutService'
>;

/** The agreement, and the form with which the page that signs it is opened. */
export function ESign({ useBackHandler, RoutesList, ErrorHandler, CashoutService }: ESignProps) {
  const tw = useTailwind();
  const theme = useTheme();
  const { translate } = useTranslation();
  const history = useHistory();
  const isOpen = useIsOpen();
  // Without route state the signer counts as an adult, and the request below then carries no
  // userType.
  const { signerName = '', isAdult = true } = useLocation<KycRouteState | undefined>().state ?? {};
  const [isTermsModalOpen, setTermsModal] = useState(false);

  // The params are memoised, so a redraw, such as when the modal opens, passes on the same object.
  // They change only with the name or the adult flag.
  const {
    loading,
    data: terms,
    reload,
  } = useFetchData(CashoutService.getEsignTerms, {
    fetchParams: useMemo(() => ({ signerName, isAdult }), [signerName, isAdult]),
    transformData: readTerms,
    isPersonal: true,
  });

  // Failures are caught here and shown as a toast, so the form isn't handed a rejection for a
  // refused request.
  async function submitESignTerms(form: SignerForm) {
    try {
      // Blanks around the typed values are cut: ' Pune ' goes out as 'Pune'. The theme picks the
      // type of contract, and spreading false adds no key, so userType is there for guardians
      // only.
      const { data } = await CashoutService.aadhaarEsignInit({
        info: 'Document e-sign',
        signerName: form.signerName.trim(),
        signerEmail: form.emailId.trim(),
        signerCity: form.place.trim(),
        purpose: 'e-sign',
        type: theme === 'light' ? 'QUARLO_ONBOARDING' : 'ZUBI_ONBOARDING',
        ...(!isAdult && { userType: 'GUARDIAN' }),
      });
      const { requestId, contractId } = data;
      // Both ids are needed on the next screen. A reply that lacks one ends in the catch below,
      // just like a refused request.
      if (!requestId || !contractId) throw new Error('The contract has no id');
      // The user may have left while the request ran, and replacing then would swap out whatever
      // screen they are on now.
      if (isOpen.current) {
        // Replaces this screen instead of stacking on it, so a step back from the signing page
        // doesn't land on the form again.
        history.replace(RoutesList.AADHAAR_VERIFICATION, { requestId, contractId });
      }
    } catch (error) {
      if (isOpen.current) Toast.show(translate('esign_error'), Toast.SHORT);
      ErrorHandler.reportStringError('Error while esigning.', codeText(error));
    }
  }

  const fill = tw.style('flex-1 bg-background');
  // One of three bodies shows at a time: the loader, the error with its retry, or the form. A
  // reload takes the form off the screen, and what was typed goes with it.
  return (
    <SafeAreaViewWrapper style={fill}>
      <View style={fill}>
        <Header title={translate('e_sign')} useBackHandler={useBackHandler} />
        {loading && <LoadingScreen />}
        {!loading && !terms && <ErrorScreen onRefresh={reload} />}
        {!loading && terms && (
          <KeyboardAvoidingWrapper>
            <UserDetailsForm
              terms={terms}
              setTermsModal={setTermsModal}
              submitESignTerms={submitESignTerms}
            >
              <Text style={tw.style('body1')}>{translate('terms_and_conditions')}</Text>
              <View style={tw.style('flex-1 overflow-hidden')}>
                {/* Takes no room by itself, so the agreement ends where the fields begin. */}
                <View style={tw.style('absolute inset-x-0 top-0')}>
                  <TermsPages contract={terms.contract} />
                </View>
              </View>
            </UserDetailsForm>
            <TermsModal
              contract={terms.contract}
              isTermsModalOpen={isTermsModalOpen}
              setTermsModal={setTermsModal}
            />
          </KeyboardAvoidingWrapper>
        )}
      </View>
    </SafeAreaViewWrapper>
  );
}

/** Nobody signs what they can't read. */
function readTerms({ data }: Answer<EsignTerms>): EsignTerms {
  // Throws instead of returning an empty agreement, so no terms reach the form.
  if (!data.contract.length) throw new Error('The agreement is empty');
  return data;
}
