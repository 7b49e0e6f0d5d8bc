/*
 * Answers the league's requests: a page to explore, the details of one tournament and the
 * questions with their answers. Tournaments are built anew for each request, with dates counted
 * from the present moment, so a running one never ends and an upcoming one never begins. The
 * explore page and the details draw on the same lists, running and upcoming, so what is listed can
 * also be opened. Rankings come from the shared list of people, with the viewer put in at the
 * place that leagueDesk names.
 */
import type { LeaderboardRecord } from '../../src/leaderboards/types';
import type {
  LeagueBoard,
  LeagueConfig,
  LeagueExplorePage,
  LeagueFaqs,
  LeagueProgressEntry,
  LeagueTournament,
  TournamentDetails,
} from '../../src/league/types';
import { type Endpoint, type EndpointRequest, refuse, serverState } from './endpoint';
import { follows } from './follows';
import { picture } from './gifts';
import { people } from './people';
import { viewerOf } from './sender';

const DAY = 86_400_000;

export const leagueDesk = serverState(() => ({
  hasTournaments: true,
  hasBanners: true,
  /** How often the onboarding may be closed; 0: there is none. */
  onboarding: 0,
  /** What the slow tournament keeps people waiting, in milliseconds. */
  slowBy: 4000,
  /** The viewer's place in each tournament; 0: none. */
  viewerPlace: 7,
}));

type Tournament = LeagueTournament & Pick<TournamentDetails, 'prizePool'>;

/**
 * Both in days, and a negative first one lies in the past: from(-3, 9) began three days ago and
 * ends in six.
 */
const from = (days: number, length: number) => ({
  startDate: Date.now() + days * DAY,
  endDate: Date.now() + (days + length) * DAY,
});

/**
 * The first three of a race. race(82_400, 1) gives 82,400, 51,088 and 24,720, with the portraits
 * of people 1, 5 and 9; the turn keeps the faces of hosts and gifters apart.
 */
const race = (best: number, turn: number): LeagueProgressEntry[] =>
  [1, 0.62, 0.3].map((part, index) => ({
    rank: index + 1,
    score: Math.round(best * part),
    img: people[index * 4 + turn]?.portrait,
  }));

/**
 * `more` comes last, so it can also take a default away: `viewers-only` passes undefined for
 * totalCashback and progressBar and has neither.
 */
const tournament = (id: string, name: string, more: Partial<Tournament>): Tournament => ({
  id,
  name,
  tier: 'bottom',
  participants: 1240,
  poolPrize: 50_000,
  isFree: true,
  creatorAccess: true,
  totalCashback: { hosts: 5000, gifters: 1200 },
  progressBar: { hosts: race(82_400, 1), gifters: race(31_500, 2) },
  ...more,
});

/**
 * A function, as a list built once would keep the dates of its first moment. details also calls it
 * to tell whether a tournament is live, so moving an entry to upcoming changes that answer as
 * well.
 */
const running = () => [
  tournament('city-cup', 'City Cup', from(-3, 9)),
  tournament('stars-of-the-night', 'Stars of the Night', {
    ...from(-1, 12),
    tier: 'top',
    participants: 18_304,
    poolPrize: 1_500_000,
    totalCashback: { hosts: 125_000, gifters: 40_000 },
  }),
  // Its page takes its time.
  tournament('slow-cup', 'Marathon of Patience', { ...from(-5, 20), tier: 'mid' }),
  tournament('viewers-only', 'Viewers’ Derby', {
    ...from(-2, 6),
    tier: 'mid',
    creatorAccess: false,
    isFree: false,
    cheersRequired: 200,
    totalCashback: undefined,
    rewards: 900,
    progressBar: undefined,
  }),
];

const upcoming = () => [
  tournament('new-year-sprint', 'New Year Sprint', {
    ...from(8, 7),
    tier: 'top',
    participants: 42,
  }),
  tournament('rookies', 'Rookies’ Round', { ...from(12, 5), participants: 7 }),
  tournament('duets', 'Duets', { ...from(20, 10), tier: 'mid', participants: 0 }),
];

