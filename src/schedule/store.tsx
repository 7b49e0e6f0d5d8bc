/*
 * Holds the state of one schedule's page in a zustand store and hands that store down through
 * React context. fetchSchedule fills the schedule, and the other actions read it back through
 * get() and patch parts of it, so without a loaded schedule they leave it alone. Patches are laid
 * over the newest state, so that requests running side by side keep each other's changes. The
 * reminder is shown as changed before the server agrees and is put back when the request fails.
 */
import { createContext, type ReactNode, useContext, useState } from 'react';
import { createStore, type StoreApi, useStore } from 'zustand';
import { ErrorHandler } from '../app/errors/ErrorHandler';
import { LivestreamModule, type ReminderStatus } from '../app/host/LivestreamModule';
import { Toast } from '../app/host/Toast';
import { followToggle } from '../app/user/followToggle';
import { getUserId } from '../app/user/identity';
import { userService } from '../app/user/userService';
import { useUserStore } from '../app/user/userStore';
import { arrived } from './arrived';
import { hasReminder, isFollowed, reminderOf, reminderRequest } from './details';
import { ScheduleLivestreamService } from './service';
import type { ScheduleDetails, ScheduleRecord } from './types';

export interface ScheduleEventStore {
  schedule: ScheduleDetails | null;
  scheduleLoading: boolean;
  error: boolean;
  /** The reminder is being changed. */
  subscribeLoading: boolean;
  /** How far the host is with each schedule's teaser, as it told last. */
  scheduleTeaserStatuses: Record<string, string | undefined>;

  fetchSchedule: (id: string) => Promise<void>;
  /** Takes over the teaser alone, while the rest of the page stays as it is. */
  renewTeaser: (renewed: ScheduleRecord) => void;
  checkLiveStreamStatusPing: () => Promise<void>;
  setScheduleTeaserStatus: (scheduleId: string, status: string) => void;
  /** Follows the creator, or no longer. */
  followUser: () => Promise<void>;
  /** Sets the reminder, or takes it back. Yields what was done, if anything. */
  subscribeEvent: () => Promise<ReminderStatus | undefined>;
}

