/*
 * Checks how `useFetchData` orders requests, failures and reloads. `openScreen` draws the hook
 * inside a `Router` with a service that only records each request, so a test decides when, and in
 * which order, each one is answered or refused. The requests are numbered from 0 in the order the
 * hook made them. What the screen shows is compared through `shown`, and what was reported through
 * the `report` spy, which all tests share.
 */
import { act, renderHook } from '@testing-library/react-native';
import { ErrorHandler } from '../errors/ErrorHandler';
import { createLocation, type HistoryAction } from '../router/history';
import { Router, useHistory } from '../router/Router';
import { type FetchOptions, useFetchData } from './useFetchData';

type Options = FetchOptions<string, unknown, string>;

interface Request {
  args: unknown[];
  answer: (text: string) => Promise<void>;
  fail: (error: unknown) => Promise<void>;
}

/** A screen, and a server that answers each request when the test says so. */
function openScreen(options: Options = {}, openedBy: HistoryAction = 'PUSH') {
  const requests: Request[] = [];
  // Takes whatever it is given, so that a call without parameters is recorded as an empty list and
  // not as `[undefined]`.
  const service = (...args: unknown[]) =>
    new Promise<string>((resolve, reject) => {
      requests.push({
        args,
        // The async `act` lets the hook's code after its `await` run and draw before the test goes
        // on.
        answer: (text) => act(async () => resolve(text)),
        fail: (error) => act(async () => reject(error)),
      });
    });
  const view = renderHook(
    (current: Options) => {
      // Set at each drawing. The hook reads `history.action` only when an answer arrives, so it
      // finds this value by then.
      useHistory().action = openedBy;
      return useFetchData(service, current);
    },
    {
      initialProps: options,
      wrapper: ({ children }) => <Router first={createLocation('/wallet')}>{children}</Router>,
    },
  );
  return {
    ...view,
    requests,
    request: (index: number) => requests[index] as Request,
    shown: () => {
      const { loading, error, data } = view.result.current;
      return { loading, error, data };
    },
    // `void` drops the promise of `reload`, which ends only with the answer. Returned to `act`, it
    // would make the call asynchronous, and the loading state couldn't be checked right after it.
    reload: () => act(() => void view.result.current.reload()),
  };
}

const LOADING = { loading: true, error: null, data: null };
/**
 * Has the shape in which `failedUrl` looks for an address: `config.url` on the error itself.
 */
const offline = Object.assign(new Error('offline'), { config: { url: '/levels' } });
const report = jest.spyOn(ErrorHandler, 'reportStringError').mockImplementation();

// The spy is made once for the whole file, so without this the counts of one test would run into
// the next.
beforeEach(() => report.mockClear());

test('shows what it has loaded, or the failure, until a reload', async () => {
  const onSuccessCall = jest.fn();
  const onFailureCall = jest.fn();
  const transformData = (answer: string) => answer.toUpperCase();
  const fetchParams = { tab: 'day' };
  const screen = openScreen({ fetchParams, transformData, onSuccessCall, onFailureCall });
  expect(screen.shown()).toEqual(LOADING);

  await screen.request(0).fail(offline);
  expect(screen.shown()).toEqual({ loading: false, error: offline, data: null });
  expect(onFailureCall).toHaveBeenCalledWith(offline);
  const message = '/levels Error in API with fetchParams: {"tab":"day"}';
  expect(report.mock.calls).toEqual([[message, offline]]);

  screen.reload();
  expect(screen.shown()).toEqual(LOADING);
  await screen.request(1).answer('gold');
  expect(screen.shown()).toEqual({ loading: false, error: null, data: 'GOLD' });
  // The callback gets the answer as the service gave it, 'gold', and not the transformed 'GOLD'.
  expect(onSuccessCall.mock.calls).toEqual([['gold']]);

  screen.reload();
  // Unlike after a failure, which sets the data to null, the old data stays visible while the
  // reload runs.
  expect(screen.shown()).toEqual({ loading: true, error: null, data: 'GOLD' });
});

