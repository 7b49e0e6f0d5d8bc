import { useSetAtom } from 'jotai';
import { useEffect, useEffectEvent } from 'react';
import { useBackHandler } from '../../app/router/useBackHandler';
import { type Standing, trackLevels } from '../trackLevels';
import { showCreatorLevelUpPopupAtom, showLevelUpPopupAtom } from '../values';

/** What both greetings do: they tell that they are shown, and close for good, also by the back button. */
export function useGreeting(standing: Standing): () => void {
  const showToViewer = useSetAtom(showLevelUpPopupAtom);
  const showToCreator = useSetAtom(showCreatorLevelUpPopupAtom);

  const tellShown = useEffectEvent(() =>
    trackLevels({ onboardingEnabled: true, onboardingType: 'level_up' }, standing),
  );
  useEffect(() => tellShown(), []);

  function close() {
    showToViewer(false);
    showToCreator(false);
  }
  useBackHandler({
    onBackPressed() {
      close();
      return true;
    },
  });
  return close;
}
