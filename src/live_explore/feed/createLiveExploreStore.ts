import { createStore, type StoreApi } from 'zustand';
import { ErrorHandler } from '../../app/errors/ErrorHandler';
import type { ReminderStatus } from '../../app/host/LivestreamModule';
import { getUserId } from '../../app/user/identity';
import { StyledImage } from '../../ui/StyledImage';
import {
  liveExploreCardViewEvent,
  liveExploreFailedEvent,
  liveExploreOpenedEvent,
  liveExploreRefreshEvent,
  liveExploreRenderedEvent,
} from '../events';
import { feedHeaders } from '../feedHeaders';
import { LiveExploreService } from '../service';
import type { CardType, ExploreCard, ExploreItemRef, FeedCategory } from '../types';
import type { ExploreBaseData } from '../visit';
import { keepSame, mergeSync } from './mergeSync';
import { newCards } from './newCards';
import { createReminders } from './reminders';

/** The feed of one category. */
export interface LiveExploreStore {
  readonly category: FeedCategory;
  /** The host changes the visit while the page is open. */
  readonly readVisit: () => ExploreBaseData;
  data: ExploreCard[];
  /** A first load or a rebuild is running. */
  loading: boolean;
  /** The last of them, or a refresh, has failed. */
  error: boolean;
  fetchMoreLoading: boolean;
  /**
   * False after a page that failed or brought nothing new. The server doesn't say where a feed ends:
   * from then on only the viewer asks for more.
   */
  hasMore: boolean;
  isRefreshing: boolean;

  setUserLangInStore: (language: string) => void;
  fetchLiveExplore: () => Promise<void>;
  fetchMoreLiveExplore: () => Promise<void>;
  refreshLiveExplore: () => Promise<void>;
  /** Begins the list anew with the live streams that the host's feed has handed back. */
  createExploreListFromExisting: (itemIds: string[]) => Promise<void>;
  /** Counts the first item of each of these cards as seen, once per list. */
  markLiveStreamsSeen: (positions: Iterable<number>) => void;
  markBannerScheduleSeen: (cardIndex: number, itemIndex: number) => void;
  /** Brings what the viewer has seen up to date. */
  syncSeenLives: () => Promise<void>;
  /** Sets the viewer's reminder, or takes it back. */
  setReminderAction: (cardId: string, itemId: string) => Promise<void>;
  /** The schedule's own page has changed it. */
  setReminderActionFromSchedule: (status: ReminderStatus, cardId: string, itemId: string) => void;
  /** The page is gone: cards that arrive now are seen by nobody. */
  close: () => void;
}

export type LiveExploreStoreApi = StoreApi<LiveExploreStore>;

