/*
 * Shows the verdict on a new bank account in a modal whose title, text and button follow from its
 * status. When the sheet starts to leave, the verdict on show is remembered; when it has left,
 * that one is compared with the current one. Only if they are the same does the owner hear of the
 * dismissal.
 */
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { translate } from '../../app/texts';
import { Button } from '../../ui/Button';
import { ModalWrapper } from '../../ui/modals/ModalWrapper';
import { GenericTransactionStatus } from '../../ui/status/GenericTransactionStatus';
import { Status } from '../../ui/status/Status';
import { tw } from '../../ui/tw';
import { AddBankAccountMetaData } from '../constants';
import type { Verdict } from './addAccount';

interface AccountResultProps {
  verdict: Verdict;
  onDismiss: () => void;
  /** The button under a failure. */
  onRetry: () => void;
  /** The button under a success. */
  onDone: () => void;
}

/** What the bank says to a new account. */
export function AccountResult({ verdict, onDismiss, onRetry, onDone }: AccountResultProps) {
  const { status, code, message } = verdict;
  const { title, titleColor, subtitle } = AddBankAccountMetaData[status];
  const hasFailed = status === Status.FAILURE;

  const [opening, setOpening] = useState(1);
  // Compared by identity: the owner has to pass the same object until the verdict really changes,
  // or an equal copy would open the sheet again.
  const dismissed = useRef(verdict);
  function close() {
    if (dismissed.current === verdict) onDismiss();
    // The bank has answered while the sheet was on its way out, where nobody could read it.
    else setOpening(opening + 1);
  }

  return (
    <ModalWrapper
      key={opening}
      visible={status !== Status.CLOSED}
      onLeave={() => {
        dismissed.current = verdict;
      }}
      closeModal={close}
    >
      <View style={tw.style('shrink h-96 bg-background rounded-t-xl overflow-hidden')}>
        <GenericTransactionStatus
          status={status}
          title={title}
          titleColor={titleColor}
          subtitle={message || subtitle}
          subtitleColor="disabled"
          animatedBubbleStyle="mt-8"
          BottomCTA={
            <Button
              text={hasFailed ? retryText(code) : translate('close')}
              bgColour="surface"
              textColor="white"
              onClick={hasFailed ? onRetry : onDone}
              containerStyle="self-stretch py-3"
            />
          }
        />
      </View>
    </ModalWrapper>
  );
}

/**
 * Both codes also stand in AddBankAccount's NEEDS_OTHER_ACCOUNT, where this button empties the
 * form. A code labelled only here would send the refused account once more.
 */
function retryText(code?: number) {
  if (code === 102) return translate('addDifferentAccount');
  if (code === 104) return translate('retryAfterFewHours');
  return translate('retry');
}
