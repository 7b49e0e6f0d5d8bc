import { JoinRequestStatus } from '../constants';
import { ZubiFamilyService } from '../service';

/**
 * Asks the owner of a family, and resolves once the request is with them. After an error it may be all
 * the same: the answer got lost, or the visitor has asked from another phone. So the family's record
 * has the last word, and until it was heard no second request goes out.
 */
export function createJoinRequest(familyId: string) {
  let mayHaveArrived = false;

  async function hasArrived() {
    const family = await ZubiFamilyService.fetchFamilyPage(familyId);
    mayHaveArrived = false;
    return family?.joinRequestMeta?.status === JoinRequestStatus.IN_REVIEW;
  }

  return async (removeFromOtherFamilies?: boolean) => {
    if (mayHaveArrived && (await hasArrived())) return;
    try {
      await ZubiFamilyService.sendJoinRequest(familyId, removeFromOtherFamilies);
    } catch (error) {
      mayHaveArrived = true;
      if (!(await hasArrived().catch(() => false))) throw error;
    }
  };
}
