import { ModalPanel } from './modals/ModalPanel';
import { ModalWrapper } from './modals/ModalWrapper';
import { OnboardingSlides } from './OnboardingSlides';

export interface Slide {
  title?: string;
  /** Of the picture. */
  url: string;
  text: string;
}

export interface OnboardingProps {
  isVisible?: boolean;
  data?: readonly Slide[];
  prevButtonText?: string;
  /** On every slide but the last. */
  nextButtonText?: string;
  startButtonText?: string;
  onClose?: () => void;
  /** Runs each time that the user comes to a later slide. */
  onNextSlide?: () => void;
  /** Draws over the current screen instead of in a window of its own. */
  useView?: boolean;
  heading?: string;
}

/** Slides that tell a newcomer what a page is for. Its owner hides it when it wants to close. */
export function Onboarding({
  isVisible = false,
  data = [],
  onClose = () => {},
  useView,
  ...slides
}: OnboardingProps) {
  return (
    <ModalWrapper visible={isVisible} closeModal={onClose} useView={useView}>
      <ModalPanel style="py-4">
        {/* Other slides start from their first. */}
        <OnboardingSlides
          {...slides}
          key={data.map(({ url }) => url).join()}
          data={data}
          onClose={onClose}
        />
      </ModalPanel>
    </ModalWrapper>
  );
}
