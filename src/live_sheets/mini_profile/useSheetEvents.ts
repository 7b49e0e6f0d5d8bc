import { useEffect, useEffectEvent } from 'react';
import { EventModule } from '../../app/analytics/EventModule';
import type { MiniProfileRecord } from './types';
import { useMiniProfileData } from './useMiniProfileData';

const MINI_PROFILE = 724;

/** Tells when a member is shown and when no longer, and gives the way to tell what was pressed. */
export function useSheetEvents(record: MiniProfileRecord) {
  const sheet = useMiniProfileData();
  const gift = record.comment?.content?.giftMeta;

  const track = (action: string) =>
    EventModule.trackLivestreamEvents({
      eventId: MINI_PROFILE,
      action,
      comment_id: sheet.commentId ?? '',
      index: sheet.position,
      commentAuthor: sheet.memberId ?? '',
      comment_type: sheet.commentType,
      gift_name: gift?.name,
      gift_category_name: gift?.category,
    });

  const onShown = useEffectEvent(() => {
    track('widget_clicked');
    // By then the host may have put another member into the component data.
    return () => track('widget_closed');
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each record counts by itself
  useEffect(() => onShown(), [record]);

  return { trackAction: (code: string) => track(`widget_action_clicked : ${code}`) };
}