test('only the newest request reaches the screen; an older failure is still reported', async () => {
  const onSuccessCall = jest.fn();
  const onFailureCall = jest.fn();
  const callbacks = { onSuccessCall, onFailureCall };
  const screen = openScreen({ fetchParams: 'day', ...callbacks });
  // Each new value starts a request of its own: 0 for the day, 1 for the week, 2 for the month.
  screen.rerender({ fetchParams: 'week', ...callbacks });
  screen.rerender({ fetchParams: 'month', ...callbacks });

  await screen.request(0).answer('the day');
  expect(screen.shown()).toEqual(LOADING);
  await screen.request(2).answer('the month');
  // Fails after the newest has answered: the state and `onFailureCall` are left alone, but the
  // report is made outside that check.
  await screen.request(1).fail(offline);
  expect(screen.shown()).toEqual({ loading: false, error: null, data: 'the month' });
  expect(onSuccessCall.mock.calls).toEqual([['the month']]);
  expect(onFailureCall).not.toHaveBeenCalled();
  expect(report).toHaveBeenCalledTimes(1);
});

test('asks again for other parameters only, and hands over none that are empty', () => {
  const first = { tab: 'day' };
  const screen = openScreen({ fetchParams: first });
  // The same record asks nothing, while an equal but new one does, because effects compare by
  // identity. 0 and '' are new values and ask again, but being falsy they aren't handed over. With
  // the first drawing that makes four requests.
  for (const fetchParams of [first, { tab: 'day' }, 0, '']) screen.rerender({ fetchParams });
  expect(screen.requests.map(({ args }) => args)).toEqual([[first], [{ tab: 'day' }], [], []]);
});

test('a background reload changes only a screen that has nothing to show', async () => {
  const screen = openScreen({ backgroundReload: true });
  expect(screen.shown()).toEqual(LOADING);
  await screen.request(0).fail(offline);
  expect(screen.shown()).toEqual({ loading: false, error: offline, data: null });
  // The failure left no data to keep, so this reload shows loading in spite of `backgroundReload`.
  screen.reload();
  expect(screen.shown()).toEqual(LOADING);

  await screen.request(1).answer('old');
  const old = { loading: false, error: null, data: 'old' };
  expect(screen.shown()).toEqual(old);
  screen.reload();
  expect(screen.shown()).toEqual(old);
  // The old data outlives the failure, which shows only in the reports: one for request 0 and one
  // for this.
  await screen.request(2).fail(offline);
  expect(screen.shown()).toEqual(old);
  expect(report).toHaveBeenCalledTimes(2);
});

test('a screen that is switched off asks nothing by itself, and waits for nothing', async () => {
  const screen = openScreen({ enabled: false });
  expect(screen.shown().loading).toBe(false);
  expect(screen.requests).toHaveLength(0);

  screen.reload();
  // Other parameters neither ask nor cancel here. Only the change from enabled to disabled makes
  // running requests outdated, so request 0 still counts.
  screen.rerender({ enabled: false, fetchParams: 'day' });
  await screen.request(0).answer('asked for');
  expect(screen.shown().data).toBe('asked for');

  screen.rerender({ enabled: true });
  expect(screen.shown().loading).toBe(true);
  // Switching off raises the request number, which is why the answer to request 1 is dropped
  // below.
  screen.rerender({ enabled: false });
  expect(screen.shown().loading).toBe(false);
  await screen.request(1).answer('too late');
  expect(screen.shown().data).toBe('asked for');
});

test('a closed screen hears of no success, but its failure is reported', async () => {
  const onSuccessCall = jest.fn();
  const screen = openScreen({ onSuccessCall });
  screen.reload();
  screen.unmount();
  // Request 1 is the newest, so it is the closed screen alone that keeps its answer from the
  // callback.
  await screen.request(1).answer('late');
  expect(onSuccessCall).not.toHaveBeenCalled();
  // This error carries no `config`, hence 'no url' in the message.
  await screen.request(0).fail(new Error('late'));
  expect(report.mock.calls[0]?.[0]).toMatch(/^no url /);
});

// The second answer never reaches the callback: after a PUSH it has run already, and after a POP
// it doesn't run at all.
test.each([
  ['PUSH', [['first']]],
  ['POP', []],
] as const)('after a %s the mount call runs with %j', async (openedBy, calls) => {
  const onMountCallWithResponse = jest.fn();
  const screen = openScreen({ onMountCallWithResponse }, openedBy);
  await screen.request(0).answer('first');
  screen.reload();
  await screen.request(1).answer('second');
  expect(onMountCallWithResponse.mock.calls).toEqual(calls);
});

test('an answer that the screen cannot read is a failure', async () => {
  const unreadable = new Error('no list');
  const screen = openScreen({
    // Throws inside the same `try` as the request, so it ends like a refused one: shown, and
    // reported once.
    transformData: () => {
      throw unreadable;
    },
  });
  await screen.request(0).answer('{}');
  expect(screen.shown()).toEqual({ loading: false, error: unreadable, data: null });
  expect(report).toHaveBeenCalledTimes(1);
});
