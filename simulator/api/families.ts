/*
 * Plays the server for families: their pages, rankings and members, and requests to join. The
 * family "lions" is special, as Ravi owns it and its waiting list can be answered; the others are
 * mostly names with a fixed size. `roleOf` decides both what a page shows and who may handle
 * requests. Asking to join goes into `asked`, which a later page reads to report a review, while
 * answers move through `requests` and change the member count. Lists go out through `pageFrom`, so
 * they share one way of paging.
 */
import type {
  FamilyConfig,
  FamilyPageData,
  JoinRequest,
  RankedFamily,
} from '../../src/families/types';
import type { LeaderboardRecord } from '../../src/leaderboards/types';
import { type UserName, users } from '../host/users';
import { type Endpoint, type EndpointRequest, refuse, serverState } from './endpoint';
import { follows } from './follows';
import { picture } from './gifts';
import { people } from './people';
import { senderOf, viewerOf } from './sender';

export const familyDesk = serverState(() => ({
  /** Whether somebody who asks to join is asked back first. */
  joining: 'asks' as 'asks' | 'at once',
  /** The page of the second family takes its time. */
  isSecondSlow: false,
  /** The server has nothing to tell of any family. */
  isEmpty: false,
  /** Of Asha, in Ravi's family. */
  role: 'NON_MEMBER' as 'NON_MEMBER' | 'MEMBER',
  isInReview: false,
}));

/**
 * The order of the keys is the ranking: a family's page shows its place here plus one, and the
 * board lists them in the same order.
 */
const names: Record<string, string> = {
  lions: 'The Lions of Pune',
  tigers: 'Night Tigers',
  peacocks: 'Peacocks',
};
// Adds "family-4" to "family-25" behind the three named ones, so that the number in each id equals
// its rank, and there are 25 rows to page through.
for (const index of Array.from({ length: 22 }).keys())
  names[`family-${index + 4}`] = `Family ${index + 4}`;

/** Who asks to join Ravi's family, oldest first. */
const requests = serverState(() => ({
  waiting: people.slice(12, 35).map(
    ({ userId, handle, portrait }): JoinRequest => ({
      requestId: `request-of-${userId}`,
      profilePic: portrait,
      fullName: handle.replaceAll(/[._]/g, ' '),
      handleName: handle,
    }),
  ),
  accepted: [] as string[],
}));

/** The families that somebody has asked to join. */
const asked = serverState<Record<UserName, string[]>>(() => ({ asha: [], ravi: [] }));

const badge = { badgeUrl: picture('family-badge'), familyBadgeName: 'Gold III' };

/**
 * Ravi's role is fixed, and Asha's comes from `familyDesk`, in both cases for "lions" only.
 * Everybody else, and a request without a known viewer, is a "NON_MEMBER".
 */
const roleOf = (familyId: string, viewer?: UserName) => {
  if (familyId === 'lions' && viewer === 'ravi') return 'OWNER';
  return familyId === 'lions' && viewer === 'asha' ? familyDesk.role : 'NON_MEMBER';
};

/**
 * The app sends a `leaderboardId` from here back in the path of the member board, where its length
 * sets the scores.
 */
const boards = [
  {
    faqKey: 'gifters',
    leaderboardLabel: 'Gifters',
    icon: picture('coin'),
    metricType: 'number',
    subCategories: [
      { leaderboardId: 'gifters-week', title: 'This week' },
      { leaderboardId: 'gifters-month', title: 'This month' },
    ],
  },
  {
    faqKey: 'hosts',
    leaderboardLabel: 'Hosts',
    icon: picture('zoda'),
    metricType: 'number',
    subCategories: [{ leaderboardId: 'hosts-week', title: 'This week' }],
  },
];

/**
 * Each accepted request adds one to the lions: 1499 at first, 1500 after the first "ACCEPT". A
 * rejected one changes nothing.
 */
const memberCount = (familyId: string) =>
  familyId === 'lions' ? 1499 + requests.accepted.length : 320;

