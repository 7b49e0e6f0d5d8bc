import { useAtomValue } from 'jotai';
import { useVgData } from '../../app/hooks/useVgData';
import { selectedGiftAtom } from '../trayValues';

interface Place {
  isFeedVg: boolean;
  source: string;
}

/** A gift on a video of the feed may come with a comment. */
export const takesComment = ({ isFeedVg, source }: Place) => isFeedVg && source === 'feed';

export function useOptionalCommentInfo() {
  const vgData = useVgData();
  const hasGift = useAtomValue(selectedGiftAtom) !== null;
  return { showOptionalComment: takesComment(vgData) && hasGift };
}
