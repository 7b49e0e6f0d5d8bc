import type {
  LeaderboardPage,
  LeaderboardSubCategory,
  LeaderboardTabConfig,
} from '../leaderboards/types';
import type { FaqEntry } from '../ui/faq/ChildFAQs';
import type { FamilyUserRole, JoinRequestStatus } from './constants';

// Any field may be missing.

export interface FamilyPageData {
  familyMeta?: FamilyMeta;
  /** The viewer's. */
  userRole?: `${FamilyUserRole}`;
  /** The sections of the page, in their order. */
  familyPageTabs?: { tabKey: string; tabName: string }[];
  familySection?: { members?: { membersSwitchTabs?: LeaderboardTabConfig[] } };
  /** The viewer's own request to join. */
  joinRequestMeta?: { status?: `${JoinRequestStatus}` };
  carouselMeta?: { imageUrl?: string; text?: string }[];
  onboardingMeta?: { pages?: { img: string; text: string }[] };
}

export interface Badge {
  /** The picture behind the name. */
  badgeUrl?: string;
  familyBadgeName?: string;
}

export interface FamilyMeta extends Badge {
  familyName?: string;
  familyBio?: string;
  familyBackgroundUrl?: string;
  profilePhotos?: MemberPhoto[];
  memberCount?: number;
  /** 0 without a place. */
  familyRank?: number;
  themeColors?: string[];
}

export interface MemberPhoto {
  frameUrl?: string;
  profileUrl?: string;
  /** How large the member stands there. */
  type?: 'SMALL' | 'MEDIUM' | 'LARGE';
}

/** Where the next page starts; none follows after 0, a negative one or nothing. */
interface Paged {
  offset?: number;
}

export type MemberBoardPage = Pick<LeaderboardPage, 'leaderboard_records'> & Paged;

export interface JoinRequest {
  requestId: string;
  profilePic?: string;
  fullName?: string;
  handleName?: string;
}

export interface JoinRequestPage extends Paged {
  userRequests?: JoinRequest[];
}

/** What the server knows before somebody asks to join. */
export interface MemberStatus {
  /** The user has to say yes first. */
  showConfirmation?: boolean;
  confirmationHeading?: string;
  confirmationText?: string;
  /** Sent back with the request. */
  alreadyPartOfAnotherFamily?: boolean;
}

export interface FamilyConfig {
  familyLeaderBoardConfig?: { categories?: FamilyCategory[]; backgroundImg?: string };
  faqConfig?: { faqs?: FaqEntry[] };
}

export interface FamilyCategory {
  key: string;
  title: string;
  subCategories?: LeaderboardSubCategory[];
}

export interface RankedFamily extends Badge {
  familyId: string;
  familyName?: string;
  profilePic?: string;
  memberCount?: number;
}

export interface FamilyBoardPage extends Paged {
  records?: RankedFamily[];
}

export interface FamilyMember {
  userId: string;
  userHandle?: string;
  profilePic?: string;
  isOwner?: boolean;
}

export interface MembersPage extends Paged {
  members?: FamilyMember[];
}
