/*
 * Shows the pieces of the identity form in a dark and a light page. A page wraps Pieces in a theme
 * and a translation provider, and Pieces draws its styles from that theme. One useForm holds the
 * values and hands each input its props by field name, while the button at the bottom starts
 * validation and submission.
 */
import { ScrollView, Text } from 'react-native';
import { ErrorHandler } from '../../src/app/errors/ErrorHandler';
import { useBackHandler } from '../../src/app/router/useBackHandler';
import { type TextKey, translate } from '../../src/app/texts';
import { PanCard } from '../../src/identity/kit/pan/PanCard';
import { DateInput } from '../../src/identity/kit/pieces/DateInput';
import { Header } from '../../src/identity/kit/pieces/Header';
import { TextFieldInput } from '../../src/identity/kit/pieces/TextFieldInput';
import { CaptureImage } from '../../src/identity/kit/selfie/CaptureImage';
import { TranslationProvider } from '../../src/identity/kit/useTranslation';
import { useForm } from '../../src/ui/forms/useForm';
import { ImageUrls } from '../../src/ui/ImageUrls';
import { BottomButton } from '../../src/ui/themed/BottomButton';
import { type ThemeName, ThemeProvider } from '../../src/ui/themed/ThemeProvider';
import { useTailwind } from '../../src/ui/themed/useTailwind';

/**
 * The keys are the names passed to getFieldProps below. The name is filled in from the start, so a
 * filled field can be seen beside empty ones.
 */
const initialValues = { card: '', number: '', name: 'ASHA RAO', birth: '', selfie: '' };

/** Everything that a theme changes. "Verify" shows the messages, and then waits for an answer. */
function Pieces() {
  // Taken from the hook rather than from the shared tw, so the classes follow the surrounding
  // ThemeProvider. It therefore has to be called below that provider.
  const tw = useTailwind();
  const { getFieldProps, handleSubmit, isSubmitting } = useForm({
    initialValues,
    // A filled field makes its condition false, and spreading false adds nothing. With a card but
    // no number the result is just the number's message; with both it is an empty object.
    validate: ({ card, number }) => ({
      ...(!card && { card: 'Please upload pan' }),
      ...(!number && { number: 'Please enter PAN Number' }),
    }),
    // Resolves after three seconds, long enough to see the button while it is submitting. This is
    // reached once card and number are both filled.
    onSubmit: () => new Promise((resolve) => setTimeout(resolve, 3000)),
  });
  return (
    <ScrollView style={tw.style('flex-1 bg-background')} contentContainerStyle={tw.style('grow')}>
      <Header title="KYC Verification" useBackHandler={useBackHandler}>
        <Text style={tw.style('body2')}>1</Text>
      </Header>
      <ScrollView contentContainerStyle={tw.style('p-4 gap-4')}>
        <PanCard {...getFieldProps('card')} guardian={false} ErrorHandler={ErrorHandler} />
        <TextFieldInput
          {...getFieldProps('number')}
          iconUrl={ImageUrls.PAN_NUMBER}
          placeholder="PAN Number"
        />
        <TextFieldInput
          {...getFieldProps('name')}
          iconUrl={ImageUrls.PERSON}
          placeholder="Name as per PAN"
        />
        <DateInput
          {...getFieldProps('birth')}
          mode="date"
          placeholder="Date of birth"
          pickerTitle="Date of birth"
        />
        <CaptureImage imgProps={getFieldProps('selfie')} ErrorHandler={ErrorHandler} />
      </ScrollView>
      <BottomButton
        text="Verify"
        isSubmitting={isSubmitting}
        disabled={isSubmitting}
        onClick={handleSubmit}
      />
    </ScrollView>
  );
}

/**
 * Returns a component, not an element. It is called at module load, so each page keeps one
 * component identity and its form is not remounted by a redraw. The cast is there because the
 * kit's keys are wider than the app's TextKey.
 */
const inTheme = (theme: ThemeName) => () => (
  <ThemeProvider theme={theme}>
    <TranslationProvider translate={(key) => translate(key as TextKey)}>
      <Pieces />
    </TranslationProvider>
  </ThemeProvider>
);

/**
 * Both pages mount their own Pieces, so values typed in one do not show up in the other.
 */
export default { Dark: inTheme('dark'), Light: inTheme('light') };
