/*
 * Sells frames, chat bubbles, entry effects and the express pass. Wares are built once, when the
 * module loads, and each answer reshapes them for the screen that asks. Purchases go through sell,
 * which gets a bill and a callback; for wares and effects the callback puts the item into
 * ownedItems, from where the effect carousel reads it back. The switches of storeDesk change what
 * is shown, not what is owned.
 */
import { sell } from './coinPurchase';
import { type Endpoint, type EndpointRequest, refuse, serverState } from './endpoint';
import { picture } from './gifts';
import { type OwnedItem, ownedItems } from './items';
import { viewerOf } from './sender';

const DAY = 86_400_000;

export const storeDesk = serverState(() => ({
  isEmpty: false,
  /** How the entry effect sheet is laid out for everybody. */
  effects: 'variant-1' as 'control' | 'variant-1' | 'variant-2',
  ownsEffects: true,
  sellsEffects: true,
  /** A pass that names no address to buy it at. */
  hasPassAddress: true,
}));

interface Ware {
  giftId: string;
  giftName: string;
  thumb: string;
  inFlowCurrency: number;
  extraGiftMeta?: { itemDuration?: number };
}

/**
 * The id comes from the name and not from the drawing, so wares may share a picture but need
 * different names. With 0 days there is no duration at all, as for the Founders frame.
 */
const ware = (giftName: string, drawing: string, inFlowCurrency: number, days = 7): Ware => ({
  giftId: giftName.toLowerCase().replaceAll(' ', '-'),
  giftName,
  thumb: picture(drawing),
  inFlowCurrency,
  extraGiftMeta: days ? { itemDuration: days * DAY } : undefined,
});

/**
 * The catalogue is sized for this: three named frames, three for each of the first three moods and
 * two for each of the other five make 22, a page of 12 and one of 10. The six bubbles fit on one.
 */
const PAGE = 12;
const moods = ['Calm', 'Bold', 'Happy', 'Shy', 'Wild', 'Noble', 'Quick', 'Late'];
const things = ['crown', 'rose', 'balloon', 'guitar', 'star', 'heart'];

/** Two pages of frames, one of bubbles. */
const catalogue = [
  {
    category: 'FRAMES',
    displayName: 'Frames',
    wares: [
      ware('Golden frame', 'gold-frame', 199),
      ware('Frame of a thousand and one nights', 'silver-frame', 499, 30),
      ware('Founders frame', 'bronze-frame', 4999, 0),
      ...moods.flatMap((mood, row) =>
        things
          .slice(0, row < 3 ? 3 : 2)
          .map((thing, place) => ware(`${mood} ${thing}`, thing, 49 + 50 * (row + place))),
      ),
    ],
  },
  {
    category: 'BUBBLES',
    displayName: 'Chat bubbles',
    wares: things.map((thing, place) => ware(`Bubble of ${thing}s`, thing, 29 + 10 * place, 1)),
  },
];

/** After the last items comes one empty page, and then none. */
function giftList(wares: Ware[], pageNo: number) {
  const start = pageNo * PAGE;
  // With 22 wares, page 2 starts at 24, which is below 34, and is an empty list; page 3 starts at
  // 36 and is undefined. The six bubbles end the same way, with an empty page 1 and nothing for
  // page 2.
  return start < wares.length + PAGE ? wares.slice(start, start + PAGE) : undefined;
}

function catalogueFor({ query }: EndpointRequest) {
  if (storeDesk.isEmpty) return { data: { categories: [] } };
  // Without a category in the query all of them are sent, each cut at the same page number. A
  // category that doesn't exist gives an empty list, not a refusal.
  const categories = catalogue
    .filter(({ category }) => !query.category || category === query.category)
    .map(({ wares, ...category }) => ({
      ...category,
      giftList: giftList(wares, Number(query.pageNo ?? 0)),
    }));
  return { data: { categories } };
}

