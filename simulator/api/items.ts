/*
 * Answers requests about a user's own store items: lists them, switches them on and off, collects
 * new ones and counts uses. The handlers reach the items through itemsOf, which picks the sender's
 * list from ownedItems and first drops what has ended, so even a read can change the state. Writes
 * go straight to the stored objects, and the next summary or tab page shows them. entryOf turns a
 * stored item into the shape that is sent. The switches in itemDesk decide what is refused and
 * whether the list looks empty.
 */
import type {
  ItemAction,
  UserItemEntry,
  UserItemsSection,
  UserItemsTabPage,
  UserStoreItem,
} from '../../src/items/types';
import type { UserName } from '../host/users';
import { type Endpoint, type EndpointRequest, refuse, serverState } from './endpoint';
import { picture } from './gifts';
import { type Signed, senderOf } from './sender';

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

export const itemDesk = serverState(() => ({
  canToggle: true,
  canCollect: true,
  /** How long a booster runs, in seconds. */
  boosterLasts: 90,
  /** One that has ended stays in the list, as when the phone's clock is ahead. */
  keepsEnded: false,
  isEmpty: false,
}));

type Kind = 'frames' | 'chat_bubbles' | 'boosters' | 'bonuses' | 'effects';

export interface OwnedItem extends UserStoreItem {
  trackingId: string;
  kind: Kind;
  isActive?: boolean;
  /** Waits to be collected. */
  isNew?: boolean;
}

/**
 * Builds an item from defaults that `more` overrides. A key given as undefined overrides too:
 * frame-2 passes ownershipExpiresAt: undefined and so never ends, where others get six days.
 * itemMeta stands after the spread and is merged separately, or `more.itemMeta` would wipe out the
 * name and the icon. Boosters and bonuses are not in the type table, so they must bring their own
 * itemType.
 */
const item = (
  kind: Kind,
  trackingId: string,
  itemName: string,
  drawing: string,
  more: Partial<OwnedItem> = {},
): OwnedItem => ({
  kind,
  trackingId,
  itemId: `store-${trackingId}`,
  itemType: { frames: 'FRAME', chat_bubbles: 'CHAT_BUBBLE', effects: 'ENTRY_EFFECT' }[
    kind as string
  ],
  ownershipExpiresAt: Date.now() + 6 * DAY,
  ...more,
  itemMeta: { itemName, iconUrl: picture(drawing), ...more.itemMeta },
});

/**
 * xpBoosterDuration is in milliseconds, 90 * 1000 = 90,000 by default, and is fixed when the item
 * is built; toggle reads boosterLasts afresh when a booster starts.
 */
const booster = (trackingId: string, itemName: string, maxUsageLimit: number) =>
  item('boosters', trackingId, itemName, 'rocket', {
    itemType: 'XP_BOOSTER',
    maxUsageLimit,
    itemMeta: {
      extraMeta: {
        title: 'XP booster',
        showTimer: true,
        xpBoosterDuration: itemDesk.boosterLasts * 1000,
        widgetConfig: { xpBoosterIconUrl: picture('rocket'), xpIconUrl: picture('xp') },
      },
    },
  });

const firstItems = (): OwnedItem[] => [
  item('frames', 'frame-1', 'Golden frame', 'gold-frame', {
    isActive: true,
    itemMeta: { levelName: 'Level 3' },
  }),
  item('frames', 'frame-2', 'Silver frame', 'silver-frame', { ownershipExpiresAt: undefined }),
  item('frames', 'frame-3', 'Frame of the very first hour', 'bronze-frame', {
    maxUseCount: 5,
    currUseCount: 2,
  }),
  item('frames', 'frame-4', 'Rose frame', 'rose', {
    lockStatus: true,
    itemMeta: { lockIconUrl: picture('lock'), levelName: 'Level 9' },
  }),
  item('chat_bubbles', 'bubble-1', 'Balloon bubble', 'balloon', { maxUseCount: 5 }),
  item('chat_bubbles', 'bubble-2', 'Heart bubble', 'heart'),
  booster('booster-1', 'Double XP', 500),
  booster('booster-2', 'Triple XP', 1500),
  item('bonuses', 'bonus-1', 'Recharge bonus', 'coin', {
    itemType: 'RECHARGE_BONUS',
    maxUsageLimit: 500,
    isActive: true,
  }),
  item('bonuses', 'bonus-2', 'Cheers back', 'gift', {
    itemType: 'CHEERS_BACK',
    maxUsageLimit: 200,
  }),
  item('effects', 'effect-1', 'Red carpet', 'star', { maxUseCount: 5, currUseCount: 2 }),
  item('effects', 'effect-2', 'Fireworks', 'fireworks', { maxUseCount: 3 }),
  item('frames', 'new-1', 'Medal frame', 'medal', { isNew: true }),
  item('chat_bubbles', 'new-2', 'Star bubble', 'star', { isNew: true }),
  item('frames', 'new-3', 'Crown frame', 'crown', { isNew: true }),
  item('chat_bubbles', 'new-4', 'Guitar bubble', 'guitar', { isNew: true }),
];

