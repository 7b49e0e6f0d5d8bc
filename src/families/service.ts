import { address } from '../app/api/address';
import { facade } from '../app/api/facade';
import type {
  FamilyBoardPage,
  FamilyConfig,
  FamilyPageData,
  JoinRequestPage,
  MemberBoardPage,
  MemberStatus,
  MembersPage,
} from './types';

const PUBLIC = '/livestream-vg-service/public/v1';

interface PageRequest {
  limit?: number;
  offset?: number;
}

interface FamilyPageRequest extends PageRequest {
  familyId: string;
}

interface RequestAction {
  familyId: string;
  requestId: string;
  actionType?: 'ACCEPT' | 'REJECT';
}

const paging = ({ limit = 10, offset = 0 }: PageRequest) => ({ params: { limit, offset } });

export const ZubiFamilyService = {
  fetchFamilyPage: (familyId: string) =>
    facade.get<FamilyPageData | null>(PUBLIC + address`/family/${familyId}/familyDetails`),

  fetchMemberListing: ({
    familyId,
    leaderboardId,
    ...page
  }: FamilyPageRequest & { leaderboardId: string }) =>
    facade.get<MemberBoardPage>(
      PUBLIC + address`/family/${familyId}/member-leaderboard/${leaderboardId}`,
      paging(page),
    ),

  fetchFamilyRequests: ({ familyId, ...page }: FamilyPageRequest) =>
    facade.get<JoinRequestPage>(PUBLIC + address`/family/${familyId}/requests`, paging(page)),

  performActionOnRequest: ({ familyId, requestId, actionType = 'ACCEPT' }: RequestAction) =>
    facade.put<{ message?: string } | null>(
      PUBLIC + address`/family/${familyId}/request/${requestId}`,
      { actionType },
    ),

  checkMemberStatus: () => facade.get<MemberStatus | null>(`${PUBLIC}/family/memberStatus`),

  sendJoinRequest: (familyId: string, removeFromOtherFamilies?: boolean) =>
    facade.post<unknown>(PUBLIC + address`/family/${familyId}/join`, { removeFromOtherFamilies }),

  fetchFamilyConfig: () => facade.get<FamilyConfig>(`${PUBLIC}/family-config`),

  fetchFamilyLeaderboard: ({ leaderboardId, ...page }: PageRequest & { leaderboardId: string }) =>
    facade.get<FamilyBoardPage>(
      PUBLIC + address`/family/leaderboard/${leaderboardId}`,
      paging(page),
    ),

  fetchFamilyMembers: ({ familyId, ...page }: FamilyPageRequest) =>
    facade.get<MembersPage>(PUBLIC + address`/family/${familyId}/members`, paging(page)),
};
