import { useState } from 'react';
import { statusOf } from '../../app/api/outcome';
import { serverMessage } from '../../app/api/serverMessage';
import { ErrorHandler } from '../../app/errors/ErrorHandler';
import { useIsOpen } from '../../app/hooks/useIsOpen';
import { useOneAtATime } from '../../app/hooks/useOneAtATime';
import { Launcher } from '../../app/host/Launcher';
import { Toast } from '../../app/host/Toast';
import { LivestreamService } from '../../app/LivestreamService';
import { translate } from '../../app/texts';
import type { MiniProfileTarget } from './types';

const changes = {
  PIN_COMMENT: LivestreamService.pinComment,
  UNPIN_COMMENT: LivestreamService.unpinComment,
  DELETE_COMMENT: LivestreamService.deleteComment,
};

export type CommentChange = keyof typeof changes;

/** Pins, unpins or deletes the comment, one of them at a time, and then closes the sheet. */
export function useCommentChange({ livestreamId, commentId }: MiniProfileTarget) {
  const [runningChange, setRunningChange] = useState<CommentChange | null>(null);
  const isOpen = useIsOpen();

  const changeComment = useOneAtATime(async (change: CommentChange) => {
    // It has succeeded, and the host is about to close the sheet.
    if (runningChange) return;
    setRunningChange(change);
    try {
      await changes[change]({ livestreamId, commentId });
      // By now the host may show something else in this root view.
      if (isOpen.current) Launcher.closeScreen();
    } catch (error) {
      // The server's own words may quote the comment or its author.
      ErrorHandler.reportStringError(`Mini profile: ${change} failed, status=${statusOf(error)}`);
      Toast.show(serverMessage(error) || translate('genericError'), Toast.SHORT);
      setRunningChange(null);
    }
  });

  return { runningChange, changeComment };
}