/** Of one screen: each schedule's page has its own, so no late answer lands on another schedule. */
export const createScheduleEventStore = () =>
  createStore<ScheduleEventStore>((set, get) => {
    // Reads the schedule at the moment of writing, not before an await, so a teaser renewed during
    // a request survives. The merge is one level deep: a part that holds data replaces the whole
    // record.
    function change(part: Partial<ScheduleDetails>) {
      const { schedule } = get();
      if (schedule) set({ schedule: { ...schedule, ...part } });
    }
    // Goes one level deeper than change, for the fields of data. Nested objects such as
    // livestreamInfo are still replaced whole, so a caller spreads the known one itself.
    function changeRecord(part: Partial<ScheduleRecord>) {
      const { schedule } = get();
      if (schedule) change({ data: { ...schedule.data, ...part } });
    }

    // Reads and writes the follow state in this store. A write puts the number 1 or 0 into f and
    // keeps the host's name and handle.
    const toggleFollow = followToggle({
      read: () => isFollowed(get().schedule?.hostMeta),
      write: (_, follows) =>
        change({ hostMeta: { ...get().schedule?.hostMeta, f: follows ? 1 : 0 } }),
    });

    return {
      schedule: null,
      scheduleLoading: true,
      error: false,
      subscribeLoading: false,
      scheduleTeaserStatuses: {},

      // The former schedule stays in place during loading and after a failure, so error can be
      // true beside an older schedule. A failed request is reported here and does not reject the
      // promise.
      async fetchSchedule(scheduleId) {
        set({ scheduleLoading: true, error: false });
        try {
          const schedule = await ScheduleLivestreamService.getSchedule({ scheduleId });
          set({ schedule, scheduleLoading: false });
        } catch (error) {
          set({ error: true, scheduleLoading: false });
          ErrorHandler.reportStringError('schedule Event fetch failure', error);
        }
      },

      renewTeaser({ scheduleId, teaser }) {
        // A record of another schedule is ignored. One that comes without a teaser clears the
        // present one, as the undefined value is spread over it.
        if (scheduleId === get().schedule?.data.scheduleId) changeRecord({ teaser });
      },

      async checkLiveStreamStatusPing() {
        const { scheduleId } = get().schedule?.data ?? {};
        if (!scheduleId) return;
        try {
          const answer = await ScheduleLivestreamService.scheduleCurrentStatusPing([scheduleId]);
          // One id was sent, so the first entry is the one that counts. Without a status nothing
          // is written and the known one stays.
          const { status, livestreamLink } = answer.data?.[0]?.livestreamInfo ?? {};
          if (!status) return;
          // Read after the await, so that the spread below starts from the newest live stream
          // info.
          const known = get().schedule?.data.livestreamInfo;
          // Before the live stream is on, there may be no link to fetch.
          const link = known?.livestreamLink || livestreamLink;
          // A link that is already known wins over the one in the answer; an empty one counts as
          // none.
          changeRecord({
            livestreamInfo: { ...known, livestreamStatus: status, livestreamLink: link },
          });
        } catch (error) {
          ErrorHandler.reportStringError('schedule Event Ping Failed', error);
        }
      },

      setScheduleTeaserStatus(scheduleId, status) {
        if (!scheduleId) return;
        // The updater form adds to the statuses as they are at this moment, so those of other
        // schedules stay.
        set(({ scheduleTeaserStatuses }) => ({
          scheduleTeaserStatuses: { ...scheduleTeaserStatuses, [scheduleId]: status },
        }));
      },

      async followUser() {
        const { scheduleId = '', hostId } = get().schedule?.data ?? {};
        if (!hostId) return;
        const { setFollowUserList } = useUserStore.getState();
        try {
          // The last argument compares with the wanted state, so one test serves both directions:
          // for follow = false it holds once the host no longer counts as followed.
          await toggleFollow(hostId, (follow) =>
            arrived(
              userService.followUser(hostId, follow, FOLLOW_SOURCE, { isQuiet: true }),
              scheduleId,
              ({ hostMeta }) => isFollowed(hostMeta) === follow,
            ),
          );
        } catch (error) {
          Toast.show('Follow user failed', Toast.SHORT);
          ErrorHandler.reportStringError('follow user failed', error);
        }
        // The platform's boards believe their own marks more than their server.
        setFollowUserList({ [hostId]: isFollowed(get().schedule?.hostMeta) });
      },

      async subscribeEvent() {
        // subscribeLoading is the lock against a second press. Nothing is awaited between this
        // check and setting it, so two presses cannot both pass.
        const { schedule, subscribeLoading } = get();
        if (!schedule?.data.hostId || subscribeLoading) return;
        const { scheduleId, hostId } = schedule.data;
        const before = schedule.subscriptionDetails;
        const status = reminderOf(schedule);
        // Built before the schedule is changed below, since the request has to start from the
        // state that the user saw when pressing.
        const request = reminderRequest(schedule);
        const { action } = request;
        const userId = getUserId();
        // Used twice: with the schedule's own id until the server answers, then with the
        // subscriptionId from the answer.
        const reminder = (entityId?: string) => ({
          data: [{ entityId, hostId, status: 'SUBSCRIBE_CURRENT' }],
        });

        set({ subscribeLoading: true });
        // The button shows what it was pressed for, before the server answers.
        change({ subscriptionDetails: status ? undefined : reminder(scheduleId) });
        try {
          const answer = await arrived(
            ScheduleLivestreamService.subscribeScheduleEvent(request),
            scheduleId,
            (now) => hasReminder(now) === (action === 'SUBSCRIBE_CURRENT'),
          );
          // The host would take it for a reminder of whoever has logged in meanwhile.
          if (getUserId() !== userId) return;
          // Stands behind the await, so a request that fails never changes the host's reminder.
          LivestreamModule.updateReminder(action, scheduleId);
          change({
            subscriptionDetails:
              action === 'SUBSCRIBE_CURRENT' ? reminder(answer?.subscriptionId) : undefined,
          });
          return action;
        } catch (error) {
          change({ subscriptionDetails: before });
          Toast.show('Remind status could not be changed', Toast.SHORT);
          ErrorHandler.reportStringError('remind failed', error);
        } finally {
          // Also runs after the early return for a changed user, which would otherwise leave the
          // button locked.
          set({ subscribeLoading: false });
        }
      },
    };
  });

/**
 * followUser reads this only when it is called, so it may be declared below the store that uses
 * it.
 */
const FOLLOW_SOURCE = { currentScreen: 'schedule_landing', referrer: 'schedule_follow_button' };

type StoreOfScreen = StoreApi<ScheduleEventStore>;

const StoreContext = createContext<StoreOfScreen | null>(null);

interface ProviderProps {
  createStore: () => StoreOfScreen;
  children: ReactNode;
}

export function ScheduledEventStoreProvider({ createStore, children }: ProviderProps) {
  // Keeps the store of the first render. A different createStore passed later is ignored, so the
  // state outlives redraws.
  const [store] = useState(createStore);
  return <StoreContext value={store}>{children}</StoreContext>;
}

/**
 * Gives the store itself without subscribing, so a component that uses only this is not drawn
 * again when the state changes.
 */
export function useScheduleEventStoreApi(): StoreOfScreen {
  const store = useContext(StoreContext);
  if (!store) throw new Error('There is no schedule store above this component');
  return store;
}

/** Reads one field, and draws again only when that changes. */
export const useScheduleEventStore = <Value,>(read: (state: ScheduleEventStore) => Value) =>
  useStore(useScheduleEventStoreApi(), read);
