import { useOrientation } from '../../app/hooks/useOrientation';
import { useIsInLivestream } from '../../ui/shells/useIsInLivestream';

/** Over a live stream the page takes half of a turned screen. */
export function usePageWidth(): number {
  const { width, isLandscape } = useOrientation();
  const isAtItsSide = useIsInLivestream() && isLandscape;
  return isAtItsSide ? width / 2 : width;
}
