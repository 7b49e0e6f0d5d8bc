/*
 * Puts its content either in a sheet of fixed height or on a full black page, depending on the
 * live stream and the referrer in the path.
 */
import type { ReactNode } from 'react';
import { isAndroid } from '../../app/constants';
import { useReferrer } from '../../app/router/referrer';
import { BottomSheet } from '../BottomSheet';
import { isReferrerProfileOptions } from '../hooks/isReferrerProfileOptions';
import { SCREEN_HEIGHT } from '../normalize';
import type { StyleInput } from '../tw';
import { BlackPage } from './BlackPage';
import { useIsInLivestream } from './useIsInLivestream';

interface LevelsWrapperProps {
  children: ReactNode;
  style?: StyleInput;
}

/**
 * On a screen 800 points high this is 720 on Android and 680 elsewhere.
 */
export const LEVELS_SHEET_HEIGHT = SCREEN_HEIGHT * (isAndroid ? 0.9 : 0.85);

/** A sheet over a live stream or the live spot; the whole screen for who comes from a profile. */
export function LevelsWrapper({ children, style }: LevelsWrapperProps) {
  const { referrer } = useReferrer();
  // The hook stands before `||` so that it runs at every render. Behind it, a change of referrer
  // would change the order of hooks.
  const isOverLive = useIsInLivestream() || referrer === 'live_spot';

  if (!isOverLive || isReferrerProfileOptions(referrer)) {
    return (
      <BlackPage underHomeBar style={style}>
        {children}
      </BlackPage>
    );
  }
  return (
    <BottomSheet style={['bg-black w-full', { height: LEVELS_SHEET_HEIGHT }, style]}>
      {children}
    </BottomSheet>
  );
}
