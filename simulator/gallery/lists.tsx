/*
 * Tries out the app's lists, tabs, pager and carousels with made-up supporters. Small services
 * stand in for a server: after a delay they return rows and the offset of the next page, or -1 at
 * the end, and some fail or answer with nothing. ListPage and TabsPage hold the common set-up, and
 * a gallery entry overrides just the props it wants to show. Rows also add to a module-wide
 * counter, from which GiveCoins works out how many were redrawn after a change.
 */
import { type ComponentProps, useCallback, useMemo, useRef, useState } from 'react';
import { Animated, Pressable, Text, useAnimatedValue, View } from 'react-native';
import { useLatest } from '../../src/app/hooks/useLatest';
import { AutoScrollList, type AutoScrollListProps } from '../../src/ui/lists/AutoScrollList';
import { CentredStrip, type CentredStripHandle } from '../../src/ui/lists/CentredStrip';
import { InfiniteList, type InfiniteListProps } from '../../src/ui/lists/InfiniteList';
import { createListStore, type ListStoreService } from '../../src/ui/lists/listStore';
import { Provider, useListStore, useStore } from '../../src/ui/lists/Provider';
import { GenericTabsContainer } from '../../src/ui/tabs/GenericTabsContainer';
import type { TabTitle } from '../../src/ui/tabs/GenericTabsHeader';
import { Pager } from '../../src/ui/tabs/Pager';
import { usePager } from '../../src/ui/tabs/usePager';
import { tw } from '../../src/ui/tw';

interface Supporter {
  id: number;
  name: string;
  coins: number;
}

const NAMES = ['Asha', 'Bilal', 'Chitra', 'Dev', 'Esha', 'Farhan', 'Gauri the Magnificent of Pune'];
const COLOURS = ['bg-purple', 'bg-success', 'bg-banner', 'bg-orange', 'bg-lightBlue', 'bg-error'];
/**
 * Wraps round, so any index from 0 up finds a value: with seven names, index 9 gives the third.
 * The cast is sound only for a list that is not empty.
 */
const pick = <Value,>(values: Value[], i: number) => values[i % values.length] as Value;

/**
 * Ids go on from `first`, so pages of one list never share a key. supporters(2, 13) gives ids 13
 * and 14 with 518 and 555 coins.
 */
const supporters = (count: number, first = 0): Supporter[] =>
  Array.from({ length: count }, (_, i) => ({
    id: first + i,
    name: pick(NAMES, first + i),
    coins: (first + i + 1) * 37,
  }));

/**
 * A plain variable rather than state, because counting must not itself cause a render.
 */
let rowsDrawn = 0;

function SupporterRow({ item: { id, name, coins } }: { item: Supporter }) {
  // Sits in the render body on purpose: a redraw of a mounted row counts as much as a new row.
  rowsDrawn += 1;
  return (
    <View style={tw.style('flex-row items-center h-16 px-4')}>
      <View style={tw.style('center-h w-10 h-10 rounded-full mr-3', pick(COLOURS, id))}>
        <Text style={tw.style('body2Bold text-white')}>{name[0]}</Text>
      </View>
      <Text numberOfLines={1} style={tw.style('body2 flex-1 mr-3')}>
        {id + 1}. {name}
      </Text>
      <Text style={tw.style('body2Bold text-secondary')}>{coins.toLocaleString('en')}</Text>
    </View>
  );
}

/**
 * Like keyOf, kept at module level so a list receives the same function at each render and sees no
 * changed prop.
 */
const row = ({ item }: { item: Supporter }) => <SupporterRow item={item} />;
const keyOf = ({ id }: Supporter) => String(id);
/**
 * Resolves without a value; the services await it just for the delay.
 */
const answerAfter = (milliseconds: number) =>
  new Promise((resolve) => setTimeout(resolve, milliseconds));

