/*
 * Lists the accounts on offer and keeps two ids of its own: the one marked and the one whose
 * deletion is being asked about. Marking stays local until "Done" passes the id to choose and
 * closes the modal. Deleting is confirmed in a second modal and acts on the shared accounts at
 * once, whether or not "Done" follows.
 */
import { useState } from 'react';
import { ScrollView, Text } from 'react-native';
import { translate } from '../../../app/texts';
import { Button } from '../../../ui/Button';
import { ModalPanel } from '../../../ui/modals/ModalPanel';
import { ModalWrapper } from '../../../ui/modals/ModalWrapper';
import { tw } from '../../../ui/tw';
import { AddAccountRow } from './AddAccountRow';
import { CardDeleteConfirmationModal } from './CardDeleteConfirmationModal';
import { RedeemMethodItem } from './RedeemMethodItem';
import type { PayoutAccounts } from './usePayoutAccounts';

interface SelectRedeemMethodModalProps {
  accounts: PayoutAccounts;
  /**
   * Without it the limit is infinite, and adding is never disabled. With 3, the row is disabled
   * from the third account on.
   */
  maximumBankAccounts?: number;
  onRequestClose: () => void;
}

/** Lets the user choose where the money goes. Nothing changes before "Done". */
export function SelectRedeemMethodModal({
  accounts: { offered, chosen, choose, deleteAccount, isDeleting },
  maximumBankAccounts,
  onRequestClose,
}: SelectRedeemMethodModalProps) {
  // By their ids: the list may be loaded anew while it is shown, or lose an account.
  const [markedId, mark] = useState<string>();
  const [doomedId, askAbout] = useState<string>();
  // Before the first press, or once the marked account has left the list, the current choice
  // counts as marked. With no accounts there is neither, which disables "Done".
  const marked = offered.find(({ id }) => id === markedId) ?? chosen;
  // Once a deletion takes the account off the list this finds nothing, and the confirmation
  // disappears without being closed. After a refusal the account is still listed, so the
  // confirmation stays open.
  const doomed = offered.find(({ id }) => id === doomedId);

  function apply() {
    if (!marked) return;
    choose(marked.id);
    onRequestClose();
  }

  return (
    <ModalWrapper visible closeModal={onRequestClose}>
      <ModalPanel>
        <ScrollView
          alwaysBounceVertical={false}
          contentContainerStyle={tw.style('p-4 gap-5')}
          style={tw.style('shrink')}
        >
          <Text style={tw.style('title')}>{translate('selectRedeemMethod')}</Text>
          {offered.map(({ id, identifier, bankName, vendorStatus }) => (
            <RedeemMethodItem
              key={id}
              checked={id === marked?.id}
              accNumber={identifier}
              bankName={bankName}
              status={vendorStatus}
              onClick={() => mark(id)}
              onDeleteClick={() => askAbout(id)}
            />
          ))}
          <AddAccountRow
            disabled={offered.length >= (maximumBankAccounts ?? Number.POSITIVE_INFINITY)}
          />
        </ScrollView>
        <Button
          text={translate('done')}
          textSize="body1"
          bgColour="success"
          textColor="white"
          disabledTextColour="white"
          disabled={!marked}
          onClick={apply}
          containerStyle="mx-4 mb-4 h-12 rounded-lg"
        />
      </ModalPanel>
      {doomed && (
        <CardDeleteConfirmationModal
          bank={doomed}
          onRequestClose={() => askAbout(undefined)}
          onDelete={() => deleteAccount(doomed.id)}
          isDeleting={isDeleting}
        />
      )}
    </ModalWrapper>
  );
}
