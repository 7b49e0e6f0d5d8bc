import { useOneAtATime } from '../../app/hooks/useOneAtATime';
import { ImageUrls } from '../../ui/ImageUrls';
import { GenericModal } from '../../ui/modals/GenericModal';
import { type SavedToken, savedTokenDetails } from './savedMethods';

/** What is to be removed, and how far the user has come with it. */
export interface RemovalStep {
  token: SavedToken;
  isAsked: boolean;
}

interface RemovalDialogProps {
  step: RemovalStep | null;
  setStep: (step: RemovalStep | null) => void;
  remove: (token: SavedToken) => void;
}

/** Offers to remove something, then asks whether the user is sure. */
export function RemovalDialog({ step, setStep, remove }: RemovalDialogProps) {
  const close = () => setStep(null);
  // One guard for both steps: the second tap on "Delete" would land on that of the question.
  const goOn = useOneAtATime(({ token, isAsked }: RemovalStep) => {
    if (!isAsked) return setStep({ token, isAsked: true });
    close();
    // Nobody waits for it: the user may go on and remove something else.
    remove(token);
  });
  if (!step) return null;
  const { token, isAsked } = step;

  // One modal for both: an iPhone doesn't show a second one while the first is on its way out.
  if (!isAsked) {
    return (
      <GenericModal
        visible
        closeModal={close}
        backgroundColor="transparent"
        data={{ ctaText: 'Delete' }}
        ctaClick={() => goOn(step)}
        ctaProps={{
          bgColour: 'surface',
          textColor: 'error',
          textSize: 'body2Bold',
          iconProps: { iconUrl: ImageUrls.DELETE, iconSize: '5', rightMargin: '2' },
        }}
      />
    );
  }
  const { heading, confirmText } = savedTokenDetails[token.tokenType];
  return (
    <GenericModal
      visible
      closeModal={close}
      data={{
        heading,
        description: confirmText,
        highlightedDescription: token.tokenName,
        leftCtaText: 'Cancel',
        ctaText: 'Delete',
      }}
      buttonStacked
      leftCtaClick={close}
      ctaClick={() => goOn(step)}
      ctaProps={{ textColor: 'error' }}
    />
  );
}
