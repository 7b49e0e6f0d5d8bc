import { type ReactElement, useCallback, useContext, useLayoutEffect, useState } from 'react';
import {
  ActivityIndicator,
  Animated,
  FlatList,
  type FlatListProps,
  type ListRenderItemInfo,
  Text,
} from 'react-native';
import { useLatest } from '../../app/hooks/useLatest';
import { aboveHomeBar } from '../aboveHomeBar';
import { LoadingScreen } from '../LoadingScreen';
import { MemberErrorScreen } from '../MemberErrorScreen';
import { type Color, theme } from '../theme';
import { tw } from '../tw';
import { ListRow, type RenderRow } from './ListRow';
import {
  type Cursor,
  createListStore,
  FetchMode,
  hasNextPage,
  type ListStore,
  type ListStoreService,
} from './listStore';
import { NextPageError } from './NextPageError';
import { ListStoreContext, Provider, useListStore, useStore } from './Provider';
import { useNextPage } from './useNextPage';

type PassedOn =
  | 'ItemSeparatorComponent'
  | 'ListEmptyComponent'
  | 'bounces'
  | 'contentContainerStyle'
  | 'horizontal'
  | 'numColumns'
  | 'onLayout'
  | 'onScroll'
  | 'scrollEnabled'
  | 'showsVerticalScrollIndicator'
  | 'stickyHeaderIndices'
  | 'style';

export interface InfiniteListProps<Item, Extra> extends Pick<FlatListProps<Item>, PassedOn> {
  service: ListStoreService<Item, Extra>;
  /** Keep it outside of the component, or all rows are drawn again with it. */
  renderItem: RenderRow<Item>;
  getItemKey: (item: Item, index: number) => string;
  noDataText?: string;
  /** Of a list that only members have: what there would be to see. */
  loginReason?: string;
  /** Behind what stands there while nothing has loaded. */
  bgColor?: Color;
  renderListHeader?: () => ReactElement | null;
  /** Takes the place of the spinner below the last row. */
  renderCustomFooter?: (data: Item[], offset?: Cursor) => ReactElement | null;
  /** Runs just before each fetch of the first page. */
  refreshCallback?: () => void;
  /** False: only the first page. */
  fetchOnEndReached?: boolean;
}

/** Shows the nearest list store, or one of its own, and loads its pages as they are needed. */
export function InfiniteList<Item, Extra>(props: InfiniteListProps<Item, Extra>) {
  const hasStore = useContext(ListStoreContext) !== null;
  if (hasStore) return <PagedList {...props} />;
  return (
    <Provider createStore={createListStore}>
      <PagedList {...props} />
    </Provider>
  );
}

function PagedList<Item, Extra>({
  service,
  renderItem,
  getItemKey,
  noDataText = 'No data',
  loginReason,
  bgColor,
  renderListHeader,
  renderCustomFooter,
  refreshCallback,
  fetchOnEndReached = true,
  ...listProps
}: InfiniteListProps<Item, Extra>) {
  const store = useListStore();
  const data = useStore((list: ListStore<Item>) => list.data);
  const offset = useStore((list) => list.offset);
  const error = useStore((list) => list.error);
  const nextPageError = useStore((list) => list.nextPageError);
  const isRefreshing = useStore((list) => list.isRefreshing);

  const fetchPage = (fetchMode: FetchMode) =>
    store.getState().fetchData({ service: service as ListStoreService, fetchMode });
  const fetchFirstPage = () => {
    refreshCallback?.();
    return fetchPage(FetchMode.REPLACE_WHOLE_DATA);
  };
  const [isPulledDown, setIsPulledDown] = useState(false);
  function refresh() {
    setIsPulledDown(true);
    fetchFirstPage().then(() => setIsPulledDown(false));
  }
  const fetchNextPage = () => {
    if (fetchOnEndReached && hasNextPage(store.getState())) fetchPage(FetchMode.APPEND_DATA);
  };
  const hasFailed = Boolean(error || nextPageError);
  const isOnPage = listProps.scrollEnabled === false;
  const rows = { data, isRefreshing, hasFailed, isOnPage };
  const listEvents = useNextPage<Item>(rows, fetchNextPage);

  const latestFetch = useLatest(fetchFirstPage);
  // Before the first frame shows, which would say "No data" of a list that nobody has asked for yet.
  useLayoutEffect(() => {
    latestFetch.current();
    return store.subscribe((now, before) => {
      if (now.currentFilter.id !== before.currentFilter.id) latestFetch.current();
    });
  }, [store]);

  const renderRow = useCallback(
    ({ item, index }: ListRenderItemInfo<Item>) => (
      <ListRow item={item} index={index} renderItem={renderItem} />
    ),
    [renderItem],
  );

  // Rows stay while they are fetched again; an error gives way at once, as an answer to "Refresh".
  if (isRefreshing && (!offset || error || !data.length)) {
    return <LoadingScreen bgColor={bgColor} />;
  }
  if (error || (nextPageError && !data.length)) {
    return (
      <MemberErrorScreen bgColor={bgColor} loginReason={loginReason} onRefresh={fetchFirstPage} />
    );
  }
  if (!data.length && !listProps.ListEmptyComponent) {
    return <Text style={tw.style('body1 text-center mx-6 mt-4')}>{noDataText}</Text>;
  }

  function renderFooter() {
    if (nextPageError) return <NextPageError onRetry={fetchNextPage} />;
    if (renderCustomFooter) return renderCustomFooter(data, offset);
    if (!fetchOnEndReached || !hasNextPage({ offset })) return null;
    return (
      <ActivityIndicator size="large" color={theme.colors.secondary} style={tw.style('m-4')} />
    );
  }

  // Only the animated list takes a handler that runs on the native side.
  const List = listProps.onScroll ? (Animated.FlatList as typeof FlatList) : FlatList;
  return (
    <List
      key={listProps.numColumns}
      nestedScrollEnabled
      showsHorizontalScrollIndicator={false}
      // Fills a tall phone at once.
      initialNumToRender={15}
      // A list that lies in a scrolling page leaves that to the page.
      {...(!listProps.horizontal && !isOnPage && aboveHomeBar)}
      {...listProps}
      {...listEvents}
      data={data}
      renderItem={renderRow}
      keyExtractor={getItemKey}
      onEndReachedThreshold={0.2}
      // A list that lies in a scrolling page can't be pulled down: the page is.
      onRefresh={listProps.horizontal || isOnPage ? undefined : refresh}
      refreshing={isPulledDown}
      ListHeaderComponent={renderListHeader?.()}
      ListFooterComponent={renderFooter()}
    />
  );
}