async function page(request: EndpointRequest): Promise<FamilyPageData | null> {
  const { familyId = '' } = request.params;
  const familyName = names[familyId];
  // This comes before the other switches, so an unknown family gets a 404 even while `isEmpty` is
  // set.
  if (!familyName) refuse(404, { message: 'There is no such family' });
  // Holds back each family but the lions for three seconds, so a page asked for later can arrive
  // earlier.
  if (familyDesk.isSecondSlow && familyId !== 'lions') {
    await new Promise((resolve) => setTimeout(resolve, 3000));
  }
  // A null body still goes out with status 200, unlike the refusal above.
  if (familyDesk.isEmpty) return null;
  const viewer = viewerOf(request)?.handle;
  const userRole = roleOf(familyId, viewer);
  // Without a viewer nothing was asked, and only `isInReview` can then turn the status to
  // "IN_REVIEW".
  const hasAsked = viewer && asked[viewer].includes(familyId);
  return {
    familyMeta: {
      familyName,
      familyBio: familyId === 'lions' ? 'We sing, we dance, we win. Join us every Friday!' : '',
      familyBackgroundUrl: picture(`family-${familyId}-bg`),
      profilePhotos: [
        { profileUrl: picture('avatar-meera'), frameUrl: picture('silver-frame'), type: 'SMALL' },
        { profileUrl: picture('avatar-kabir'), frameUrl: picture('gold-frame'), type: 'MEDIUM' },
        { profileUrl: picture('man'), frameUrl: picture('gold-frame'), type: 'LARGE' },
        { profileUrl: picture('avatar-zoya'), frameUrl: picture('gold-frame'), type: 'MEDIUM' },
        { profileUrl: picture('avatar-tara'), frameUrl: picture('silver-frame'), type: 'SMALL' },
      ],
      memberCount: memberCount(familyId),
      familyRank: Object.keys(names).indexOf(familyId) + 1,
      ...badge,
      themeColors: ['#FF8700', '#FF0F46'],
    },
    userRole,
    familyPageTabs: [
      { tabKey: 'familySection', tabName: 'Family' },
      ...(userRole === 'OWNER' ? [{ tabKey: 'requestsSection', tabName: 'Requests' }] : []),
    ],
    familySection: { members: { membersSwitchTabs: boards } },
    joinRequestMeta: { status: hasAsked || familyDesk.isInReview ? 'IN_REVIEW' : 'UN_INITIATED' },
    carouselMeta: [
      { imageUrl: picture('family-night-banner'), text: 'Family night, this Friday' },
      { imageUrl: picture('family-gifts-banner') },
    ],
    onboardingMeta: {
      pages: [
        { img: picture('family'), text: 'Families play, gift and win together' },
        { img: picture('trophy'), text: 'The best families share a prize each week' },
        { img: picture('waving-hand'), text: 'Ask to join one, and the owner will answer' },
      ],
    },
  };
}

/**
 * Cuts one page out of a list and tells where the next begins, or -1 when there is none. Of 25
 * rows with a limit of 10, offset 0 gives ten rows and 10 as the next offset; offset 20 gives five
 * rows and -1. A page that ends exactly with the list gives -1 too. Without a limit the end is
 * NaN, so no rows go out and the offset is -1.
 */
function pageFrom<Row>(rows: Row[], { query }: EndpointRequest) {
  const start = Number(query.offset);
  const end = start + Number(query.limit);
  return { rows: rows.slice(start, end), offset: end < rows.length ? end : -1 };
}

function memberBoard(request: EndpointRequest) {
  const viewer = viewerOf(request)?.handle;
  const { leaderboardId = '' } = request.params;
  // The length of the id makes the boards differ: "gifters-week" has 12 letters and signs, so its
  // first score is 108000 and its second 54000, while "hosts-week" with 10 begins at 90000.
  const step = leaderboardId.length;
  const ranked = people.map(
    ({ userId, handle, portrait, followers, gamification }, index): LeaderboardRecord => ({
      user_id: userId,
      user_handle: handle,
      full_name: handle,
      profile_pic: portrait,
      rank: index + 1,
      score: Math.round((step * 9000) / (index + 1)),
      is_followed: (viewer && follows[viewer][userId]) ?? false,
      follower_counts: followers,
      gamification,
    }),
  );
  const { rows, offset } = pageFrom(ranked, request);
  return { leaderboard_records: rows, offset };
}

/**
 * Either gives true or throws a 403, so callers need not look at the result, but must call it
 * before they read or change anything. It asks for headers and params only, because a request with
 * a typed body doesn't fit the plain `EndpointRequest`, whose body is `never`.
 */
const isOwner = (request: Pick<EndpointRequest, 'headers' | 'params'>) =>
  roleOf(request.params.familyId ?? '', senderOf(request).handle) === 'OWNER' ||
  refuse(403, { message: 'Only the owner may do that' });

function requestPage(request: EndpointRequest) {
  isOwner(request);
  const { rows, offset } = pageFrom(requests.waiting, request);
  return { userRequests: rows, offset };
}