/**
 * Holds at most as many rows as there are people. The scores fall as 1 / (0.7 * rank + 0.3):
 * 90,000 for the first, then 52,941 and 37,500.
 */
function board(length: number, best: number, request: EndpointRequest): LeagueBoard {
  const viewer = viewerOf(request);
  const users = people.slice(0, length).map((person, index): LeaderboardRecord => {
    const rank = index + 1;
    const score = Math.round(best / (rank * 0.7 + 0.3));
    // The viewer replaces the person at that rank. With the default place 7 they appear among the
    // ten of a tournament's page, with 15,846 of 82,400, but not among the three of the explore
    // page.
    if (viewer && rank === leagueDesk.viewerPlace) {
      const { userId, handle, profilePic } = viewer;
      return { user_id: userId, user_handle: handle, profile_pic: profilePic, rank, score };
    }
    return {
      user_id: person.userId,
      user_handle: person.handle,
      profile_pic: person.portrait,
      rank,
      score,
      is_followed: viewer ? follows[viewer.handle][person.userId] : false,
      follower_counts: person.followers,
      gamification: person.gamification,
    };
  });
  const ringIcon = ['gold', 'silver', 'bronze'].map((metal) => picture(`${metal}-frame`));
  return { users, ringIcon, metricType: 'number' };
}

const hosts = (length: number, best: number, request: EndpointRequest): LeagueBoard => ({
  ...board(length, best, request),
  icon: picture('zoda'),
});
/**
 * Takes a third of `best`, so a caller passes three times what the first gifter shall have: 94,500
 * gives 31,500.
 */
const gifters = (length: number, best: number, request: EndpointRequest): LeagueBoard => ({
  ...board(length, best / 3, request),
  icon: picture('cheers'),
});

const slide = (title: string, text: string, drawing: string) => ({
  title,
  text,
  url: picture(drawing),
});

/**
 * An empty object leaves onboardingConfig out of the answer altogether. Both endpoints that send a
 * config call this, so the switch works on both pages.
 */
function configuration(): Partial<LeagueConfig> {
  if (!leagueDesk.onboarding) return {};
  const first = slide(
    'Welcome to the league',
    'Tournaments run every week, for those who go live and for those who cheer.',
    'trophy',
  );
  return {
    onboardingConfig: {
      showTimes: leagueDesk.onboarding,
      hosts: [first, slide('Go live', 'Every gift that you receive takes you further.', 'video')],
      gifters: [
        first,
        slide('Send gifts', 'Every gift that you send counts for you, too.', 'gift'),
        slide('Win', 'The first three take the biggest rewards home.', 'medal'),
      ],
    },
  };
}

function explorePage(request: EndpointRequest): LeagueExplorePage {
  // These ids must also be in the list that details searches, or opening a past cup would end in a
  // 404.
  const past = { id: 'harvest-cup', leagueName: 'Harvest Cup', badge: picture('trophy') };
  const before = { id: 'monsoon-cup', leagueName: 'Monsoon Cup', badge: picture('medal') };
  return {
    currTournaments: leagueDesk.hasTournaments ? running().map(asListed) : [],
    upcomingTournaments: leagueDesk.hasTournaments ? upcoming().map(asListed) : [],
    banners: leagueDesk.hasBanners
      ? [
          {
            url: picture('campaign-banner'),
            deepLinkInfo: { type: 'RN', url: '/live-league/stars-of-the-night' },
          },
          { url: picture('trophy-banner') },
        ]
      : [],
    leaderboard: {
      hosts: [
        { ...past, ...hosts(3, 90_000, request) },
        { ...before, ...hosts(3, 64_000, request) },
      ],
      gifters: [{ ...past, ...gifters(3, 90_000, request) }],
    },
  };
}

/**
 * Takes prizePool off, which belongs to the details; the list carries poolPrize instead.
 * explorePage may use this constant above its declaration because it runs only on a request, when
 * the module has loaded.
 */
