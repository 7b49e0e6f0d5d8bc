/*
 * Draws a sheet along the bottom edge: a heading, a scrolling box of fixed height for the
 * paragraphs, and a button that hands the press to `close`. It keeps no state, so its parent
 * decides when it goes.
 */
import { ScrollView, Text, View } from 'react-native';
import { translate } from '../../../app/texts';
import { Button } from '../../../ui/Button';
import { tw } from '../../../ui/tw';

interface TermsSheetProps {
  /**
   * Missing or empty, it gives way to "Terms & Conditions".
   */
  heading?: string;
  /** A paragraph each. */
  terms?: string[];
  close: () => void;
}

/**
 * A paragraph's text is also its key, so `terms` must not hold the same one twice.
 */
export const TermsSheet = ({ heading, terms, close }: TermsSheetProps) => (
  <View style={tw.style('absolute inset-x-0 bottom-0 p-4 gap-3 rounded-t-2xl bg-black')}>
    <Text style={tw.style('body1 text-white')}>{heading || 'Terms & Conditions'}</Text>
    <ScrollView style={tw.style('h-[140px]')} contentContainerStyle={tw.style('gap-2')}>
      {terms?.map((text) => (
        <Text key={text} style={tw.style('caption text-justify')}>
          {text}
        </Text>
      ))}
    </ScrollView>
    <Button
      text={translate('close')}
      textSize="title"
      textColor="white"
      bgColour="darkBackground"
      onClick={close}
    />
  </View>
);