/** A server with 60 supporters, or those of one city, in pages of 13. */
const fetchSupporters: ListStoreService<Supporter> = async ({ offset, filter }) => {
  await answerAfter(700);
  // The first request has no offset and starts at 0. After that the offset is the id of the first
  // supporter still to be sent.
  const first = Number(offset ?? 0);
  // Any filter other than 'ALL' counts as a city and has 20 supporters.
  const total = filter.id === 'ALL' ? 60 : 20;
  // The last page is cut to what is left: of 60 supporters the fifth page starts at 52 and has 8,
  // and a city's second page has 7. City rows get the city added to their name, so a change of
  // filter is visible.
  const data = supporters(Math.min(13, total - first), first).map((supporter) =>
    filter.id === 'ALL' ? supporter : { ...supporter, name: `${supporter.name}, ${filter.name}` },
  );
  // Sent with every page. The id is the name in capitals, such as 'KOCHI', and 'ALL' is not in the
  // list.
  const filters = ['Mumbai', 'Kochi', 'Jaipur'].map((name) => ({ id: name.toUpperCase(), name }));
  // From 39 the next offset is 52; from 52 it would be 65, past the total of 60, so -1 goes out
  // instead.
  return { data, offset: first + 13 < total ? first + 13 : -1, filters };
};

/** Fails at the given request, counted from 1. */
function failingAt(failing: number): ListStoreService<Supporter> {
  // Lives in the closure, so each service counts for itself. A retry is a new request with a
  // higher number: failingAt(3) rejects the third and answers the fourth.
  let requests = 0;
  return async (request) => {
    requests += 1;
    // The failure waits as long as an answer would, so the loading state shows before the error
    // does.
    if (requests !== failing) return fetchSupporters(request);
    await answerAfter(700);
    throw new Error('The server is away');
  };
}

type ListPageProps = Partial<InfiniteListProps<Supporter, unknown>>;

/**
 * The props come last, so a page can replace the service, the row or the key and keep the other
 * defaults.
 */
const ListPage = (props: ListPageProps) => (
  <View style={tw.style('flex-1 bg-black')}>
    <InfiniteList service={fetchSupporters} renderItem={row} getItemKey={keyOf} {...props} />
  </View>
);

function FailingPage({ at, ...props }: ListPageProps & { at: number }) {
  // One service for as long as `at` stays the same. A new one at each render would start counting
  // from zero again and could fail at the wrong request.
  const service = useMemo(() => failingAt(at), [at]);
  return <ListPage service={service} {...props} />;
}

/** Two supporters a page, and every other page without any. */
const fetchFew: ListStoreService<Supporter> = async ({ offset }) => {
  await answerAfter(200);
  // The offset is both the page number and the first id. Page 0 has ids 0 and 1, page 1 is empty,
  // page 2 has ids 2 and 3, so nothing repeats. An empty page still names the next one; only page
  // 60 ends the list.
  const page = Number(offset ?? 0);
  return { data: page % 2 ? [] : supporters(2, page), offset: page < 60 ? page + 1 : -1 };
};

/** Its connection can go, and it counts what the list asks for. */
function UnsteadyPage() {
  const [isOnline, setIsOnline] = useState(true);
  const [requests, setRequests] = useState(0);
  // The service below is created once and would keep seeing the first value of isOnline. Reading
  // it through this ref gives it the current one.
  const connection = useLatest(isOnline);
  // Must stay the same function: counting a request redraws this component, and a new service each
  // time would reach the list as a changed prop.
  const service = useCallback<typeof fetchSupporters>(async (request) => {
    // Counted before the answer is awaited, so requests that fail are included.
    setRequests((count) => count + 1);
    const page = await fetchSupporters(request);
    // Checked after the wait, so what matters is the connection when the answer arrives. Going
    // offline during the 700 milliseconds fails a request already under way.
    if (!connection.current) throw new Error('The phone is offline');
    return page;
  }, []);
  return (
    <>
      <Pressable
        onPress={() => setIsOnline(!isOnline)}
        style={tw.style('between-h p-4 bg-surface')}
      >
        <Text style={tw.style('body2Bold')}>{isOnline ? 'Online' : 'Offline'}</Text>
        <Text style={tw.style('body2')}>Requests: {requests}</Text>
      </Pressable>
      <ListPage service={service} />
    </>
  );
}

function Filters() {
  // The chips are whatever the list store holds. Choosing one only sets the store's current
  // filter; no request is made from here.
  const filters = useStore((list) => list.filters);
  const current = useStore((list) => list.currentFilter);
  const setCurrentFilter = useStore((list) => list.setCurrentFilter);
  return (
    <View style={tw.style('flex-row flex-wrap p-3 bg-surface')}>
      {filters.map((filter) => (
        <Pressable
          key={filter.id}
          onPress={() => setCurrentFilter(filter)}
          style={tw.style(
            'px-4 py-2 m-1 rounded-full',
            filter.id === current.id ? 'bg-white' : 'bg-darkTertiaryBackground',
          )}
        >
          <Text style={tw.style('body2', filter.id === current.id && 'text-black')}>
            {filter.name}
          </Text>
        </Pressable>
      ))}
    </View>
  );
}

