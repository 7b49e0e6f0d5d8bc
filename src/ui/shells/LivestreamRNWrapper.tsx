import { BottomSheet } from '../BottomSheet';
import type { SafeAreaViewWrapperProps } from '../SafeAreaViewWrapper';
import { BlackPage } from './BlackPage';
import { useIsInLivestream } from './useIsInLivestream';

/** A sheet over a live stream, the whole screen elsewhere. */
export function LivestreamRNWrapper({
  children,
  underHomeBar,
}: Omit<SafeAreaViewWrapperProps, 'style'>) {
  return useIsInLivestream() ? (
    <BottomSheet style="h-[85%]">{children}</BottomSheet>
  ) : (
    <BlackPage underHomeBar={underHomeBar}>{children}</BlackPage>
  );
}
