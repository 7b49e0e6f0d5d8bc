import { useBackHandler } from '../app/router/useBackHandler';
import type { Payment } from './Payment';

/** The ways out of the payment sheet. The payment's mode decides where each leads, and what the host is told. */
export interface Exits {
  /** A tap beside the sheet, and the button under a payment that can't be settled yet. */
  leave: () => void;
  /** The hardware back button. */
  goBack: () => void;
  /** The button under a success. */
  finish: () => void;
  /** The button under a failure that can't be tried again. */
  giveUp: () => void;
}

export function useExits(_payment: Payment): Exits {
  const { closeOrBack } = useBackHandler({ registerBackHandler: false });
  return { leave: closeOrBack, goBack: closeOrBack, finish: closeOrBack, giveUp: closeOrBack };
}
