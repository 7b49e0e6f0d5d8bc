import type { StoreApi } from 'zustand';
import type { ListStore, ListStorePage, ListStoreRequest } from '../../ui/lists/listStore';
import { listPage, offsetOf } from '../listPage';
import { type RequestActionType, ZubiFamilyService } from '../service';
import type { JoinRequest } from '../types';
import { answerRequest } from './answerRequest';

/**
 * Who asks to join one family, in the store of their list. The server counts only those who still
 * wait: each answer moves the others up. So the list's own offsets count the answered ones, too, and
 * hold until the next page is asked for.
 */
export function createRequestDesk(familyId: string, list: StoreApi<ListStore<JoinRequest>>) {
  let answered = 0;
  /** Ends with the last answer that is under way. */
  let answering: Promise<unknown> = Promise.resolve();

  async function fetchFamilyRequests(
    request: ListStoreRequest,
  ): Promise<ListStorePage<JoinRequest>> {
    const before = answering;
    await before;
    const shown = request.offset ? list.getState().data : [];
    const page = await ZubiFamilyService.fetchFamilyRequests({
      familyId,
      offset: shown.length && offsetOf(request.offset) - answered,
    });
    // Somebody may have moved up, out of this page.
    if (answering !== before) return fetchFamilyRequests(request);

    // Whoever has asked since the last page came moves the others down.
    const isNew = ({ requestId }: JoinRequest) => !shown.some((one) => one.requestId === requestId);
    const { data, offset } = listPage(page.userRequests?.filter(isNew), page.offset);
    return { data, offset: offset && offsetOf(offset) + answered };
  }

  async function settle(requestId: string, actionType: RequestActionType) {
    if (!(await answerRequest({ familyId, requestId, actionType }))) return;
    answered += 1;
    const { data, setData, fetchData } = list.getState();
    const others = data.filter((one) => one.requestId !== requestId);
    setData(others);
    // More may wait, also where no next page was announced.
    if (!others.length) fetchData({ service: fetchFamilyRequests });
  }

  return {
    fetchFamilyRequests,
    /** Accepts or declines. The request leaves the list, unless it still waits. */
    answer(requestId: string, actionType: RequestActionType): Promise<void> {
      const answer = settle(requestId, actionType);
      answering = Promise.all([answering, answer]);
      return answer;
    },
  };
}
