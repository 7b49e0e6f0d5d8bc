/*
 * Shows the field for the code, with the resend button at its end. It holds no state: typing, the
 * end of the countdown and a tap on resend all go out as actions, and the new state comes back
 * through `check`. While `resendAt` has a time the button is disabled and counts down to it, and a
 * changed time starts a fresh countdown through its key.
 */
import { Button } from '../../ui/Button';
import { CountdownText } from '../../ui/CountdownText';
import { TextFieldInput } from '../../ui/forms/TextFieldInput';
import { CODE_LENGTH, type PhoneAction, type PhoneCheck } from './phoneSteps';

interface CodeFieldProps {
  check: PhoneCheck;
  act: (action: PhoneAction) => void;
}

/** Takes the code of the message, and sends another message when the first is late. */
export function CodeField({ check: { step, code, resendAt }, act }: CodeFieldProps) {
  // In the other steps the field is unmounted, so it takes the focus anew each time a code is
  // awaited.
  if (step.kind !== 'code') return null;
  return (
    <TextFieldInput
      placeholder="Enter OTP..."
      value={code}
      onChangeText={(text) => act({ type: 'type code', code: text })}
      keyboardType="number-pad"
      autoComplete="one-time-code"
      autoFocus
      maxLength={CODE_LENGTH}
      style="mt-3"
      inputStyle="text-xl"
      fieldSubmitError={step.error}
      errorTextStyle="text-red text-[14px] mt-1"
      Suffix={
        resendAt ? (
          <Button
            disabled
            text="Resend in"
            disabledBgColour="transparent"
            disabledTextColour="disabledText"
            containerStyle="border border-disabledText"
          >
            <CountdownText
              key={resendAt}
              expirationTime={resendAt}
              timerOffset={0}
              onEnd={() => act({ type: 'resend is due' })}
              style="subHeadBold text-disabledText"
            />
          </Button>
        ) : (
          <Button
            text="Resend OTP"
            onClick={() => act({ type: 'resend', now: Date.now() })}
            bgColour="transparent"
            textColor="white"
            containerStyle="border border-white"
          />
        )
      }
    />
  );
}
