export enum FamilyUserRole {
  OWNER = 'OWNER',
  MEMBER = 'MEMBER',
  NON_MEMBER = 'NON_MEMBER',
}

export enum JoinRequestStatus {
  APPROVED = 'APPROVED',
  REJECTED = 'REJECTED',
  IN_REVIEW = 'IN_REVIEW',
  CANCELLED = 'CANCELLED',
  UN_INITIATED = 'UN_INITIATED',
}

/** What events call the steps that are taken here. */
export enum FamilyEventActions {
  OPEN_FAMILY_PAGE = 'Open Families Page',
  START_ONBOARDING = 'Start Onboarding',
  EXIT_ONBOARDING = 'Exit Onboarding',
  OPEN_FAMILY_SECTION = 'Open Family Section',
  OPEN_REQUEST_SECTION = 'Open Requests Section',
  ACCEPT_REQUEST = 'Accept Request',
  DECLINE_REQUEST = 'Decline Request',
  LEADERBOARD_TOGGLE = 'Leaderboard Toggle',
}

/** Of the picture with the family's name. What covers the page below it begins there. */
export const DESCRIPTION_HEIGHT = 263;
