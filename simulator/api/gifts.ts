/*
 * Holds the catalogue from which the tray is filled and gifts are paid. The gift function builds
 * an entry from a name and a price, categories arranges the entries for the tray, and giftsById
 * flattens them, with their themed variants, for lookup when one is sent. Ids are the keys of that
 * map, so two gifts whose names give the same id would hide one another. Order matters within a
 * category, since pages are cut from it by position.
 */
import settings from '../../settings.json';
import type { GiftCategory, GiftData, GiftTrayBanner } from '../../src/gifting/data/types';

// What the gift tray offers. A gift's picture is drawn for the words of its address.

export const picture = (name: string) => `${settings.images.cdnUrl}${name}.png`;

export function gift(
  giftName: string,
  inFlowCurrency: number,
  more: Partial<GiftData> = {},
): GiftData {
  // Teddy Bear becomes teddy-bear. The picture is named after this derived id even if more brings
  // another one, so a gift with an id of its own may need its own thumb.
  const giftId = giftName.toLowerCase().replaceAll(' ', '-');
  // The dearer the gift, the higher its slab.
  const slab = String(Math.min(Math.ceil(Math.log10(inFlowCurrency + 1)), 5));
  // The extras come last so that they win over the derived values; an explicit undefined removes
  // one, as with the slab of the refused gift.
  return { giftId, giftName, thumb: picture(giftId), inFlowCurrency, slab, ...more };
}

/**
 * Variants share the Bouquet's base price of 49 and differ by the surcharge, which payFor adds: a
 * Sunflower costs 59.
 */
const theme = (giftName: string, themeIndicatorColor: string, extraAmount: number) =>
  gift(giftName, 49, { extraGiftMeta: { isThemeGift: true, themeIndicatorColor, extraAmount } });

/**
 * The ordering lists ids, not names, and has to match what the gift function derives from the
 * names. The Bouquet itself has no surcharge.
 */
const flowers = gift('Bouquet', 49, {
  extraGiftMeta: { isThemeGift: true, themeIndicatorColor: '#FC3361' },
  themedSubGifts: [theme('Tulip', '#DF3ED6', 5), theme('Sunflower', '#FFCD0A', 10)],
  themedSubGiftsOrdering: ['bouquet', 'tulip', 'sunflower'],
  relevantThemedGiftId: 'bouquet',
});

const song = `${settings.images.cdnUrl}guitar.mp3`;

/** Whoever sends this one is told that there are none left. */
export const refusedGift = gift('Golden Ticket', 10, {
  giftId: 'refused',
  // Nobody can ask for it as a live goal.
  slab: undefined,
  thumb: picture('ticket'),
});

/**
 * One object for two categories, so its price is the same in both and giftsById keeps one entry
 * for it.
 */
const fireworks = gift('Fireworks', 299, { discountPrice: 199 });

/**
 * The first category also supplies the gifts for the starting history of the live host, so it must
 * stay first and keep at least twelve entries.
 */
export const categories: Required<GiftCategory>[] = [
  {
    category: 'POPULAR',
    displayName: 'Popular',
    giftList: [
      gift('Rose', 1),
      gift('Balloon', 5),
      flowers,
      gift('Guitar', 99, { extraGiftMeta: { androidAudioUrl: song, iosAudioUrl: song } }),
      gift('Sunglasses', 149, { extraGiftMeta: { isLensGift: true } }),
      fireworks,
      gift('Crown', 999, {
        lockMeta: {
          minLevelId: 5,
          lockIconUrl: picture('lock'),
          badgeUrl: picture('level-badge'),
          sticker: { text: 'Lv 5', color: '#8F40E9' },
        },
      }),
      gift('Castle', 4999),
      refusedGift,
      gift('Love Letter', 25),
      gift('Teddy Bear', 249),
      gift('Birthday Cake', 99),
      // The next page
      gift('Lollipop', 5),
      gift('Ice Cream', 9),
      gift('Doughnut', 9),
      gift('Popcorn', 12),
      gift('Butterfly', 19),
      gift('Kite', 19),
      gift('Rainbow', 29),
      gift('Microphone', 49),
      gift('Headphone', 59),
      gift('Magic Wand', 79),
      gift('Panda', 129),
      gift('Peacock', 199),
      // The last page
      gift('Ring', 499),
      gift('Trophy', 799),
      gift('Unicorn', 899),
    ],
  },
  {
    category: 'FLASH_SALE',
    displayName: 'Flash Sale',
    giftList: [
      fireworks,
      gift('Party Popper', 99, { discountPrice: 59 }),
      gift('Gem Stone', 1499, { discountPrice: 999 }),
    ],
  },
  {
    category: 'LUXURY',
    displayName: 'Luxury',
    giftList: [
      gift('Racing Car', 1999),
      gift('Yacht', 9999),
      gift('Helicopter', 14_999),
      gift('Private Jet', 49_999),
      gift('Rocket to the Moon', 99_999, { thumb: picture('rocket') }),
      gift('Palace Wedding by the Lake', 249_999, { thumb: picture('wedding') }),
    ],
  },
  {
    category: 'PARTY',
    displayName: 'Party Time',
    giftList: [
      gift('Cupcake', 9),
      gift('Saxophone', 79),
      gift('Drum', 89),
      gift('Ferris Wheel', 599),
      gift('Dragon', 1299),
    ],
  },
];

export const banners: GiftTrayBanner[] = [
  {
    url: picture('poster-welcome'),
    deepLinkInfo: { redirectionType: 'RN', url: '/virtual-gifting/welcome-pack' },
  },
  {
    url: picture('poster-gifters'),
    deepLinkInfo: { redirectionType: 'WEB', url: 'https://zubi.example/top-gifters' },
  },
];

/** Every gift that can be sent, by id; the variants of a themed gift are gifts, too. */
export const giftsById = new Map(
  categories
    .flatMap(({ giftList }) => giftList)
    .flatMap((offered) => [offered, ...(offered.themedSubGifts ?? [])])
    .map((offered) => [offered.giftId, offered]),
);
