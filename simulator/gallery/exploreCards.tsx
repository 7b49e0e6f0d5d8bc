/*
 * Lays out explore cards in a grid two cards wide, once with unusual content and once for each set
 * of battle flags. Small builders turn bare details into items and cards. Cards then puts the
 * router, the feed store and the stage around Grid, which writes the flags into the settings,
 * reports the cards as in view and draws each with the component for its type.
 */
import { useSetAtom } from 'jotai';
import { useEffect } from 'react';
import { ScrollView, View } from 'react-native';
import { createLocation } from '../../src/app/router/history';
import { Router } from '../../src/app/router/Router';
import { BannerCard } from '../../src/live_explore/cards/BannerCard';
import { LiveStreamCard } from '../../src/live_explore/cards/LiveStreamCard';
import { ScheduleCard } from '../../src/live_explore/cards/ScheduleCard';
import { CardStage, useNoteInView } from '../../src/live_explore/cards/stage';
import { cardHeight } from '../../src/live_explore/constants';
import { LiveExploreStoreProvider } from '../../src/live_explore/feed/feedStore';
import { type ExploreExpConfig, exploreExpConfigAtom } from '../../src/live_explore/settings';
import {
  type ExploreCard,
  type ExploreCardItem,
  type ExploreItemMeta,
  NO_CATEGORY,
} from '../../src/live_explore/types';
import { tw } from '../../src/ui/tw';
import { picture } from '../api/gifts';

/**
 * Grid looks up the component by cardType, so a further type of card needs an entry here.
 */
const kinds = {
  LIVESTREAM_CARD: LiveStreamCard,
  STATIC_BANNER: BannerCard,
  SCHEDULE_BANNER: ScheduleCard,
};

const host = { profilePic: picture('woman-dancing'), handle: 'meera', verifiedProfile: true };

/**
 * The id is made from the content, so it stays the same from one load to the next, but two items
 * with equal content would share it. The default host steps in only when the argument is left out;
 * an empty object gives an item without host details.
 */
const item = (itemMeta: ExploreItemMeta, hostMeta: ExploreCardItem['hostMeta'] = host) => ({
  itemId: JSON.stringify([itemMeta, hostMeta]),
  hostMeta,
  itemMeta,
});

/**
 * Takes one or more items. Grid uses cardId as its React key, so the cards on a page must differ
 * in content.
 */
const card = (cardType: ExploreCard['cardType'], ...cardItems: ExploreCardItem[]): ExploreCard => ({
  cardId: JSON.stringify(cardItems),
  cardType,
  cardItems,
});

const watching = [{ icon: picture('user-group'), value: 5 }];

const battles = [
  'GIFTER_BATTLE',
  'CREATOR_BATTLE',
  'OPINION_BATTLE',
  'COMMUNITY_BATTLE',
  'LIVE_GOALS',
  'NONE',
] as const;

/**
 * One card for each type, with the type in its title to tell them apart. isBattleActive is true on
 * all of them, even for NONE.
 */
const battleCards = battles.map((battleType) =>
  card(
    'LIVESTREAM_CARD',
    item({
      livestreamMeta: { title: `${battleType}, on for two lines`, isBattleActive: true },
      battleMeta: { battleType },
      topRightElements: watching,
    }),
  ),
);

/**
 * Long and in Devanagari, so the cards have to cope with both the length and the script.
 */
const title = 'बारिश की पहली फुहार में पुराने फ़िल्मी गाने और गरमा गरम चाय, आप सबके साथ';
const longHandle = { ...host, handle: 'the_one_and_only_meera_from_jaipur' };
const subscriptionMeta = { status: 'SUBSCRIBE_CURRENT' };
/**
 * Date.UTC counts months from 0, so 11 is December, and the moment doesn't depend on the time zone
 * of the device.
 */
const scheduleMeta = { scheduleId: 'schedule-song', scheduleTs: Date.UTC(2026, 11, 28, 12, 45) };

/**
 * Cards at the edges of what the data allows: long texts beside two corner elements, an item with
 * neither details nor host, a schedule card whose second item has no schedule, and a banner
 * without a picture.
 */
const oddCards = [
  card(
    'LIVESTREAM_CARD',
    item(
      {
        livestreamMeta: { title },
        topRightElements: [...watching, { icon: picture('gift'), value: '12.5K' }],
      },
      longHandle,
    ),
  ),
  card('LIVESTREAM_CARD', item({}, {})),
  card('SCHEDULE_BANNER', item({ scheduleMeta, subscriptionMeta, livestreamMeta: { title } })),
  card(
    'SCHEDULE_BANNER',
    item({ scheduleMeta, subscriptionMeta, livestreamMeta: { title } }, longHandle),
    item({ livestreamMeta: { title } }),
  ),
  card('STATIC_BANNER', item({ bannerMeta: { imgUrl: picture('poster-welcome') } })),
  card('STATIC_BANNER', item({ bannerMeta: {} }), item({})),
];

type Flags = ExploreExpConfig['explore_battle_configs'];

const Cards = ({ cards, flags }: { cards: ExploreCard[]; flags?: Flags }) => (
  <Router first={createLocation('/live-explorer/home')}>
    <LiveExploreStoreProvider category={NO_CATEGORY}>
      <CardStage isActive>
        <Grid cards={cards} flags={flags} />
      </CardStage>
    </LiveExploreStoreProvider>
  </Router>
);

function Grid({ cards, flags }: { cards: ExploreCard[]; flags?: Flags }) {
  const setSettings = useSetAtom(exploreExpConfigAtom);
  const noteInView = useNoteInView();
  // Has no dependency list, so it runs after every render. useSetAtom writes without subscribing,
  // so the new settings object doesn't by itself make Grid render again.
  useEffect(() => {
    // Replaces the whole value, so a page without flags also clears those set before.
    setSettings({ explore_battle_configs: flags });
    noteInView(cards);
  });
  return (
    <ScrollView
      style={tw.style('bg-black')}
      contentContainerStyle={tw.style('flex-row flex-wrap w-full')}
    >
      {cards.map((data, index) => {
        // The capital letter matters: JSX would take a lower-case name for a built-in element.
        const Card = kinds[data.cardType];
        return (
          <View key={data.cardId} style={tw.style('w-1/2', { height: cardHeight })}>
            <Card data={data} index={index} />
          </View>
        );
      })}
    </ScrollView>
  );
}

const banners: Flags = { show_battle_text: true, show_battle_ui: true };
const icons: Flags = { show_battle_text: true, show_battle_icon: true };
/**
 * Has all three flags on: text, wide pictures and icons.
 */
const all: Flags = { ...banners, ...icons };

export default {
  'Odd cards': () => <Cards cards={oddCards} />,
  'Battles, wide pictures': () => <Cards cards={battleCards} flags={banners} />,
  'Battles, icons': () => <Cards cards={battleCards} flags={icons} />,
  'Battles, all flags': () => <Cards cards={battleCards} flags={all} />,
};
