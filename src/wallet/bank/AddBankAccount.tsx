/*
 * Collects a bank account in a form, has it added and shows the verdict in a sheet over the form.
 * A submit sets the verdict to pending, which opens the sheet, waits for `addAccount`, tracks the
 * outcome and then sets the answer. From the sheet the user can dismiss it, try again or leave the
 * screen. Form, verdict and tries live as long as the screen does.
 */
import { useRef, useState } from 'react';
import { Keyboard, ScrollView, View } from 'react-native';
import { useOneAtATime } from '../../app/hooks/useOneAtATime';
import { useLocation } from '../../app/router/Router';
import { useBackHandler } from '../../app/router/useBackHandler';
import { translate } from '../../app/texts';
import { getUserId } from '../../app/user/identity';
import { Button } from '../../ui/Button';
import { KeyboardAvoidingWrapper } from '../../ui/forms/KeyboardAvoidingWrapper';
import { TextFieldInput } from '../../ui/forms/TextFieldInput';
import { useForm } from '../../ui/forms/useForm';
import { Header } from '../../ui/Header';
import { ImageUrls } from '../../ui/ImageUrls';
import { SafeAreaViewWrapper } from '../../ui/SafeAreaViewWrapper';
import { Status } from '../../ui/status/Status';
import { tw } from '../../ui/tw';
import type { AddBankAccountRouteState } from '../cashoutTypes';
import { WalletEventsTracking } from '../WalletEventsTracking';
import { AccountResult } from './AccountResult';
import { type AccountForm, EMPTY_FORM, validate } from './accountForm';
import { addAccount, type Tries, type Verdict } from './addAccount';

/**
 * One shared object, so closing a sheet that is already closed changes no state.
 */
const NO_VERDICT: Verdict = { status: Status.CLOSED };
/** The same account would only be refused again. */
const NEEDS_OTHER_ACCOUNT = [102, 104];

/** Where creators name the account that their earnings are paid into. */
export function AddBankAccount() {
  const { state } = useLocation<AddBankAccountRouteState | undefined>();
  const { closeOrBack } = useBackHandler({ registerBackHandler: false });
  const [verdict, setVerdict] = useState(NO_VERDICT);
  // Kept by reference: the button stays disabled while the form still holds this very object, so
  // what was added can't be sent again until a field changes.
  const [addedForm, setAddedForm] = useState<AccountForm>();
  // Made once and handed to each `addAccount`, so that a later try can build on what earlier ones
  // left there.
  const [tries] = useState<Tries>(() => new Map());
  // Stays true from the first retry on, so a different account entered after a refusal is tracked
  // as a retry too. Nothing drawn depends on it, hence a ref.
  const isRetry = useRef(false);

  const form = useForm<AccountForm>({
    initialValues: EMPTY_FORM,
    validate,
    async onSubmit(values) {
      Keyboard.dismiss();
      setVerdict({ status: Status.PENDING });
      // Read before the wait, to be compared with whoever is logged in after it.
      const userId = getUserId();
      const answer = await addAccount(values, tries);
      // Its event would count for whoever has logged in meanwhile.
      if (getUserId() !== userId) return;
      const isAdded = answer.status === Status.SUCCESS;
      // The amount is -1 when the screen was opened without one. Any answer but a success is
      // tracked as a failure, also when the outcome is merely unknown.
      WalletEventsTracking.walletRedeemEvent(
        isRetry.current ? 'retry_bank_account_verification' : 'new_bank_account_cta',
        state?.cashoutAmount ?? -1,
        isAdded ? 'success' : 'failure',
        isAdded ? '' : 'bank_account_verification_failed',
      );
      if (isAdded) setAddedForm(values);
      setVerdict(answer);
    },
  });
  const { values, errors, isSubmitting, getFieldProps } = form;
  const dismiss = () => setVerdict(NO_VERDICT);
  const leave = useOneAtATime(() => closeOrBack());

  function retry() {
    isRetry.current = true;
    // Without a code, 0 stands in, which isn't in the list, so the same values are sent again and
    // the open sheet turns to pending. With 102 the form is emptied and the sheet closed instead.
    // `isRetry` is set before, as the submit reads it.
    if (!NEEDS_OTHER_ACCOUNT.includes(verdict.code ?? 0)) return form.handleSubmit();
    form.resetForm();
    dismiss();
  }

  return (
    <SafeAreaViewWrapper>
      <View style={tw.style('flex-1 bg-black')}>
        <Header title={translate('addAccount')} />
        <KeyboardAvoidingWrapper>
          {/* Above the keyboard of a small phone there isn't room for all four. */}
          <ScrollView
            alwaysBounceVertical={false}
            keyboardShouldPersistTaps="handled"
            contentContainerStyle={tw.style('p-4 gap-4')}
          >
            <TextFieldInput
              {...getFieldProps('accHolderName')}
              placeholder={translate('accountHolderName')}
              iconUrl={ImageUrls.PERSON}
              autoCorrect={false}
            />
            <TextFieldInput
              {...getFieldProps('accNumber')}
              placeholder={translate('accountNumber')}
              iconUrl={ImageUrls.PAN_NUMBER}
              keyboardType="number-pad"
              secureTextEntry
            />
            <TextFieldInput
              {...getFieldProps('verifyAccNumber')}
              placeholder={translate('verifyAccountNumber')}
              keyboardType="number-pad"
              style="ml-10"
            />
            <TextFieldInput
              {...getFieldProps('IFSCCode')}
              placeholder={translate('ifscCode')}
              autoCapitalize="characters"
              autoCorrect={false}
              style="ml-10"
            />
          </ScrollView>
          <Button
            text={translate(isSubmitting ? 'verifying' : 'addBankAccount')}
            onClick={form.handleSubmit}
            disabled={isSubmitting || values === addedForm || Object.values(errors).some(Boolean)}
            containerStyle="rounded-none py-4"
          />
        </KeyboardAvoidingWrapper>
      </View>
      <AccountResult verdict={verdict} onDismiss={dismiss} onRetry={retry} onDone={leave} />
    </SafeAreaViewWrapper>
  );
}