/** What is bought belongs to its buyer at once. */
const owned = (kind: OwnedItem['kind'], { giftId, giftName, thumb }: Ware): OwnedItem => ({
  kind,
  itemId: giftId,
  trackingId: `${giftId}-${Date.now()}`,
  itemMeta: { itemName: giftName, iconUrl: thumb },
  ownershipExpiresAt: Date.now() + 7 * DAY,
});

function buyWare(request: EndpointRequest<{ giftId: string; quantity: number }>) {
  // Searched across all categories, since the request names only the ware; ids must therefore
  // differ between frames and bubbles, too.
  const found = catalogue
    .flatMap(({ wares }) => wares)
    .find(({ giftId }) => giftId === request.body.giftId);
  if (!found) refuse(404, { error: { message: 'No longer for sale' } });
  const bill = { name: found.giftName, price: found.inFlowCurrency, icon: found.thumb };
  // Handing over the ware is left to the callback, which learns the buyer from sell, so nothing is
  // added to ownedItems unless sell calls it.
  return sell(request, bill, (buyer) => {
    // New items go to the front, so the latest purchase leads the list.
    ownedItems[buyer].unshift(owned('frames', found));
    return { data: { giftId: found.giftId } };
  });
}

// Entry effects

const effects = [
  ware('Golden gate', 'castle', 149),
  ware('Comet', 'rocket', 99, 1),
  ware('Rose rain', 'rose', 299, 30),
  ware('Royal entrance', 'crown', 4999, 30),
];

/**
 * The expiry is a length of time in milliseconds, not a date: the Comet, at one day, has
 * 86,400,000.
 */
const onSale = ({ giftId, giftName, thumb, inFlowCurrency, extraGiftMeta }: Ware) => ({
  itemId: giftId,
  itemMeta: { itemName: giftName },
  iconUrl: thumb,
  price: inFlowCurrency,
  ownershipExpiry: extraGiftMeta?.itemDuration,
});

function effectCarousel(request: EndpointRequest) {
  const viewer = viewerOf(request);
  // Without a viewer there are no items of one's own, but the effects for sale are still shown.
  const own = viewer ? ownedItems[viewer.handle].filter(({ kind }) => kind === 'effects') : [];
  // Owned items are brought into the shape of those on sale, with the picture beside itemMeta
  // instead of inside it, and without their kind. The switches empty a list in the answer and
  // leave ownedItems alone.
  return {
    data: {
      uiVariant: storeDesk.effects,
      userItems: storeDesk.ownsEffects
        ? own.map(({ kind, itemMeta, ...item }) => ({
            ...item,
            iconUrl: itemMeta?.iconUrl,
            itemMeta: { itemName: itemMeta?.itemName },
          }))
        : [],
      purchasableItems: storeDesk.sellsEffects ? effects.map(onSale) : [],
    },
  };
}

/**
 * Either gives an effect or ends the request with 404, so callers needn't check the result. A
 * missing id matches nothing and is refused as well.
 */
const findEffect = (itemId?: string) =>
  effects.find(({ giftId }) => giftId === itemId) ??
  refuse(404, { error: { message: 'No such effect' } });

function buyEffect(request: EndpointRequest<{ items: { itemId: string }[] }>) {
  // Only the first item of the list is bought; an empty list ends in the 404 of findEffect.
  const effect = findEffect(request.body.items[0]?.itemId);
  const bill = { name: effect.giftName, price: effect.inFlowCurrency, icon: effect.thumb };
  return sell(request, bill, (buyer) => {
    ownedItems[buyer].unshift(owned('effects', effect));
    return { data: {} };
  });
}

/**
 * The popup sits two levels deep, in data within data. Name, picture and price come from the
 * effect asked for, while colours and words are the same for all of them.
 */
function effectPopup({ params }: EndpointRequest) {
  const { giftName, thumb, inFlowCurrency } = findEffect(params.itemId);
  return {
    data: {
      data: {
        item: { itemName: giftName, iconUrl: thumb, currencyType: 'DORUZ', price: inFlowCurrency },
        popupUi: {
          card: { bgColor: '#270A4B' },
          note: { text: 'Everybody in the room sees you come', color: '#FFCD0A' },
          cta: { text: 'Get it for', textColor: '#131319' },
          footer: { text: 'Yours for seven days', color: '#DEDEDE' },
        },
      },
    },
  };
}

