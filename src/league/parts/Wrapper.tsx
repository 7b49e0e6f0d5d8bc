import type { ReactNode } from 'react';
import { isAndroid } from '../../app/constants';
import { useOrientation } from '../../app/hooks/useOrientation';
import { BottomSheet } from '../../ui/BottomSheet';
import { BlackPage } from '../../ui/shells/BlackPage';
import { useIsInLivestream } from '../../ui/shells/useIsInLivestream';

/** A black page of the league: a sheet over a live stream, the whole screen elsewhere. */
export function Wrapper({ children }: { children: ReactNode }) {
  const { height } = useOrientation();
  const page = <BlackPage underHomeBar>{children}</BlackPage>;
  if (!useIsInLivestream()) return page;

  // Five sixths of the screen, in the sheet's steps of 4 points. Whole ones: with a part of a point,
  // the page would show above the header that floats over it.
  const steps = Math.round(height / (isAndroid ? 4.8 : 5));
  return (
    // Its least height alone would let a long page grow over the live stream.
    <BottomSheet customHeight={steps} style={{ height: steps * 4 }}>
      {page}
    </BottomSheet>
  );
}