const asListed = ({ prizePool, ...listed }: Tournament) => listed;

/**
 * Divides by 1, 3, 5, 7 and 9: a best of 50,000 gives 50,000, 16,667, 10,000, 7,143 and 5,556.
 * en-IN groups digits the Indian way, so 100000 would read 1,00,000.
 */
const tiers = (currency: string, best: number) =>
  ['1st', '2nd', '3rd', '4th to 10th', '11th to 100th'].map((place, index) => ({
    title: `${Math.round(best / (index * 2 + 1)).toLocaleString('en-IN')} ${currency}`,
    desc: `${place} place`,
  }));

const rule = (title: string, desc: string, drawing: string) => ({
  title,
  desc,
  img: picture(drawing),
});

async function details(request: EndpointRequest): Promise<TournamentDetails> {
  const { id = '' } = request.params;
  // The two past cups are in neither running nor upcoming. They ended 21 and 41 days ago, so they
  // open with isTournamentLive false.
  const all = [
    ...running(),
    ...upcoming(),
    tournament('harvest-cup', 'Harvest Cup', from(-30, 9)),
    tournament('monsoon-cup', 'Monsoon Cup', from(-50, 9)),
  ];
  const found = all.find((one) => one.id === id) ?? refuse(404, { message: 'No such tournament' });
  // Waits only after the id was found, so an unknown tournament is refused at once. slowBy is read
  // on each request, so a change counts from the next one.
  if (id === 'slow-cup') await new Promise((resolve) => setTimeout(resolve, leagueDesk.slowBy));
  // poolPrize goes out under the name prizePool, and cardColors is left out; the rest passes
  // unchanged.
  const { poolPrize, cardColors, ...shared } = found;
  return {
    ...shared,
    prizePool: poolPrize,
    isTournamentLive: running().some((one) => one.id === id),
    banner: picture('campaign-banner'),
    messageStrip: {
      hosts: { icon: picture('clock'), desc: 'Two hours on air each day double your points' },
      gifters: { icon: picture('gift'), desc: 'Gifts after 8 PM count twice' },
    },
    rewardsDetail: { hosts: tiers('Diviv', 50_000), gifters: tiers('Ririro', 12_000) },
    leaderboard: { hosts: hosts(10, 82_400, request), gifters: gifters(10, 94_500, request) },
    rules: [
      rule('Go live', 'Every gift that you receive during the tournament counts.', 'video'),
      rule('Send gifts', 'Every gift that you send during the tournament counts.', 'gift'),
      rule('Stay fair', 'Gifts between accounts of one person are taken off.', 'medal'),
    ],
    tnc: [
      'Rewards reach the winners’ wallets within seven days after the end.',
      'Who breaks the community rules takes no part in the rewards.',
    ],
  };
}

const faqs: LeagueFaqs = {
  hosts: [
    { heading: 'How do I take part?', description: 'Go live while a tournament runs.' },
    {
      heading: 'What counts?',
      list: ['Gifts that you receive on air', 'From the first to the last day, until midnight'],
    },
  ],
  gifters: [
    { heading: 'How do I take part?', description: 'Send a gift in any live stream.' },
    {
      heading: 'What do I win?',
      description: 'Ririro, for the first hundred.',
      list: ['The first three also win a frame', 'It stays for a week'],
    },
  ],
};

const TOURNAMENTS = '/livestream-vg-service/public/v1/tournaments';

/**
 * `explore` and `faq` also fit the pattern with :id, so they stand before it. details is awaited
 * before it is spread, as spreading a promise would add none of its fields.
 */
export const league: Endpoint[] = [
  [
    'GET',
    `${TOURNAMENTS}/explore`,
    (request) => ({ ...explorePage(request), config: configuration(), isTournamentLive: false }),
  ],
  ['GET', `${TOURNAMENTS}/faq`, () => faqs],
  [
    'GET',
    `${TOURNAMENTS}/:id`,
    async (request) => ({ ...(await details(request)), config: configuration() }),
  ],
];
