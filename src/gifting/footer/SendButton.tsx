/*
 * Draws the round button that sends a gift, as a stack of four faces of which one is visible. All
 * four stay mounted, and `buttonState` decides which one fades in while the others fade out. The
 * parent owns the state: a press calls `sendGift` in every state, also when `disabled`, and it is
 * up to that callback what happens.
 */
import { useEffect } from 'react';
import { Pressable } from 'react-native';
import { Icon } from '../../ui/Icon';
import { ImageUrls } from '../../ui/ImageUrls';
import { StyledImage } from '../../ui/StyledImage';
import { tw } from '../../ui/tw';
import { ButtonState } from '../sending/ButtonState';
import { SendButtonFace } from './SendButtonFace';

export interface SendButtonProps {
  buttonState: ButtonState;
  /** Changes the look only: a press is answered with what is missing. */
  disabled: boolean;
  sendGift: () => void;
  /** Of the side that the sender has taken in a battle. */
  buttonColor?: string;
}

export function SendButton({ buttonState, disabled, sendGift, buttonColor }: SendButtonProps) {
  // The empty list of dependencies asks for the picture once per mount, not at each change of
  // state.
  useEffect(() => {
    StyledImage.preload([{ uri: ImageUrls.GIFT_SENDING_LOADING_STATE }]);
  }, []);

  // The exclamation mark says to look, and serves both.
  const shown = buttonState === ButtonState.UNKNOWN ? ButtonState.SENT_FAILED : buttonState;
  // All faces get the same time, so the one that goes and the one that comes stay in step: 500 ms
  // towards a failure, 300 ms towards anything else. UNKNOWN has to be mapped before this, since
  // no face is drawn for it and all four would fade to 0.
  const face = (state: ButtonState) => ({
    isShown: shown === state,
    fadeTime: shown === ButtonState.SENT_FAILED ? 500 : 300,
  });
  return (
    <Pressable
      testID="sendButtonWithIcon"
      accessibilityLabel="sendButtonWithIcon"
      accessibilityRole="button"
      accessibilityValue={{ text: SPOKEN_STATES[buttonState] }}
      onPress={() => sendGift()}
      style={tw.style('w-8 h-8')}
    >
      <SendButtonFace {...face(ButtonState.SENT)} color={tw.color('success')}>
        <Icon iconUrl={ImageUrls.CHECK} iconSize="4.5" />
      </SendButtonFace>
      <SendButtonFace {...face(ButtonState.SENT_FAILED)} color={tw.color('disabled')}>
        <Icon iconUrl={ImageUrls.I_ICON} tintColor="white" style={UPSIDE_DOWN} />
      </SendButtonFace>
      <SendButtonFace
        {...face(ButtonState.NORMAL)}
        color={disabled ? tw.color('disabled') : buttonColor || tw.color('secondary')}
      >
        <Icon iconUrl={ImageUrls.SEND_ARROW} iconSize="4.5" leftMargin="0.5" />
      </SendButtonFace>
      <SendButtonFace {...face(ButtonState.SENDING)} color={tw.color('surface')}>
        <StyledImage url={ImageUrls.GIFT_SENDING_LOADING_STATE} style="w-full h-full" />
      </SendButtonFace>
    </Pressable>
  );
}

/**
 * Looked up by `buttonState`, not by `shown`, so UNKNOWN is spoken differently from a failure
 * although both look the same. NORMAL has no entry and gives no value to speak.
 */
const SPOKEN_STATES: { [State in ButtonState]?: string } = {
  [ButtonState.SENDING]: 'Sending',
  [ButtonState.SENT]: 'Sent',
  [ButtonState.SENT_FAILED]: 'Not sent',
  [ButtonState.UNKNOWN]: 'Perhaps sent',
};

/** Makes an exclamation mark of the "i". */
const UPSIDE_DOWN = { transform: [{ rotate: '180deg' }] };
