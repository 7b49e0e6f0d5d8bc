import { translate } from '../../app/texts';
import { CustomDialog } from '../../ui/dialogs/CustomDialog';
import { GenericModal } from '../../ui/modals/GenericModal';
import { TransactionDetails, type TransactionDetailsProps } from './TransactionDetails';

interface TransactionDetailModalProps extends TransactionDetailsProps {
  modalVisible: boolean;
  /** Called with false when the user closes it. */
  setModalVisible: (visible: boolean) => void;
  /** Only tells how long the money may take. */
  isCashoutPending?: boolean;
}

export function TransactionDetailModal({
  modalVisible,
  setModalVisible,
  isCashoutPending = false,
  ...details
}: TransactionDetailModalProps) {
  const close = () => setModalVisible(false);
  if (isCashoutPending) {
    return (
      <CustomDialog
        // It is opened by a row, and covers more than that.
        useView={false}
        visible={modalVisible}
        setVisible={setModalVisible}
        title={translate('cash_out_pending')}
        description={translate('cash_out_pending_desc')}
        buttons={[{ title: translate('understood'), onPress: close }]}
      />
    );
  }
  return (
    <GenericModal
      visible={modalVisible}
      closeModal={close}
      data={{ heading: translate('transactionDetail') }}
      ctaProps={{ containerStyle: 'hidden' }}
    >
      <TransactionDetails {...details} />
    </GenericModal>
  );
}
