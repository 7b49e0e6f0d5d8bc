import type { ReactNode } from 'react';
import { BottomSheet } from '../BottomSheet';
import { BlackPage } from './BlackPage';
import { useIsInLivestream } from './useIsInLivestream';

/** A sheet over a live stream, the whole screen elsewhere. Ends in a list. */
export function LivestreamRNWrapper({ children }: { children: ReactNode }) {
  return useIsInLivestream() ? (
    <BottomSheet style="h-[85%]">{children}</BottomSheet>
  ) : (
    <BlackPage underHomeBar>{children}</BlackPage>
  );
}
