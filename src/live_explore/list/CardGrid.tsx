/*
 * Shows the cards of the feed in two columns and ties the list to the store. The cards and the
 * loading flags come from the store, and reaching the end or pulling down calls its actions. A
 * change of the rows in view goes through one stable function to three listeners: paging, the
 * counting of seen cards and the note of what is in view. Cells have one fixed height whatever
 * they hold, and the computed places of the rows depend on that.
 */
import { useCallback, useLayoutEffect, useRef } from 'react';
import { FlatList, type ListRenderItemInfo, View } from 'react-native';
import { useLatest } from '../../app/hooks/useLatest';
import { aboveHomeBar } from '../../ui/aboveHomeBar';
import { ImageUrls } from '../../ui/ImageUrls';
import { ListRow } from '../../ui/lists/ListRow';
import { useNextPage } from '../../ui/lists/useNextPage';
import { StyledImage } from '../../ui/StyledImage';
import { tw } from '../../ui/tw';
import { BannerCard } from '../cards/BannerCard';
import { LiveStreamCard } from '../cards/LiveStreamCard';
import { ScheduleCard } from '../cards/ScheduleCard';
import { useNoteInView } from '../cards/stage';
import { cardHeight } from '../constants';
import { useLiveExploreStore, useLiveExploreStoreApi } from '../feed/feedStore';
import type { CardType, ExploreCard } from '../types';
import { type CardsInView, useSeenCards } from './useSeenCards';

/** The cards of a feed, two in a row. */
export function CardGrid() {
  const store = useLiveExploreStoreApi();
  const data = useLiveExploreStore((feed) => feed.data);
  const isRefreshing = useLiveExploreStore((feed) => feed.isRefreshing);
  const isLoadingMore = useLiveExploreStore((feed) => feed.fetchMoreLoading);
  const hasMore = useLiveExploreStore((feed) => feed.hasMore);

  // The hook gets the loading of a further page as its `isRefreshing`, and a feed without more
  // cards as a failure. Its handler for the rows in view is taken out of `paging`, because it has
  // to share the list's single one.
  const { onViewableItemsChanged: noteRows, ...paging } = useNextPage<ExploreCard>(
    { data, isRefreshing: isLoadingMore, hasFailed: !hasMore },
    () => store.getState().fetchMoreLiveExplore(),
  );
  const { noteShown, ...counting } = useSeenCards();
  const noteInView = useNoteInView();
  // Called through a ref, so that the unchanging function below still reaches the handlers of the
  // latest render.
  const latest = useLatest((cards: CardsInView) => {
    noteRows?.(cards);
    noteShown(cards);
    noteInView(cards.viewableItems.map(({ item }) => item));
  });
  // The platform's list wants the same function for as long as it stands.
  const noteView = useCallback((cards: CardsInView) => latest.current(cards), []);

  const list = useRef<FlatList>(null);
  // Acts after mounting and when a refresh ends. While one begins, the old cards stay where the
  // viewer has scrolled to.
  useLayoutEffect(() => {
    // A fresh list begins at its first card.
    if (!isRefreshing) list.current?.scrollToOffset({ offset: 0, animated: false });
  }, [isRefreshing]);

  // `noteView` comes after the spread props, so none of them can take its place.
  return (
    <FlatList
      {...aboveHomeBar}
      ref={list}
      data={data}
      numColumns={2}
      renderItem={renderRow}
      keyExtractor={keyOf}
      getItemLayout={placeOfRow}
      initialNumToRender={4}
      // A screen ahead: more than two rows.
      onEndReachedThreshold={1}
      {...paging}
      {...counting}
      onViewableItemsChanged={noteView}
      showsVerticalScrollIndicator={false}
      refreshing={isRefreshing}
      onRefresh={() => store.getState().refreshLiveExplore()}
      ListFooterComponent={isLoadingMore ? <MoreIsComing /> : null}
    />
  );
}

const keyOf = ({ cardId }: ExploreCard) => cardId;

/**
 * With two columns the list asks for the places of rows, not of cards: row 2 holds the cards 4 and
 * 5 and begins at twice the height. Anything that adds height above or between rows would make
 * these places wrong.
 */
const placeOfRow = (_: unknown, index: number) => ({
  length: cardHeight,
  offset: cardHeight * index,
  index,
});

const renderRow = ({ item, index }: ListRenderItemInfo<ExploreCard>) => (
  <ListRow item={item} index={index} renderItem={renderCard} />
);

const cards: { [Type in CardType]?: typeof LiveStreamCard } = {
  LIVESTREAM_CARD: LiveStreamCard,
  STATIC_BANNER: BannerCard,
  SCHEDULE_BANNER: ScheduleCard,
};

function renderCard({ item, index }: { item: ExploreCard; index: number }) {
  // hasOwn keeps a type such as 'toString' from finding a member that objects inherit. A type
  // without a component leaves its cell empty but in full size, so the other cards keep their
  // places.
  const Card = Object.hasOwn(cards, item.cardType) && cards[item.cardType];
  return (
    <View style={[tw.style('w-1/2'), { height: cardHeight }]}>
      {Card && <Card data={item} index={index} />}
    </View>
  );
}

const MoreIsComing = () => (
  <StyledImage url={ImageUrls.LOADING} style={tw.style('w-[60px] h-[60px] self-center')} />
);
