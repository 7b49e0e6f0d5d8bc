/*
 * Runs the desk and a real list store against a mocked service with 45 requests, whose offsets
 * count only those who still wait. Answers fall before and during the loading of a page, and after
 * each load the list must equal the front of those waiting, so a gap or a repeat would show.
 */
import type { StoreApi } from 'zustand';
import { createListStore, FetchMode, hasNextPage, type ListStore } from '../../ui/lists/listStore';
import { ZubiFamilyService } from '../service';
import type { JoinRequest } from '../types';
import { createRequestDesk } from './requestDesk';

test('while the owner answers, the next pages leave nobody out and repeat nobody', async () => {
  let waiting = Array.from({ length: 45 }, (_, index) => `request-${index}`);
  // Runs inside each fetch before the page is cut, which lets answers arrive in the middle of a
  // load.
  let meanwhile: () => unknown = () => {};
  jest
    .spyOn(ZubiFamilyService, 'fetchFamilyRequests')
    .mockImplementation(async ({ offset = 0 }) => {
      await meanwhile();
      const end = offset + 10;
      return {
        userRequests: waiting.slice(offset, end).map((requestId) => ({ requestId })),
        offset: end < waiting.length ? end : -1,
      };
    });
  jest
    .spyOn(ZubiFamilyService, 'performActionOnRequest')
    .mockImplementation(async ({ requestId }) => {
      waiting = waiting.filter((one) => one !== requestId);
      return null;
    });

  const list = createListStore() as StoreApi<ListStore<JoinRequest>>;
  const desk = createRequestDesk('lions', list);
  const shown = () => list.getState().data.map(({ requestId }) => requestId);
  const answer = (requestIds: string[]) =>
    Promise.all(requestIds.map((requestId) => desk.answer(requestId, 'ACCEPT')));
  const load = (fetchMode = FetchMode.APPEND_DATA) =>
    list.getState().fetchData({ service: desk.fetchFamilyRequests, fetchMode });

  await load(FetchMode.REPLACE_WHOLE_DATA);
  // Under way when the next page is asked for.
  await Promise.all([answer(shown().slice(2, 5)), load()]);
  // 10 less 3 answered leaves 7. The next page is asked for at 10 - 3 = 7 and brings 10 more,
  // which makes 17.
  expect(shown()).toEqual(waiting.slice(0, 17));
  // While one loads: as many as a page holds, then everybody who is shown.
  for (const [count, left] of [
    [10, 17],
    [17, 10],
  ]) {
    // Clears itself first, because the desk repeats a fetch that an answer has overtaken, and the
    // repeat mustn't answer anybody.
    meanwhile = () => {
      meanwhile = () => {};
      return answer(shown().slice(0, count));
    };
    await load();
    // Of 17 shown, 10 answers leave 7, and the repeated fetch adds 10. After 17 answers nobody is
    // left, so it starts from 0 and brings 10.
    expect(shown()).toEqual(waiting.slice(0, left));
  }
  // The newest stands before all others, and moves them down.
  waiting.unshift('newest');
  while (hasNextPage(list.getState())) await load();
  // The page now begins with somebody already shown, who is filtered out. The newest lies before
  // the pages still to come, so it stays out.
  expect(shown()).toEqual(waiting.slice(1));
});
