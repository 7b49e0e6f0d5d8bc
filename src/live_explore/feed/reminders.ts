import { ErrorHandler } from '../../app/errors/ErrorHandler';
import type { ReminderStatus } from '../../app/host/LivestreamModule';
import { Toast } from '../../app/host/Toast';
import { getUserId } from '../../app/user/identity';
import { arrived } from '../../schedule/arrived';
import { hasReminder } from '../../schedule/details';
import { ScheduleLivestreamService } from '../../schedule/service';
import type { ExploreCard, ExploreCardItem } from '../types';

/** As far as it was changed on this page. */
interface Reminder {
  /** What the server said last. */
  confirmed?: string;
  /** What the viewer has chosen, while the server still has to hear of it. */
  wanted?: ReminderStatus;
  changedAt: number;
}

type Cards = ExploreCard[];

const statusOf = ({ itemMeta }: ExploreCardItem) => itemMeta?.subscriptionMeta?.status;

const scheduleIdOf = ({ itemId, itemMeta }: ExploreCardItem) =>
  itemMeta?.scheduleMeta?.scheduleId || itemId;

/** The viewer's reminders of one list. `update` changes the cards on the screen. */
export function createReminders(update: (change: (cards: Cards) => Cards) => void) {
  const reminders = new Map<string, Reminder>();

  function withReminder(item: ExploreCardItem, since: number): ExploreCardItem {
    const reminder = reminders.get(scheduleIdOf(item));
    if (!reminder || !(reminder.wanted || reminder.changedAt >= since)) return item;
    const status = reminder.wanted ?? reminder.confirmed;
    if (status === statusOf(item)) return item;
    const subscriptionMeta = { ...item.itemMeta?.subscriptionMeta, status };
    return { ...item, itemMeta: { ...item.itemMeta, subscriptionMeta } };
  }

  /** Cards that were asked for at this moment know nothing of later changes. */
  const withChangesSince = (since: number, cards: Cards): Cards =>
    cards.map((card) => {
      const cardItems = card.cardItems?.map((item) => withReminder(item, since));
      const isSame = !cardItems?.some((item, index) => item !== card.cardItems?.[index]);
      return isSame ? card : { ...card, cardItems };
    });

  function change(scheduleId: string, news: Omit<Reminder, 'changedAt'>) {
    const changedAt = Date.now();
    reminders.set(scheduleId, { ...news, changedAt });
    update((cards) => withChangesSince(changedAt, cards));
  }

  /** One request at a time: two that overtake each other would leave what nobody wanted. */
  async function tellServer(scheduleId: string, action: ReminderStatus): Promise<void> {
    const userId = getUserId();
    const isTaken = await send(scheduleId, action);
    const { wanted, confirmed } = reminders.get(scheduleId) ?? {};
    // The next user has reminders of their own; and the schedule's page may have had the last word.
    if (getUserId() !== userId || !wanted) return;
    const known = isTaken ? action : confirmed;
    if (wanted !== action) {
      change(scheduleId, { wanted, confirmed: known });
      return tellServer(scheduleId, wanted);
    }
    change(scheduleId, { confirmed: known });
    if (!isTaken) Toast.show('Remind status could not be changed', Toast.SHORT);
  }

  return {
    withChangesSince,

    /** Sets it or takes it back. The card shows that before the server answers. */
    async toggle(item: ExploreCardItem) {
      const scheduleId = scheduleIdOf(item);
      const status = statusOf(item);
      const wanted = status === 'SUBSCRIBE_CURRENT' ? 'UNSUBSCRIBE_CURRENT' : 'SUBSCRIBE_CURRENT';
      const before = reminders.get(scheduleId);
      change(scheduleId, { wanted, confirmed: before?.wanted ? before.confirmed : status });
      if (!before?.wanted) await tellServer(scheduleId, wanted);
    },

    /** The server has confirmed this elsewhere. */
    confirm: (item: ExploreCardItem, status: ReminderStatus) =>
      change(scheduleIdOf(item), { confirmed: status }),
  };
}

/** Whether the server has taken it. */
async function send(scheduleId: string, action: ReminderStatus): Promise<boolean> {
  const isWanted = action === 'SUBSCRIBE_CURRENT';
  const request = ScheduleLivestreamService.subscribeScheduleEvent({
    action,
    entityType: isWanted ? 'LIVESTREAM_SCHEDULE' : undefined,
    entityId: scheduleId,
    metaData: { scheduleId },
  });
  try {
    await arrived(request, scheduleId, (schedule) => hasReminder(schedule) === isWanted);
    return true;
  } catch (error) {
    ErrorHandler.reportStringError('Error in setReminderAction', error);
    return false;
  }
}
