/*
 * Fills a StoryCard with announced streams. A tap on one goes through useCardTap to openSchedule,
 * and the status that comes back is written into the feed's store for just that item; the reminder
 * button writes there directly.
 */
import { memo } from 'react';
import { useLiveExploreStoreApi } from '../feed/feedStore';
import type { ExploreCardItem } from '../types';
import type { CardProps } from './cardFrame';
import { ScheduleCardItem } from './ScheduleCardItem';
import { StoryCard } from './StoryCard';
import { useCardTap } from './useCardTap';
import { useOpenSchedule } from './useOpenSchedule';

/** Live streams that are announced, and take turns. */
export const ScheduleCard = memo(function ScheduleCard(props: CardProps) {
  const { data, index } = props;
  const feed = useLiveExploreStoreApi();
  const tap = useCardTap(props);
  // isOpening goes on to StoryCard, which then takes no touches, rests its carousel and shows a
  // loading icon.
  const { openSchedule, isOpening } = useOpenSchedule();

  // The tap supplies isWanted, which is passed on so that openSchedule can ask later whether the
  // viewer still wants this. The item is named by card and item id, since another story may have
  // its turn when the status arrives.
  const open = (item: ExploreCardItem) =>
    tap(item, (isWanted) =>
      openSchedule(isWanted, item.itemMeta?.scheduleMeta?.scheduleId, (status) =>
        feed.getState().setReminderActionFromSchedule(status, data.cardId, item.itemId),
      ),
    );

  return (
    <StoryCard
      {...props}
      isOpening={isOpening}
      renderItem={(item) => (
        <ScheduleCardItem
          cardItem={item}
          cardIndex={index}
          isSingleScheduleItem={data.cardItems?.length === 1}
          onPress={() => open(item)}
          toggleReminder={() => feed.getState().setReminderAction(data.cardId, item.itemId)}
        />
      )}
    />
  );
});
