/*
 * Turns calls about families into requests through the facade, all of them below one public path.
 * Reads are gets, the answer to a join request is a put, and asking to join is a post. Ids go into
 * the path by way of the address tag, while limit and offset pass through paging and end up as
 * query params.
 */
import { address } from '../app/api/address';
import { facade, type RequestExtras } from '../app/api/facade';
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

export type RequestActionType = 'ACCEPT' | 'REJECT';

interface RequestAction {
  familyId: string;
  requestId: string;
  /**
   * Left out, the request is accepted, so a refusal has to say REJECT.
   */
  actionType?: RequestActionType;
}

/**
 * Defaults stand in for undefined alone: an offset of 20 without a limit asks for 10 from 20, and
 * a limit of 0 stays 0.
 */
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

  // The paging comes last, so its params replace as a whole whatever params the extras may bring.
  fetchFamilyRequests: ({ familyId, ...page }: FamilyPageRequest, extras?: RequestExtras) =>
    facade.get<JoinRequestPage>(PUBLIC + address`/family/${familyId}/requests`, {
      ...extras,
      ...paging(page),
    }),

  /** Quiet: without an answer it may have arrived all the same. */
  performActionOnRequest: ({ familyId, requestId, actionType = 'ACCEPT' }: RequestAction) =>
    facade.put<{ message?: string } | null>(
      PUBLIC + address`/family/${familyId}/request/${requestId}`,
      { actionType },
      { isQuiet: true },
    ),

  checkMemberStatus: () => facade.get<MemberStatus | null>(`${PUBLIC}/family/memberStatus`),

  /** Quiet: without an answer it may have arrived all the same. */
  sendJoinRequest: (familyId: string, removeFromOtherFamilies?: boolean) =>
    facade.post<unknown>(
      PUBLIC + address`/family/${familyId}/join`,
      { removeFromOtherFamilies },
      { isQuiet: true },
    ),

  fetchFamilyConfig: () => facade.get<FamilyConfig>(`${PUBLIC}/family-config`),

  fetchFamilyLeaderboard: ({ leaderboardId, ...page }: PageRequest & { leaderboardId: string }) =>
    facade.get<FamilyBoardPage>(
      PUBLIC + address`/family/leaderboard/${leaderboardId}`,
      paging(page),
    ),

  fetchFamilyMembers: ({ familyId, ...page }: FamilyPageRequest) =>
    facade.get<MembersPage>(PUBLIC + address`/family/${familyId}/members`, paging(page)),
};