/**
 * Each user gets a list of fresh objects. toggle and collect write to the items in place, so a
 * shared list would let one user change the other's.
 */
export const ownedItems = serverState<Record<UserName, OwnedItem[]>>(() => ({
  asha: firstItems(),
  ravi: firstItems(),
}));

/** What the user has by now: boosters end by themselves. */
function itemsOf(request: Signed): OwnedItem[] {
  const { handle } = senderOf(request);
  // The stored list stays untouched, so the items are back once isEmpty is switched off. Until
  // then find answers 404 for whatever it is asked.
  if (itemDesk.isEmpty) return [];
  if (!itemDesk.keepsEnded) {
    // Items without an end are kept. The shorter list is stored, so what has ended is gone for
    // good, even if keepsEnded is switched on later. filter copies the array but not the items, so
    // callers still hold the stored objects.
    ownedItems[handle] = ownedItems[handle].filter(
      ({ ownershipExpiresAt }) => !ownershipExpiresAt || ownershipExpiresAt > Date.now(),
    );
  }
  return ownedItems[handle];
}

function entryOf({ kind, isActive, isNew, ...storeItem }: OwnedItem): UserItemEntry {
  // Being new wins over being active: such an item offers only to be collected, whatever isActive
  // says.
  const action: ItemAction = isNew
    ? 'COLLECT_USER_ITEM'
    : isActive
      ? 'INACTIVATE_USER_ITEM'
      : 'ACTIVATE_USER_ITEM';
  return {
    storeItem,
    cta: { action, text: isNew ? 'Collect' : undefined, disabled: storeItem.lockStatus },
    expiryFallback: { heading: 'For ever' },
    popup:
      kind === 'boosters'
        ? { title: 'Start your booster?', subTitle: 'It can’t be paused' }
        : undefined,
  };
}

/**
 * Boosters and bonuses share one tab. Effects have no row here, so the summary doesn't count them,
 * though owning one is enough to keep the summary from being empty.
 */
const labels: [kind: Kind, label: string, tabId: string][] = [
  ['frames', 'Frames', 'frames'],
  ['chat_bubbles', 'Chat bubbles', 'chat_bubbles'],
  ['boosters', 'Boosters', 'special_items'],
  ['bonuses', 'Bonuses', 'special_items'],
];

function summary(request: EndpointRequest) {
  const all = itemsOf(request);
  const unclaimed = all.filter(({ isNew }) => isNew);
  const kinds = labels.map(([kind, label, tabId]): UserItemEntry => {
    // New items don't count until they are collected: the starting list has six frames, but two
    // are new, so totalAvailable is 4.
    const owned = all.filter((one) => one.kind === kind && !one.isNew);
    const active = owned.find(({ isActive }) => isActive);
    return {
      activeItem: active && entryOf(active).storeItem,
      itemNAPlaceholder: { iconUrl: picture('empty-user-items'), itemName: label, heading: 'NA' },
      cta: { text: 'View', disabled: !owned.length },
      totalAvailable: owned.length,
      tabId,
      itemType: kind.toUpperCase(),
    };
  });
  // totalActionables counts all unclaimed items, while itemSummary shows three at most: 4 and 3
  // for the starting list.
  return {
    data: {
      userItemTabs: [
        { tabId: 'active', itemType: '', label: 'Active' },
        { tabId: 'frames', itemType: 'FRAMES', label: 'Frames' },
        { tabId: 'chat_bubbles', itemType: 'CHAT_BUBBLES', label: 'Chat bubbles' },
        { tabId: 'special_items', itemType: 'BOOSTERS', label: 'Special items' },
      ],
      userItemSummary: all.length ? kinds : [],
      clubbedItemsSummary: all.length
        ? [
            {
              sectionName: 'Unclaimed rewards',
              tabId: 'unclaimed',
              totalActionables: unclaimed.length,
              itemSummary: unclaimed.slice(0, 3).map(entryOf),
            },
            { sectionName: 'Your items', tabId: 'active', itemSummary: kinds },
          ]
        : [],
    },
  };
}

