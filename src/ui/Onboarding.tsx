import { ModalPanel } from './modals/ModalPanel';
import { ModalWrapper } from './modals/ModalWrapper';
import { OnboardingSlides, type SlidesProps } from './OnboardingSlides';

export interface OnboardingProps extends Partial<SlidesProps> {
  isVisible?: boolean;
  /** Draws over the current screen instead of in a window of its own. */
  useView?: boolean;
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
