interface IdCollectionWarningScreenProps {
  visible: boolean;
  hideModal: () => void;
}

/** Asks whoever wants to leave without having sent the document. */
export function IdCollectionWarningScreen(_: IdCollectionWarningScreenProps) {
  return null;
}