// The express pass

const PASS = { name: 'Express pass', price: 299, icon: picture('ticket') };

const text = (words: string, color?: string) => ({ text: words, color });
/**
 * The number becomes part of the picture's name: 3 gives level-3-emblem.
 */
const level = (number: number) => picture(`level-${number}-emblem`);

/**
 * The name serves as the id as well, so two rewards in one list need different names. The expiry
 * is a duration in milliseconds, as with the wares.
 */
const reward = (rewardName: string, drawing: string, days: number, isLocked = false) => ({
  rewardId: rewardName,
  rewardName,
  rewardStatus: isLocked ? 'LOCKED' : 'UNLOCKED',
  itemMeta: { iconUrl: picture(drawing) },
  expiry: days * DAY,
});

/**
 * Built on each request, so that a change of hasPassAddress shows in the next answer. The price
 * comes from PASS, which is also the bill at the purchase, so what is shown and what is charged
 * can't differ. The address in the button has to match the purchase endpoint at the end of the
 * list. The levels background has its ending swapped because picture always appends .png.
 */
const passCheckout = () => ({
  data: {
    uiConfig: {
      background: picture('pass-bg'),
      levelBackground: picture('pass-levels').replace('.png', '.svg'),
      levelPreviewImages: {
        startImage: level(3),
        midImages: [level(4), level(5), level(6)],
        endImage: level(7),
      },
      title: text('Jump to level 7', '#FFCD0A'),
      subTitle1: text('Four levels in one step', '#DEDEDE'),
      subTitle2: text('All that these levels bring is yours at once', '#DEDEDE'),
      rewardTitle: text('You get'),
      footerText: text('Worth'),
      ctaTitle: text('Buy for'),
    },
    price: {
      iconUrl: picture('cheers'),
      value: PASS.price,
      button: {
        actionUrl: storeDesk.hasPassAddress
          ? '/livestream-gamification-service/v1/public/express-pass/purchase'
          : undefined,
        meta: { storeItemId: 'express-pass' },
      },
    },
    rewards: [
      reward('Crown frame', 'crown', 7),
      reward('Double XP', 'rocket', 1),
      reward('Star bubble', 'star', 30),
      reward('Medal frame', 'medal', 7, true),
      reward('Red carpet', 'rose', 7),
    ],
    discountedCheers: 899,
  },
});

/**
 * STORE_ID is a fixed piece of the address; a parameter would start with a colon.
 */
const STORE = '/livestream-vg-service/public/v1/STORE/STORE_ID';
/** For the mini profile, which offers one effect. */
const itemFacts = ({ query }: EndpointRequest) => {
  // The query value is compared as a whole, so it has to hold exactly one id. An unknown one gives
  // an empty list, where findEffect would refuse.
  const effect = effects.find(({ giftId }) => giftId === query.itemIds);
  // The name is repeated at the top level, beside the one in itemMeta that onSale already
  // provides.
  const item = effect && { ...onSale(effect), itemName: effect.giftName };
  return { data: { storeItems: item ? [item] : [] } };
};

const GAMIFICATION = '/livestream-gamification-service/v1/public';

export const itemStore: Endpoint[] = [
  ['GET', `${STORE}/getGifts`, catalogueFor],
  ['PUT', `${STORE}/sendGift`, buyWare],
  ['GET', `${GAMIFICATION}/entry-animation/carousel`, effectCarousel],
  ['POST', `${GAMIFICATION}/items/purchase`, buyEffect],
  ['GET', '/store-service/v1/public/items/meta', itemFacts],
  ['GET', `${GAMIFICATION}/items/:itemId/popup`, effectPopup],
  ['GET', `${GAMIFICATION}/express-pass/checkout`, passCheckout],
  ['PUT', `${GAMIFICATION}/express-pass/purchase`, (request) => sell(request, PASS, () => ({}))],
];
