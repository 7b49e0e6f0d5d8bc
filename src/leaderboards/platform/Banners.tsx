import { useOrientation } from '../../app/hooks/useOrientation';
import { Carousel } from '../../wallet/banners/Carousel';
import type { WalletBanner } from '../../wallet/types';

/** As wide as the page. Beside a live stream that is half of a turned screen. */
export function Banners({ images }: { images?: WalletBanner[] }) {
  const { width, isLandscape } = useOrientation();
  return <Carousel data={{ images }} width={(isLandscape ? width / 2 : width) - 32} />;
}
