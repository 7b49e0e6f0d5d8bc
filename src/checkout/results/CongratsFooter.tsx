/*
 * Draws the server's button if useCongratsAction finds something for it to do and it has a text.
 * Otherwise the remaining props go on to the usual footer.
 */
import { useOneAtATime } from '../../app/hooks/useOneAtATime';
import type { CongratsSection } from '../../recharge/types';
import { Button } from '../../ui/Button';
import type { Color } from '../../ui/theme';
import { PaymentTransactionFooter, type ResultProps } from '../status/PaymentTransactionFooter';
import { useCongratsAction } from './useCongratsAction';

interface CongratsFooterProps extends ResultProps {
  button: CongratsSection['buttonMeta'];
  referrer: string;
  bgColour: Color;
}

/** The server's own button, or the usual one where that would lead nowhere. */
export function CongratsFooter({ button, referrer, bgColour, ...props }: CongratsFooterProps) {
  const action = useCongratsAction(button, referrer);
  // Both hooks run before the early return, as React needs the same hooks in every render, so the
  // action may still be undefined here.
  const act = useOneAtATime(() => action?.());
  if (!action || !button?.text) return <PaymentTransactionFooter {...props} />;
  return (
    <Button
      text={button.text}
      onClick={act}
      bgColour={bgColour}
      textColor="black"
      containerStyle="h-12 rounded-full"
    />
  );
}
