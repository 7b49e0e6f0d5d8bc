/*
 * Collects the signer's details and consent, and hands them to the parent on submit. Typed values
 * and their errors live in the form hook, while the tick is separate state that only gates the
 * button. The agreement's preview comes in as children and scrolls with the fields; the link below
 * it asks the parent to open the full text.
 */
import { type ReactNode, useState } from 'react';
import { ScrollView, Text, TouchableOpacity } from 'react-native';
import { isAndroid } from '../../../app/constants';
import { SelectInput, SelectInputTypes } from '../../../ui/forms/SelectInput';
import { useForm } from '../../../ui/forms/useForm';
import { ImageUrls } from '../../../ui/ImageUrls';
import { BottomButton } from '../../../ui/themed/BottomButton';
import { useTheme } from '../../../ui/themed/ThemeProvider';
import { useTailwind } from '../../../ui/themed/useTailwind';
import { TextFieldInput } from '../pieces/TextFieldInput';
import type { EsignTerms } from '../types';
import { useTranslation } from '../useTranslation';
import { checkSigner, type SignerForm } from './signerForm';

interface UserDetailsFormProps {
  /**
   * Used for checking what was typed; the text of the agreement is drawn by the children.
   */
  terms: EsignTerms;
  setTermsModal: (isOpen: boolean) => void;
  /**
   * The button shows progress until this promise settles, so it should last as long as the request
   * does.
   */
  submitESignTerms: (form: SignerForm) => Promise<void>;
  /** Stands over the fields. */
  children: ReactNode;
}

/**
 * Kept outside the component, so each render passes the same object as initial values.
 */
const nobody: SignerForm = { signerName: '', emailId: '', place: '' };

/** Who signs, and that they agree. */
export function UserDetailsForm({
  terms,
  setTermsModal,
  submitESignTerms,
  children,
}: UserDetailsFormProps) {
  const tw = useTailwind();
  const { translate } = useTranslation();
  // Starts unticked on each mount, so consent has to be given anew after the form was taken off
  // the screen.
  const [checked, setChecked] = useState(false);
  const { getFieldProps, handleSubmit, isSubmitting, errors } = useForm<SignerForm>({
    initialValues: nobody,
    // The check gets the loaded terms along with the typed values, so it can depend on the
    // agreement at hand.
    validate: (form) => checkSigner(form, terms, translate),
    onSubmit: submitESignTerms,
  });
  // On Android in the light theme the consent text is bold and stands further from the box.
  const standsOut = useTheme() === 'light' && isAndroid;

  // The whole row toggles the tick, not just the small box. The button stays outside the scroll
  // view, so it remains in view while the fields scroll. It is disabled during a submit, without
  // the tick, or while a field has an error: three valid fields and no tick still leave it
  // disabled.
  return (
    <>
      {/* Above the keyboard of a small phone there isn't room for all fields. */}
      <ScrollView
        alwaysBounceVertical={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={tw.style('grow px-4 gap-3')}
      >
        {children}
        <Text
          accessibilityRole="link"
          onPress={() => setTermsModal(true)}
          style={tw.style('subHeadSemiBold text-secondary self-start py-2')}
        >
          {translate('read_more')}
        </Text>
        <TextFieldInput
          {...getFieldProps('signerName')}
          iconUrl={ImageUrls.PERSON}
          placeholder={translate('signer_name')}
          autoCapitalize="characters"
        />
        <TextFieldInput
          {...getFieldProps('emailId')}
          iconUrl={ImageUrls.HANDLE}
          placeholder={translate('email_id')}
          keyboardType="email-address"
          autoCapitalize="none"
        />
        <TextFieldInput
          {...getFieldProps('place')}
          iconUrl={ImageUrls.LOCATION}
          placeholder={translate('place')}
        />
        <TouchableOpacity
          accessibilityRole="checkbox"
          accessibilityState={{ checked }}
          onPress={() => setChecked(!checked)}
          style={tw.style('flex-row items-center py-3')}
        >
          <SelectInput
            type={SelectInputTypes.CHECKBOX}
            checked={checked}
            style={{ borderColor: tw.color('textColor') }}
          />
          <Text style={tw.style('subHead shrink ml-2', standsOut && 'font-bold ml-4')}>
            {translate('agree_with_all_terms')}
          </Text>
        </TouchableOpacity>
      </ScrollView>
      <BottomButton
        text={translate(isSubmitting ? 'e_signing' : 'proceed_to_esign')}
        disabled={isSubmitting || !checked || Object.values(errors).some(Boolean)}
        isSubmitting={isSubmitting}
        onClick={handleSubmit}
      />
    </>
  );
}
