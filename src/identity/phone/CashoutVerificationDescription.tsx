import { useRef } from 'react';
import { KeyboardAvoidingView, ScrollView, Text } from 'react-native';
import { isNotchIphone } from '../../app/device';
import { translate } from '../../app/texts';
import { tw } from '../../ui/tw';
import { BottomRoundedButton } from './BottomRoundedButton';
import { CodeField } from './CodeField';
import { NumberRow } from './NumberRow';
import { canGoOn, type PhoneAction, type PhoneCheck } from './phoneSteps';

interface CashoutVerificationDescriptionProps {
  check: PhoneCheck;
  act: (action: PhoneAction) => void;
  openBottomSheet: () => void;
}

/** The column takes its place in the page for that on the phone, and the page begins below the notch. */
const OFFSET = isNotchIphone ? 48 : 24;

/** The number, the code that was sent to it, and the way on. */
export function CashoutVerificationDescription({
  check,
  act,
  openBottomSheet,
}: CashoutVerificationDescriptionProps) {
  const { step } = check;
  const page = useRef<ScrollView>(null);
  const isWaiting = step.kind === 'asking' || (step.kind === 'code' && step.sent.length > 0);

  return (
    <KeyboardAvoidingView
      behavior="padding"
      keyboardVerticalOffset={OFFSET}
      style={tw.style('flex-1')}
    >
      <ScrollView
        ref={page}
        // The way on stands at the end, which a small phone's keyboard would cover.
        onContentSizeChange={() => page.current?.scrollToEnd({ animated: false })}
        keyboardShouldPersistTaps="handled"
        bounces={false}
        contentContainerStyle={tw.style('grow p-4')}
      >
        <Text style={tw.style('body1 text-white')}>{translate('verify_phone_number')}</Text>
        <Text style={tw.style('subHead mt-1 mb-4')}>{translate('send_otp_description')}</Text>
        <NumberRow check={check} act={act} openBottomSheet={openBottomSheet} />
        {'error' in step && step.kind !== 'code' && !!step.error && (
          <Text style={tw.style('caption text-red text-[14px] mt-1')}>{step.error}</Text>
        )}
        <CodeField check={check} act={act} />
        <BottomRoundedButton
          accessibilityLabel="Next"
          style="self-end mt-auto"
          disable={!canGoOn(check)}
          isSubmitting={isWaiting}
          onClick={() => act({ type: 'go on' })}
        />
      </ScrollView>
    </KeyboardAvoidingView>
  );
}
