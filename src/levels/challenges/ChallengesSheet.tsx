import type { ReactNode } from 'react';
import { useReferrer } from '../../app/router/referrer';
import { BottomSheet } from '../../ui/BottomSheet';
import { isReferrerProfileOptions } from '../../ui/hooks/isReferrerProfileOptions';
import { BlackPage } from '../../ui/shells/BlackPage';
import { LEVELS_SHEET_HEIGHT } from '../../ui/shells/LevelsWrapper';

/** A sheet wherever the user comes from, as high as the screen for who comes from a profile. */
export function ChallengesSheet({ children }: { children: ReactNode }) {
  const { referrer } = useReferrer();
  if (isReferrerProfileOptions(referrer)) return <BlackPage underHomeBar>{children}</BlackPage>;
  return (
    <BottomSheet animationEnabled style={['bg-black w-full', { height: LEVELS_SHEET_HEIGHT }]}>
      {children}
    </BottomSheet>
  );
}