function handleRequest(request: EndpointRequest<{ actionType: 'ACCEPT' | 'REJECT' }>) {
  isOwner(request);
  const { requestId = '' } = request.params;
  const place = requests.waiting.findIndex((one) => one.requestId === requestId);
  // An answered request has left the list, so a second answer to it ends here with 409, as does an
  // unknown id.
  if (place < 0) refuse(409, { message: 'This request was answered already' });
  // Both answers take the request out of the list; only "ACCEPT" also records its id, which
  // `memberCount` counts.
  const [answered] = requests.waiting.splice(place, 1);
  const isAccepted = request.body.actionType === 'ACCEPT';
  if (isAccepted) requests.accepted.push(requestId);
  return { message: isAccepted ? `${answered?.fullName} is now one of you` : undefined };
}

/**
 * Remembers the wish for the sender alone. From then on, that user's page of this family says
 * "IN_REVIEW", and asking again is refused with 409 until the servers are reset.
 */
function join(request: EndpointRequest<{ removeFromOtherFamilies?: boolean }>) {
  const mine = asked[senderOf(request).handle];
  const { familyId = '' } = request.params;
  if (mine.includes(familyId)) refuse(409, { message: 'You have asked already' });
  mine.push(familyId);
  return {};
}

const config: FamilyConfig = {
  familyLeaderBoardConfig: {
    categories: [
      {
        key: 'TOP_GIFTERS',
        title: 'Gifters',
        subCategories: [
          { leaderboardId: 'families-day', title: 'Today' },
          { leaderboardId: 'families-week', title: 'This week' },
        ],
      },
      {
        key: 'TOP_HOSTS',
        title: 'Hosts',
        subCategories: [{ leaderboardId: 'no-families', title: 'Today' }],
      },
    ],
  },
  faqConfig: {
    faqs: [
      {
        questionId: 'what',
        question: 'What is a family?',
        answer: 'People who like the same live streams, and win together.',
      },
      {
        questionId: 'two',
        question: 'Can I be in two families?',
        answer: 'No. When the second one takes you in, you leave the first.',
      },
    ],
  },
};

function board(request: EndpointRequest) {
  const isEmpty = request.params.leaderboardId === 'no-families';
  // "no-families" stands for an empty board, and gives no rows and the offset -1. On the others,
  // the first three families have pictures of their own, and the rest share one.
  const ranked = Object.entries(isEmpty ? {} : names).map(
    ([familyId, familyName], index): RankedFamily => ({
      familyId,
      familyName,
      profilePic: picture(['lion', 'tiger', 'peacock'][index] ?? 'family'),
      memberCount: memberCount(familyId),
      ...badge,
    }),
  );
  const { rows, offset } = pageFrom(ranked, request);
  return { records: rows, offset };
}

function members(request: EndpointRequest) {
  // Ravi and perhaps Asha are put in before the paging, so they count towards limit and offset.
  // With Asha as a member, a first page of 10 holds these two and eight others.
  const everybody = [
    { userId: users.ravi.userId, userHandle: 'ravi', profilePic: picture('man'), isOwner: true },
    ...(familyDesk.role === 'MEMBER'
      ? [{ userId: users.asha.userId, userHandle: 'asha', profilePic: picture('woman') }]
      : []),
    ...people.map(({ userId, handle, portrait }) => ({
      userId,
      userHandle: handle,
      profilePic: portrait,
    })),
  ];
  const { rows, offset } = pageFrom(everybody, request);
  return { members: rows, offset };
}

/**
 * Depends on the switch `joining` only, not on who asks or for which family.
 */
const memberStatus = () =>
  familyDesk.joining === 'asks'
    ? {
        showConfirmation: true,
        confirmationHeading: 'Leave your family?',
        confirmationText: 'You are with the Peacocks. When this owner says yes, you leave them.',
        alreadyPartOfAnotherFamily: true,
      }
    : { showConfirmation: false };

const PUBLIC = '/livestream-vg-service/public/v1';
const FAMILY = `${PUBLIC}/family/:familyId`;

export const families: Endpoint[] = [
  ['GET', `${PUBLIC}/family-config`, () => config],
  ['GET', `${PUBLIC}/family/memberStatus`, (request) => senderOf(request) && memberStatus()],
  ['GET', `${PUBLIC}/family/leaderboard/:leaderboardId`, board],
  ['GET', `${FAMILY}/familyDetails`, page],
  ['GET', `${FAMILY}/member-leaderboard/:leaderboardId`, memberBoard],
  ['GET', `${FAMILY}/requests`, requestPage],
  ['PUT', `${FAMILY}/request/:requestId`, handleRequest],
  ['POST', `${FAMILY}/join`, join],
  ['GET', `${FAMILY}/members`, members],
];