/**
 * The Provider encloses both, so the chips and the list work on one store. With a separate store
 * each, a press on a chip would not reach the list.
 */
const FilteredPage = () => (
  <Provider createStore={createListStore}>
    <Filters />
    <ListPage />
  </Provider>
);

function FadingHeaderPage() {
  const scrolled = useAnimatedValue(0);
  // Fades out over the header's own height, since h-40 is 160 points: at 80 points the opacity is
  // 0.5.
  const opacity = scrolled.interpolate({ inputRange: [0, 160], outputRange: [1, 0] });
  // Writes the scroll position into the animated value on the native side, without a render.
  // Memoised so the list keeps one event object across renders. With the native driver, the
  // scrolling component that receives it must be an Animated one.
  const onScroll = useMemo(
    () =>
      Animated.event([{ nativeEvent: { contentOffset: { y: scrolled } } }], {
        useNativeDriver: true,
      }),
    [scrolled],
  );
  // Sticky indices count the list header as child 0, so 1 means the first row. That row shows a
  // text in place of supporter 1, with a background of its own so the rows passing beneath it stay
  // hidden, and the supporters begin at number 2.
  return (
    <ListPage
      onScroll={onScroll}
      stickyHeaderIndices={[1]}
      renderListHeader={() => (
        <Animated.View style={[tw.style('center-h h-40 bg-banner'), { opacity }]}>
          <Text style={tw.style('heading text-white')}>Top supporters</Text>
        </Animated.View>
      )}
      renderItem={({ item, index }) =>
        index === 0 ? (
          <Text style={tw.style('body2Bold bg-surface p-4')}>This row sticks</Text>
        ) : (
          <SupporterRow item={item} />
        )
      }
    />
  );
}

/**
 * Takes 128 points of width in all, 112 for the card and 8 of margin on either side. The "Cards"
 * carousel snaps at that same distance, so the two must change together.
 */
const strip = ({ item }: { item: Supporter }) => (
  <View style={tw.style('center-v w-28 h-36 m-2 rounded-xl', pick(COLOURS, item.id))}>
    <Text style={tw.style('title text-white')}>{item.id + 1}</Text>
  </View>
);

/**
 * The space between tiles is padding inside the third. As a margin it would come on top of the
 * width, and three would no longer fit in a row.
 */
const tile = ({ item }: { item: Supporter }) => (
  <View style={tw.style('w-1/3 p-1.5')}>
    <View style={tw.style('center-v h-32 rounded-xl', pick(COLOURS, item.id))}>
      <Text style={tw.style('title text-white')}>{item.id + 1}</Text>
    </View>
  </View>
);

/**
 * One answer with all the rows and no offset for a next page.
 */
const fetchThousand: ListStoreService<Supporter> = async () => ({ data: supporters(1000) });

/** Also for the bench, which presses "Give coins". */
export const ThousandRows = () => (
  <Provider createStore={createListStore}>
    <GiveCoins />
    <ListPage service={fetchThousand} />
  </Provider>
);

function GiveCoins() {
  // The store itself, read at the moment of the press, rather than a value picked from it.
  const store = useListStore();
  const [drawn, setDrawn] = useState(0);
  function give() {
    // Remembered before the change, so rows drawn earlier are left out of the result.
    const before = rowsDrawn;
    const [first, second, ...others] = store.getState().getData() as Supporter[];
    // Nothing happens until the list has loaded at least two rows.
    if (!first || !second) return;
    // Only the second supporter becomes a new object; the others keep their identity, so a row
    // that compares its item by reference can skip the redraw. Changing the object in place would
    // hide the change from such a row.
    store.getState().setData([first, { ...second, coins: second.coins + 1000 }, ...others]);
    // Leaves the list 200 milliseconds to redraw before counting. A result of 1 means only the
    // changed row was drawn; rows that scroll into view in that time are counted too.
    setTimeout(() => setDrawn(rowsDrawn - before), 200);
  }
  return (
    <Pressable onPress={give} style={tw.style('between-h p-4 bg-surface')}>
      <Text style={tw.style('body2Bold')}>Give coins</Text>
      <Text style={tw.style('body2')}>Rows drawn for it: {drawn}</Text>
    </Pressable>
  );
}

