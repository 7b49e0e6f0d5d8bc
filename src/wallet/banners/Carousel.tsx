import type { ButtonProps } from '../../ui/Button';
import type { StyleInput } from '../../ui/tw';
import type { WalletBanner } from '../types';

interface CarouselProps {
  data: { images?: WalletBanner[] };
  /** False: it stays on the last slide. */
  infiniteLoop?: boolean;
  /** Of a slide, in points. */
  width?: number;
  /** There is a button under the slides only with these. They win over the texts below. */
  buttonProps?: ButtonProps;
  nonLastButtonText?: string;
  lastSlideButtonText?: string;
  buttonLastSlideAction?: () => void;
  viewStyle?: StyleInput;
  imageStyle?: StyleInput;
  slideViewWrapperStyle?: StyleInput;
  dotsStyle?: StyleInput;
}

export function Carousel(_props: CarouselProps) {
  return null;
}
