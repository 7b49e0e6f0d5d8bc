/*
 * Holds the state of the send button and lets a result fall back to normal after a second.
 */
import { useEffect, useState } from 'react';
import { ButtonState } from './ButtonState';

/** How long the button tells what became of a gift. */
const RESULT_TIME = 1000;

export function useButtonState() {
  const [buttonState, setButtonState] = useState(ButtonState.NORMAL);

  useEffect(() => {
    // SENDING gets no timer, as only the end of the request can tell what follows.
    if (buttonState === ButtonState.NORMAL || buttonState === ButtonState.SENDING) return;
    const reset = setTimeout(
      () => setButtonState((state) => (state === buttonState ? ButtonState.NORMAL : state)),
      RESULT_TIME,
    );
    return () => clearTimeout(reset);
  }, [buttonState]);

  return [buttonState, setButtonState] as const;
}