interface Tab {
  key: string;
  title: string;
}

/**
 * The title doubles as the key, so titles within one set must differ.
 */
const tabs = (...titles: string[]): Tab[] => titles.map((title) => ({ key: title, title }));
const FEW = tabs('Daily', 'Weekly');
const MANY = tabs(
  ...['For you', 'Love', 'Celebration', 'Cricket', 'Lens', 'Festival of lights', 'Music', 'New'],
);
const tabTitle = ({ title }: TabTitle<Tab>) => <Text style={tw.style('body2Bold')}>{title}</Text>;
/**
 * The tabs all ask the same service and show the same supporters, so the title at the top is what
 * tells the pages apart.
 */
const tabPage = ({ item }: { item: Tab }) => (
  <InfiniteList
    service={fetchSupporters}
    renderItem={row}
    getItemKey={keyOf}
    renderListHeader={() => <Text style={tw.style('title p-4')}>{item.title}</Text>}
  />
);
/**
 * A plain View that draws its 20 rows at once and does not scroll by itself, used for the page
 * whose header scrolls away.
 */
const shortPage = ({ item }: { item: Tab }) => (
  <View>
    <Text style={tw.style('title p-4')}>{item.title}</Text>
    {supporters(20).map((supporter) => (
      <SupporterRow key={supporter.id} item={supporter} />
    ))}
  </View>
);

/**
 * Shows eight tabs unless a page passes its own data. As in ListPage, the props come last to win
 * over the defaults.
 */
const TabsPage = (props: Partial<Parameters<typeof GenericTabsContainer<Tab>>[0]>) => (
  <View style={tw.style('flex-1 bg-black')}>
    <GenericTabsContainer data={MANY} renderHeader={tabTitle} renderTab={tabPage} {...props} />
  </View>
);

/** Titles and pages laid out by the screen itself, as in a sheet that fills half of the window. */
function HalfWidePage() {
  // Shared by the titles and the Pager: a press on a title scrolls through it, and the title
  // styles come from it. The two parts need no other link.
  const pager = usePager(1);
  // Counted from 0 and set by the Pager when the page changes; the caption adds 1.
  const [page, setPage] = useState(0);
  // The left margin takes half of the width, so a page here is narrower than the window and a
  // pager that assumed the window's width would stop in the wrong place.
  return (
    <View style={tw.style('flex-1 ml-[50%] bg-surface')}>
      <View style={tw.style('flex-row justify-around py-3')}>
        {FEW.map(({ key, title }, index) => (
          <Pressable key={key} onPress={() => pager.scrollToIndex({ index })}>
            <Animated.View style={pager.titleStyle(index)}>
              <Text style={tw.style('body2Bold')}>{title}</Text>
            </Animated.View>
          </Pressable>
        ))}
      </View>
      <Pager
        pager={pager}
        data={FEW}
        keyExtractor={({ key }) => key}
        renderPage={({ i }) => (
          <View style={tw.style('flex-1 center-h m-2 rounded-xl', pick(COLOURS, i))}>
            <Text style={tw.style('heading text-white')}>{i + 1}</Text>
          </View>
        )}
        onPageChange={setPage}
      />
      <Text style={tw.style('caption p-3')}>Page in view: {page + 1}</Text>
    </View>
  );
}

/**
 * The ids run from 0 to 3 and equal the positions in the array, which Strip depends on.
 */
const BANNERS = supporters(4);

/**
 * As wide as the Carousel around it, 320 points, so one banner fills the view.
 */
const banner = ({ item }: { item: Supporter }) => (
  <View style={tw.style('center-h w-[320px] h-24', pick(COLOURS, item.id))}>
    <Text style={tw.style('title text-white')}>Banner {item.id + 1}</Text>
  </View>
);

