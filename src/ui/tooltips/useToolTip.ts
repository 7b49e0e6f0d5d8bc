import { useEffect, useState } from 'react';
import { afterInteractions } from '../afterInteractions';
import { isToolTipVisible } from './toolTipRecords';

/**
 * Whether a hint shows. That is decided once, when the screen has come to rest after the owner's
 * first drawing, with what the owner passed then.
 */
export function useToolTip(
  id: string | undefined,
  /** In seconds; -1 leaves the hint until somebody hides it. */
  timeOut = 8,
  limit?: number,
  visibility = true,
  /** Called when the time is over, whether the hint was due or not. */
  onHide?: () => void,
  toolTipActive = false,
  /** Leaves the record and the time out of it. */
  persistent = false,
) {
  const [showToolTip, setShowToolTip] = useState(toolTipActive);

  // biome-ignore lint/correctness/useExhaustiveDependencies: decided once
  useEffect(() => {
    if (persistent || !visibility) return;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const callOff = afterInteractions(() => {
      isToolTipVisible(id, limit).then(setShowToolTip, () => {});
      if (timeOut === -1) return;
      timer = setTimeout(() => {
        setShowToolTip(false);
        onHide?.();
      }, timeOut * 1000);
    });
    return () => {
      callOff();
      clearTimeout(timer);
    };
  }, []);

  return { showToolTip, setShowToolTip };
}