function tabPage(request: EndpointRequest): UserItemsTabPage {
  const { tabId } = request.params;
  const all = itemsOf(request);
  const section = (kind: Kind, more: UserItemsSection): UserItemsSection => ({
    ...more,
    sectionItems: all.filter((one) => one.kind === kind && !one.isNew).map(entryOf),
  });
  const sectionsZeroState = {
    imageUrl: picture('empty-user-items'),
    description: 'Nothing here yet. Visit the store, or climb a level.',
  };
  // Comes before the check for an empty list, so this tab gets its section even with nothing in
  // it.
  if (tabId === 'unclaimed') {
    const sectionItems = all.filter(({ isNew }) => isNew).map(entryOf);
    return { sections: [{ sectionHeading: 'Yours for seven days', sectionItems }] };
  }
  if (!all.length) return { sectionsZeroState };
  if (tabId === 'special_items') {
    return {
      noBannerSections: [
        section('boosters', {
          sectionLabel: 'Boosters',
          isPopupEnabled: true,
          canNotDeactivate: true,
        }),
        section('bonuses', { sectionLabel: 'Bonuses' }),
      ],
      sectionsZeroState,
    };
  }
  // The cast checks nothing. A tabId that is no kind matches no item and gives two empty sections.
  // An active item appears in both sections, as section doesn't look at isActive.
  const kind = tabId as Kind;
  const active = all.filter((one) => one.kind === kind && one.isActive).map(entryOf);
  return {
    sections: [
      {
        sectionType: 'ACTIVE_ITEM_SECTION',
        sectionItems: active,
        sectionItemsZeroState: {
          imageUrl: picture('empty-user-items'),
          description: 'Choose what everybody shall see beside your name',
        },
      },
      section(kind, { sectionLabel: 'Available' }),
    ],
    sectionsZeroState,
  };
}

/**
 * Hands out the stored object itself, so what a caller writes to it lasts. Callers use the result
 * unchecked and count on refuse not to return.
 */
function find(request: Signed, trackingId = '') {
  const all = itemsOf(request);
  const found = all.find((one) => one.trackingId === trackingId);
  return found ?? refuse(404, { error: { message: 'You don’t have this item any more' } });
}

function toggle(request: EndpointRequest<{ action: ItemAction }>) {
  if (!itemDesk.canToggle) refuse(409, { error: { message: 'This item rests until tomorrow' } });
  // Looked up before anything changes, so a 404 leaves the active item as it was.
  const chosen = find(request, request.params.trackingId);
  const isActive = request.body.action === 'ACTIVATE_USER_ITEM';
  // Clears the whole kind, the chosen one included, before the next line sets it. This keeps at
  // most one item of a kind active; frames and chat bubbles don't affect each other.
  for (const other of itemsOf(request)) if (other.kind === chosen.kind) other.isActive = false;
  chosen.isActive = isActive;
  if (chosen.kind === 'boosters' && isActive) {
    // The short run replaces the six days of ownership: 90 seconds after the start, itemsOf drops
    // the booster. Starting it again before that sets a new end.
    chosen.ownershipExpiresAt = Date.now() + itemDesk.boosterLasts * 1000;
    chosen.currLimitUsed = 120;
  }
  return { data: {} };
}

function collect(request: EndpointRequest<{ trackingIds: string[]; action: ItemAction }>) {
  const { trackingIds, action } = request.body;
  if (!itemDesk.canCollect) refuse(409, { error: { message: 'Verify your phone number first' } });
  if (!trackingIds?.length) refuse(400, { error: { message: 'Nothing to collect' } });
  // All ids are looked up before the first item changes, so an unknown one refuses the request
  // with nothing collected.
  const chosen = trackingIds.map((trackingId) => find(request, trackingId));
  for (const one of chosen) {
    if (!one.isNew) refuse(409, { error: { message: 'You have this one already' } });
    one.isNew = action !== 'COLLECT_USER_ITEM';
  }
  return { data: {} };
}

const GAMIFICATION = '/livestream-gamification-service/v1/public';
const OWN = `${GAMIFICATION}/users/:userId`;

/**
 * The path that ends in `batch` also fits the pattern with :trackingId, so it stands ahead of it,
 * which matters wherever routes are tried in order.
 */
export const items: Endpoint[] = [
  ['GET', `${OWN}/user-items/summary`, summary],
  ['GET', `${OWN}/user-items-page/item-tabs/:tabId`, (request) => ({ data: tabPage(request) })],
  ['PATCH', `${OWN}/user-items/batch`, collect],
  ['PATCH', `${OWN}/user-items/:trackingId`, toggle],
  [
    'PATCH',
    `${OWN}/user-items/:trackingId/use`,
    (request) => {
      const effect = find(request, request.params.trackingId);
      effect.currUseCount = (effect.currUseCount ?? 0) + 1;
      return { data: {} };
    },
  ],
];