function Carousel({
  title,
  ...props
}: Partial<AutoScrollListProps<Supporter>> & { title: string }) {
  // The title is taken out of the props first and does not reach the list. What is left is spread
  // last and can replace the row or the dots.
  return (
    <View style={tw.style('w-[320px] self-center mb-6')}>
      <Text style={tw.style('caption py-2')}>{title}</Text>
      <AutoScrollList
        data={BANNERS}
        renderItem={banner}
        keyExtractor={keyOf}
        horizontal
        showsHorizontalScrollIndicator={false}
        {...props}
      />
    </View>
  );
}

function Strip({
  title,
  ...props
}: Partial<ComponentProps<typeof CentredStrip<Supporter>>> & { title: string }) {
  const handle = useRef<CentredStripHandle>(null);
  // Starts from the same index as the strip, so the number is right before onCentre is first
  // called.
  const [centred, setCentred] = useState(props.firstIndex ?? 0);
  // Pressing an item passes its id to show, which works as a position because the two are equal in
  // BANNERS and in the slice of one used below. Other data would need ids that start at 0 and have
  // no gaps.
  return (
    <View style={tw.style('mb-6')}>
      <View style={tw.style('between-h p-3')}>
        <Text style={tw.style('body2')}>
          {title}: {centred + 1}
        </Text>
        <Pressable onPress={() => handle.current?.showNext()}>
          <Text style={tw.style('body2Bold')}>Next</Text>
        </Pressable>
      </View>
      <CentredStrip
        ref={handle}
        data={BANNERS}
        itemWidth={200}
        renderItem={({ id }) => (
          <Pressable
            onPress={() => handle.current?.show(id)}
            style={tw.style('center-h h-24', pick(COLOURS, id))}
          >
            <Text style={tw.style('title text-white')}>{id + 1}</Text>
          </Pressable>
        )}
        onCentre={setCentred}
        {...props}
      />
    </View>
  );
}

/**
 * Wrapped entries exist to fix some props; the others name a component that needs none.
 */
export default {
  'Pages to the end': () => <ListPage />,
  Filters: FilteredPage,
  'First page fails': () => <FailingPage at={1} />,
  'Third page fails': () => <FailingPage at={3} />,
  'Unsteady connection': UnsteadyPage,
  'Short and empty pages': () => <ListPage service={fetchFew} />,
  // The answer has neither rows nor an offset, so this page shows the text for a list without
  // data.
  Empty: () => <ListPage service={async () => ({})} noDataText="No supporters yet." />,
  'Headers that fade and stick': FadingHeaderPage,
  // Goes sideways through the same 60 supporters and pages as the vertical list; only the
  // direction and the item differ.
  Horizontal: () => <ListPage horizontal renderItem={strip} />,
  'Horizontal, second page fails': () => <FailingPage at={2} horizontal renderItem={strip} />,
  'Three in a row': () => <ListPage numColumns={3} renderItem={tile} />,
  'One of 1,000 rows changes': ThousandRows,
  'Two tabs': () => <TabsPage data={FEW} />,
  'Many tabs': () => <TabsPage positionSelectedTabCenter />,
  'Opens with the sixth tab': () => <TabsPage positionSelectedTabCenter defaultIndex={5} />,
  'Tabs under a header': () => (
    <TabsPage
      renderTab={shortPage}
      renderCollapsibleComponent={() => (
        <View style={tw.style('center-h h-48 bg-banner')}>
          <Text style={tw.style('heading text-white')}>Scrolls away</Text>
        </View>
      )}
    />
  ),
  'Pages half as wide': HalfWidePage,
  'One always centred': () => (
    <View style={tw.style('flex-1 bg-black')}>
      <Strip title="Side by side" />
      <Strip title="With a gap" gap={16} />
      <Strip title="From the third" gap={16} firstIndex={2} />
      <Strip title="Moves on until it is swiped" gap={16} stayOf={() => 2000} />
      <Strip title="Alone" data={BANNERS.slice(0, 1)} />
    </View>
  ),
  // The carousels run on one screen with the same banners, so their pace and dots can be compared
  // side by side.
  Carousels: () => (
    <View style={tw.style('flex-1 bg-black')}>
      <Carousel title="Every three seconds" />
      <Carousel
        title="Two, five and one seconds"
        isAutoPlayCustomEnabled
        customScrollIntervals={[2000, 0, 1000]}
      />
      <Carousel title="Dots inside" showDotsInside />
      <Carousel title="Cards" renderItem={strip} snapToInterval={128} showDots={false} />
    </View>
  ),
};
