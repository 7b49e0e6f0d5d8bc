import { View } from 'react-native';
import { translate } from '../../app/texts';
import { Status } from '../../recharge/enums';
import { Button } from '../../ui/Button';
import { ModalWrapper } from '../../ui/modals/ModalWrapper';
import { tw } from '../../ui/tw';
import { AddBankAccountMetaData } from '../constants';
import { GenericTransactionStatus } from '../result/GenericTransactionStatus';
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
  return (
    <ModalWrapper visible={status !== Status.CLOSED} closeModal={onDismiss}>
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

function retryText(code?: number) {
  if (code === 102) return translate('addDifferentAccount');
  if (code === 104) return translate('retryAfterFewHours');
  return translate('retry');
}
