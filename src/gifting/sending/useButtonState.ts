import { useEffect, useRef, useState } from 'react';
import { ButtonState } from './ButtonState';

/** How long the button tells what became of a gift. */
const RESULT_TIME = 1000;

export function useButtonState() {
  const [buttonState, setButtonState] = useState(ButtonState.NORMAL);
  // A second tap can come before the first one has been drawn, and must not pay again.
  const latest = useRef(buttonState);
  const reset = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(reset.current), []);

  function enter(state: ButtonState) {
    clearTimeout(reset.current);
    latest.current = state;
    setButtonState(state);
    if (state === ButtonState.SENT || state === ButtonState.SENT_FAILED) {
      reset.current = setTimeout(() => enter(ButtonState.NORMAL), RESULT_TIME);
    }
  }

  return { buttonState, enter, isSending: () => latest.current === ButtonState.SENDING };
}
