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

/** Slides that tell a newcomer what a page is for. */
export function Onboarding(_props: OnboardingProps) {
  return null;
}
