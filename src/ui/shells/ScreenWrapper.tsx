import { memo, type ReactNode } from 'react';
import { screenHeight } from '../../app/device';
import { useBackHandler } from '../../app/router/useBackHandler';
import { BottomSheet, type BottomSheetProps } from '../BottomSheet';
import { ErrorScreen } from '../ErrorScreen';
import { LoadingScreen } from '../LoadingScreen';
import type { StyleInput } from '../tw';
import { BlackPage } from './BlackPage';
import { useIsFullScreen } from './useIsFullScreen';
import { useIsInLivestream } from './useIsInLivestream';

interface ScreenWrapperProps {
  children: ReactNode;
  /** It ends in a list. */
  underHomeBar?: boolean;
  loading?: boolean;
  error?: unknown;
  /** Tries again after an error. */
  onRefresh?: () => void;
  /** The header that stands above the loading and the error screen. */
  headerTxt?: string;
  headerTxtStyle?: StyleInput;
  headerStyle?: StyleInput;
  btmSheetStyle?: StyleInput;
  /** Laid over what the sheet gets from here. */
  wrapperProps?: BottomSheetProps;
}

/** A sheet, or the whole screen where the path says so. The hardware back button is the content's. */
export const ScreenWrapper = memo(function ScreenWrapper({
  children,
  underHomeBar,
  loading,
  error,
  onRefresh,
  btmSheetStyle,
  wrapperProps,
  ...header
}: ScreenWrapperProps) {
  const { isFullScreen } = useIsFullScreen();
  const isInLivestream = useIsInLivestream();
  const { closeAction, closeOrBack } = useBackHandler({ registerBackHandler: false });

  const page = (
    <BlackPage underHomeBar={underHomeBar}>
      {loading ? (
        <LoadingScreen showHeader {...header} />
      ) : error ? (
        <ErrorScreen showHeader {...header} onRefresh={onRefresh} />
      ) : (
        children
      )}
    </BlackPage>
  );
  if (isFullScreen) return page;

  return (
    <BottomSheet
      style={['w-full', { height: screenHeight * 0.85 }, btmSheetStyle]}
      containerStyle={isInLivestream ? 'bg-transparent' : 'bg-surface/70'}
      handleEmptyArea={isInLivestream ? closeAction : closeOrBack}
      {...wrapperProps}
    >
      {page}
    </BottomSheet>
  );
});
