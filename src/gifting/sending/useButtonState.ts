import { useEffect, useRef, useState } from 'react';
import { ButtonState } from './ButtonState';

/** How long the button tells what became of a gift. */
const RESULT_TIME = 1000;

export function useButtonState() {
  const [buttonState, setButtonState] = useState(ButtonState.NORMAL);
  // A second tap can come before the first one has been drawn, and must not pay again.
  const isSending = useRef(false);

  useEffect(() => {
    if (buttonState === ButtonState.NORMAL || buttonState === ButtonState.SENDING) return;
    const reset = setTimeout(
      () => setButtonState((state) => (state === buttonState ? ButtonState.NORMAL : state)),
      RESULT_TIME,
    );
    return () => clearTimeout(reset);
  }, [buttonState]);

  function enter(state: ButtonState) {
    isSending.current = state === ButtonState.SENDING;
    setButtonState(state);
  }

  return { buttonState, enter, isSending };
}
