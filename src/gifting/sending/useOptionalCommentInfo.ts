import { useAtomValue } from 'jotai';
import { useVgData } from '../../app/hooks/useVgData';
import { selectedGiftAtom } from '../trayValues';

/** A gift on a video of the feed may come with a comment. */
export function useOptionalCommentInfo() {
  const { isFeedVg, source } = useVgData();
  const hasGift = useAtomValue(selectedGiftAtom) !== null;
  return { showOptionalComment: isFeedVg && hasGift && source === 'feed' };
}
