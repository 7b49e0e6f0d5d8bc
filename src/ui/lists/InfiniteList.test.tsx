import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ActivityIndicator, Text } from 'react-native';
import { ErrorHandler } from '../../app/errors/ErrorHandler';
import { InfiniteList, type InfiniteListProps } from './InfiniteList';
import {
  createListStore,
  type ListStorePage,
  type ListStoreRequest,
  type ListStoreService,
} from './listStore';
import { Provider } from './Provider';

interface Gift {
  id: number;
  sender: string;
}
const gifts = (...ids: number[]): Gift[] => ids.map((id) => ({ id, sender: 'Asha' }));
const drawRow = jest.fn(({ item }: { item: Gift }) => <Text>{`${item.sender} ${item.id}`}</Text>);
const keyOf = ({ id }: Gift) => String(id);

beforeEach(() => {
  drawRow.mockClear();
  jest.spyOn(ErrorHandler, 'reportStringError').mockImplementation(() => {});
});

/** The list over a server that gives one of these pages per request. */
async function open(
  pages: (ListStorePage<Gift> | Error)[],
  props: Partial<InfiniteListProps<Gift, unknown>> = {},
) {
  const store = createListStore();
  const requests: ListStoreRequest[] = [];
  const service: ListStoreService<Gift> = async (request) => {
    const page = pages[requests.push(request) - 1];
    if (!page || page instanceof Error) throw page;
    return page;
  };
  render(
    <Provider createStore={() => store}>
      <InfiniteList service={service} renderItem={drawRow} getItemKey={keyOf} {...props} />
    </Provider>,
  );
  await act(async () => {});
  return { store: store.getState(), offsets: () => requests.map(({ offset }) => offset) };
}

const rows = () => screen.queryAllByText(/Asha/).map(({ props }) => props.children);
const reachEnd = () => act(async () => fireEvent(screen.getByText('Asha 1'), 'endReached'));
const pullDown = () => act(async () => fireEvent(screen.getByText('Asha 1'), 'refresh'));
const showsMoreComing = () => screen.UNSAFE_queryByType(ActivityIndicator) !== null;

test('loads pages to the end, and starts over when pulled down', async () => {
  const refreshCallback = jest.fn();
  const { offsets } = await open(
    [
      { data: gifts(1, 2), offset: 2 },
      { data: gifts(3), offset: -1 },
      { data: gifts(1), offset: 0 },
    ],
    { refreshCallback },
  );
  expect(showsMoreComing()).toBe(true);
  await reachEnd();
  expect(rows()).toEqual(['Asha 1', 'Asha 2', 'Asha 3']);
  expect(showsMoreComing()).toBe(false);
  await reachEnd();
  expect(refreshCallback).toHaveBeenCalledTimes(1);
  await pullDown();
  await reachEnd();
  expect(rows()).toEqual(['Asha 1']);
  expect(offsets()).toEqual([undefined, 2, undefined]);
  expect(refreshCallback).toHaveBeenCalledTimes(2);
});

test('a failed page gives way to a retry from the start', async () => {
  const { offsets } = await open([
    { data: gifts(1), offset: 1 },
    new Error('away'),
    { data: gifts(1, 2) },
  ]);
  await reachEnd();
  expect(rows()).toEqual([]);
  fireEvent.press(screen.getByText('Refresh'));
  // The press is answered at once, although the list knows where it was.
  expect(screen.queryByText('Refresh')).toBeNull();
  await act(async () => {});
  expect(rows()).toEqual(['Asha 1', 'Asha 2']);
  expect(offsets()).toEqual([undefined, 1, undefined]);
});

test('another filter loads the list anew; the same one again changes nothing', async () => {
  const { store, offsets } = await open([
    { data: gifts(1), offset: 1 },
    { data: gifts(1, 2), offset: 2 },
    { data: gifts(3) },
  ]);
  act(() => store.setCurrentFilter({ id: 'MEN', name: 'Men' }));
  expect(rows()).toEqual([]);
  await act(async () => {});
  expect(rows()).toEqual(['Asha 1', 'Asha 2']);
  act(() => store.setCurrentFilter({ id: 'MEN', name: 'Men' }));
  await reachEnd();
  expect(rows()).toEqual(['Asha 1', 'Asha 2', 'Asha 3']);
  expect(offsets()).toEqual([undefined, undefined, 2]);
});

test('an empty list says so, in its own words or with the component of the screen', async () => {
  await open([{}]);
  expect(screen.getByText('No data')).toBeOnTheScreen();
  await open([{}], {
    noDataText: 'unused',
    ListEmptyComponent: <Text>Be the first</Text>,
    renderListHeader: () => <Text>Supporters</Text>,
  });
  expect(screen.getByText('Be the first')).toBeOnTheScreen();
  expect(screen.getByText('Supporters')).toBeOnTheScreen();
  expect(screen.queryByText('unused')).toBeNull();
});

test('a change of one row among a thousand draws that row', async () => {
  const thousand = gifts(...Array.from({ length: 1000 }, (_, i) => i + 1));
  const { store } = await open([{ data: thousand }]);
  expect(rows().length).toBeGreaterThan(5);
  drawRow.mockClear();
  const changed = thousand.map((gift) => (gift.id === 3 ? { id: 3, sender: 'Asha K' } : gift));
  act(() => store.setData(changed));
  expect(drawRow.mock.calls).toEqual([[{ item: { id: 3, sender: 'Asha K' }, index: 2 }]]);
});