export const createLiveExploreStore = (
  category: FeedCategory,
  readVisit: LiveExploreStore['readVisit'],
) =>
  createStore<LiveExploreStore>((set, get) => {
    let userLang = '';
    /** The number of the list that was begun last. */
    let newestList = 0;
    /** What the viewer has seen of it, by item id. */
    const seenItems = new Map<string, CardType>();
    /** What has left it. The server may still send these with a later page. */
    const endedIds = new Set<string>();
    const reminders = createReminders((change) => set(({ data }) => ({ data: change(data) })));

    /** Tells, when an answer comes, whether what is asked now still counts by then. */
    function newestOnly() {
      const list = newestList;
      const userId = getUserId();
      return () => list === newestList && userId === getUserId();
    }

    async function fetchCards(isFirst: boolean, existingList?: ExploreItemRef[]) {
      const askedAt = Date.now();
      const visit = readVisit();
      const { data } = await LiveExploreService.fetchLiveExplore({
        userLang,
        firstFetch: isFirst,
        screencast_livestream: visit.screencast_livestream,
        existingList,
        headers: feedHeaders(visit, category),
      });
      return reminders.withChangesSince(askedAt, data?.cards ?? []);
    }

    /** Yields whether the cards came. Nothing if they come too late: a newer list is on its way. */
    async function beginList(failure: string, existingList?: ExploreItemRef[]) {
      newestList += 1;
      const isNewest = newestOnly();
      // A page of the old list must not hold up the first one of the new list.
      set({ fetchMoreLoading: false });
      try {
        const answer = await fetchCards(true, existingList);
        if (!isNewest()) return;
        const shown = new Map(get().data.map((card) => [card.cardId, card]));
        const cards = newCards(answer).map((card) => keepSame(shown.get(card.cardId), card));
        seenItems.clear();
        endedIds.clear();
        set({ data: cards, hasMore: true, error: false, loading: false, isRefreshing: false });
        preloadPictures(cards);
        get().markLiveStreamsSeen([0, 1, 2, 3, 4, 5]);
        return true;
      } catch (error) {
        if (!isNewest()) return;
        set({ error: true, loading: false, isRefreshing: false });
        ErrorHandler.reportStringError(failure, error);
        return false;
      }
    }

    function countSeen(cardIndex: number, itemIndex: number) {
      const card = get().data[cardIndex];
      const item = card?.cardItems?.[itemIndex];
      if (!card || !item?.itemId || seenItems.has(item.itemId)) return;
      seenItems.set(item.itemId, card.cardType);
      liveExploreCardViewEvent({ visit: readVisit(), card, cardIndex, item, category });
    }

    function findItem(cardId: string, itemId: string) {
      const card = get().data.find((other) => other.cardId === cardId);
      return card?.cardItems?.find((item) => item.itemId === itemId);
    }

    return {
      category,
      readVisit,
      data: [],
      loading: true,
      error: false,
      fetchMoreLoading: false,
      hasMore: true,
      isRefreshing: false,

      setUserLangInStore(language) {
        userLang = language;
      },

      async fetchLiveExplore() {
        const visit = readVisit();
        const startedAt = Date.now();
        liveExploreOpenedEvent(visit);
        set({ loading: true });
        const hasCards = await beginList('Live Explore Fetch failure');
        if (hasCards === undefined) return;
        const sendEvent = hasCards ? liveExploreRenderedEvent : liveExploreFailedEvent;
        sendEvent(visit, Date.now() - startedAt);
      },

      async fetchMoreLiveExplore() {
        const { fetchMoreLoading, loading, isRefreshing } = get();
        // The server counts the pages. One that the new list replaces would be missing there.
        if (fetchMoreLoading || loading || isRefreshing) return;
        const isNewest = newestOnly();
        set({ fetchMoreLoading: true });
        try {
          const answer = await fetchCards(false);
          if (!isNewest()) return;
          const { data } = get();
          const cards = newCards(answer, [...data.map(({ cardId }) => cardId), ...endedIds]);
          set({ data: [...data, ...cards], hasMore: cards.length > 0, fetchMoreLoading: false });
          preloadPictures(cards);
          get().markLiveStreamsSeen([0, 1, 2].map((place) => data.length + place));
        } catch (error) {
          if (!isNewest()) return;
          set({ hasMore: false, fetchMoreLoading: false });
          ErrorHandler.reportStringError('Fetch More Live Explore Failure', error);
        }
      },

      async refreshLiveExplore() {
        const visit = readVisit();
        set({ error: false, isRefreshing: true });
        if (!(await beginList('Refresh Live Explore Seen Failure'))) return;
        liveExploreRefreshEvent(visit, get().data[0]?.cardItems?.[0]?.itemId);
      },

      async createExploreListFromExisting(itemIds) {
        set({ loading: true });
        await beginList(
          'Error in createExploreListFromExisting',
          itemIds.map((cardItemId) => ({ cardItemId, cardType: 'LIVESTREAM_CARD' })),
        );
      },

      markLiveStreamsSeen(positions) {
        for (const position of positions) countSeen(position, 0);
      },

      markBannerScheduleSeen: countSeen,

      async syncSeenLives() {
        if (!seenItems.size) return;
        const isNewest = newestOnly();
        const askedAt = Date.now();
        const refs = [...seenItems].map(([cardItemId, cardType]) => ({ cardItemId, cardType }));
        try {
          const answer = await LiveExploreService.syncLives(
            refs,
            feedHeaders(readVisit(), category),
          );
          if (!isNewest()) return;
          const news = reminders.withChangesSince(askedAt, answer.data?.cards ?? []);
          const synced = mergeSync(get().data, news);
          for (const cardId of synced.endedIds) endedIds.add(cardId);
          set({ data: synced.data });
        } catch (error) {
          if (!isNewest()) return;
          ErrorHandler.reportStringError('Sync Live Explore Api Failure', error);
        }
      },

      async setReminderAction(cardId, itemId) {
        const item = findItem(cardId, itemId);
        if (item) await reminders.toggle(item);
      },

      setReminderActionFromSchedule(status, cardId, itemId) {
        const item = findItem(cardId, itemId);
        if (item) reminders.confirm(item, status);
      },

      close() {
        newestList += 1;
      },
    };
  });

/** The face of a card is there when somebody scrolls to it. */
const preloadPictures = (cards: ExploreCard[]) =>
  StyledImage.preload(
    cards.flatMap(({ cardItems }) => {
      const uri = cardItems?.[0]?.hostMeta?.profilePic;
      return uri ? { uri } : [];
    }),
  );
