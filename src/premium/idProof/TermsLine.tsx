/*
 * Draws the consent line of the form, a checkbox with the terms text beside it. The tick lives in
 * the parent's proof, so a press reports the opposite of hasAgreed and the box changes when the
 * prop comes back. Both presses are tracked before they act.
 */
import { Text, View } from 'react-native';
import { RoutesList } from '../../app/router/paths';
import { useOpenScreen } from '../../app/router/useOpenScreen';
import { SelectInput, SelectInputTypes } from '../../ui/forms/SelectInput';
import { tw } from '../../ui/tw';
import { PlanType } from '../constants';
import { EVENTS_NAME } from '../events';
import { trackIdClick } from './trackIdClick';

interface TermsLineProps {
  text?: string;
  hasAgreed: boolean;
  onAgree: (hasAgreed: boolean) => void;
}

/** The text leads to the terms, the box beside it agrees to them. */
export function TermsLine({ text = '', hasAgreed, onAgree }: TermsLineProps) {
  const openScreen = useOpenScreen();

  // The event carries the new state, not the old: ticking an empty box tracks the name with _true
  // at its end, unticking with _false.
  function agree() {
    trackIdClick(`${EVENTS_NAME.CHECKBOX}_${!hasAgreed}`);
    onAgree(!hasAgreed);
  }

  // The press handler sits on the outer Text, so the whole sentence opens the terms, not just See
  // More.
  function openTerms() {
    trackIdClick(EVENTS_NAME.SEE_MORE);
    openScreen(RoutesList.ZUBI_PREMIUM_FAQ, { planType: PlanType.BLUE });
  }

  return (
    <View style={tw.style('flex-row items-center')}>
      <SelectInput
        type={SelectInputTypes.CHECKBOX}
        checked={hasAgreed}
        onClick={agree}
        style={!hasAgreed && 'border-disabled'}
        // As large as a thumb, or it would hit the text.
        containerStyle="p-3 -ml-3"
      />
      <Text
        accessibilityRole="link"
        onPress={openTerms}
        style={tw.style('caption text-fadeBlack shrink')}
      >
        {text}
        <Text style={tw.style('captionBold text-linkBlue')}>See More</Text>
      </Text>
    </View>
  );
}
