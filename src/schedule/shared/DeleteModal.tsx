/*
 * Fills the generic modal with the question that precedes a deletion. Visibility and the running
 * deletion are the caller's state, and the presses only call back, so nothing is deleted or hidden
 * from here.
 */
import { GenericModal } from '../../ui/modals/GenericModal';

interface DeleteModalProps {
  deleteEventModalVisible: boolean;
  /**
   * Serves both the left button and the modal's own way of closing.
   */
  closeDeleteModal: () => void;
  /** Nobody but its creator has seen it yet. */
  deleteEventUnderReview?: boolean;
  /**
   * Can't be pressed while `isDeleting` is set; the left button is not disabled by it.
   */
  deleteCtaClick: () => void;
  /** The deletion runs. */
  isDeleting?: boolean;
}

const PUBLIC = {
  description:
    'Deleting this event might disappoint your fans a little. Are you sure about deleting this event?',
  leftCtaText: 'Cancel',
  ctaText: 'Delete',
};

/**
 * Has the same keys as `PUBLIC`, since either one is spread into the modal's data beside the
 * heading.
 */
const UNDER_REVIEW = {
  description: 'You will not be able to retrieve it. Are you sure?',
  leftCtaText: 'No',
  ctaText: 'Yes',
};

/** Asks once more before a schedule is deleted. */
export const DeleteModal = ({
  deleteEventModalVisible,
  closeDeleteModal,
  deleteEventUnderReview = false,
  deleteCtaClick,
  isDeleting = false,
}: DeleteModalProps) => (
  <GenericModal
    visible={deleteEventModalVisible}
    closeModal={closeDeleteModal}
    data={{
      heading: 'Delete Schedule live?',
      ...(deleteEventUnderReview ? UNDER_REVIEW : PUBLIC),
    }}
    buttonStacked
    leftCtaClick={closeDeleteModal}
    leftCtaProps={{ textSize: 'body2Bold' }}
    ctaClick={deleteCtaClick}
    ctaProps={{
      textSize: 'body2Bold',
      textColor: 'error',
      disabled: isDeleting,
      disabledBgColour: 'surface',
      disabledTextColour: 'disabled',
    }}
  />
);
