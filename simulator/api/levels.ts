/*
 * Answers requests about viewer and creator levels, their rewards, top supporters and challenges
 * with made-up data. The table at the end ties each path to a handler, which builds its answer
 * afresh from small helpers: points and rewards are computed from a level number, so the landing
 * pages and the previews agree on them. The switches in `levelDesk` are read while a request is
 * answered, so a change shows in the next answer. Only the viewer's new rewards come from the
 * items of the user who asks; the creator's page and the supporters are the same whichever host
 * the path names.
 */
import settings from '../../settings.json';
import type { ChallengesAnswer } from '../../src/levels/challenges/types';
import type {
  CurrentReward,
  LevelPreview,
  LevelsLandingData,
  LevelTask,
  TaskBarGradient,
} from '../../src/levels/types';
import { type Endpoint, type EndpointRequest, serverState } from './endpoint';
import { picture } from './gifts';
import { ownedItems } from './items';
import { people } from './people';
import { senderOf } from './sender';

/**
 * In milliseconds, like the clock that the deadlines are reckoned from.
 */
const HOUR = 3_600_000;
const DAY = 24 * HOUR;
/**
 * The viewer's landing page stops offering a next level here, and previews are cut off here.
 */
const HIGHEST = 30;

/**
 * Shared by the handlers below, which only read it. `level` and `creatorLevel` are independent,
 * while `popup` governs both landing pages.
 */
export const levelDesk = serverState(() => ({
  /** Of every viewer. */
  level: 7,
  creatorLevel: 3,
  /** So many openings on a phone begin with the onboarding. */
  onboardings: 0,
  /** How a new level is greeted. */
  popup: 'none' as 'none' | 'plain' | 'collect',
  /** How many of the user's new items it has brought. */
  newRewards: 3,
  hasPass: false,
  /** Of the next season. */
  hasVideo: false,
  hasChallenges: true,
}));

/**
 * Each word serves twice: as the name of a picture and, capitalised, as the first half of a
 * reward's name.
 */
const TREASURES = ['crown', 'rocket', 'star', 'balloon', 'guitar', 'rose', 'medal', 'heart'];
const NAMES = ['frame', 'booster', 'bubble', 'entrance'];

/** With so many points a level begins. */
const pointsAt = (level: number) => 500 * level * (level - 1);

/** A reward may come in days. */
function rewardOf(level: number, place: number) {
  // Neighbouring levels start three treasures apart, and the remainder keeps the index inside the
  // list. Level 8, place 0 gives 24 % 8 = 0, a "Crown frame"; place 1 gives a "Rocket booster".
  // The same level and place give the same reward each time, so a preview matches the landing
  // page. The expiry is a length of time, not a date: 7 days for place 0, 14 for place 1, none for
  // place 2, 28 for place 3.
  const thing = TREASURES[(level * 3 + place) % TREASURES.length] as string;
  const name = NAMES[place % NAMES.length];
  return {
    rewardId: `level-${level}-${place}`,
    rewardName: `${thing[0]?.toUpperCase()}${thing.slice(1)} ${name}`,
    rewardDescription: `Shows everybody that you have reached level ${level}`,
    itemMeta: { iconUrl: picture(thing) },
    rewardMeta: place ? undefined : { text: 'New' },
    expiry: place % 3 === 2 ? undefined : (place + 1) * 7 * DAY,
  };
}

/**
 * The bare level, without rewards: enough for a profile, and the base that `previewOf` extends.
 */
function levelOf(levelId: number): LevelPreview {
  return {
    levelId,
    name: `Lv ${levelId}`,
    minPoints: pointsAt(levelId),
    iconUrl: picture(`level-${levelId}-emblem`),
  };
}

/**
 * The number of rewards follows from the level, so that previews differ: level 9 has four, level
 * 10 has none.
 */
const previewOf = (levelId: number): LevelPreview => ({
  ...levelOf(levelId),
  rewards: Array.from({ length: levelId % 5 }, (_, place) => rewardOf(levelId, place)),
  landingPageConfigs: { theme: { background: { imageUrl: picture(`level-${levelId}-sky`) } } },
});

/**
 * Both landing pages use the same bar; one colour runs from faint to opaque.
 */
const taskBar: TaskBarGradient = {
  startColor: { code: '#37E6FF', alpha: 0.2 },
  endColor: { code: '#37E6FF', alpha: 1 },
};

/**
 * Joined without a slash between, so the setting has to end with one.
 */
const LIVE = `${settings.websiteUrl}live`;

/**
 * Each task shows another state: begun, to be acted on, leading to a web page, and complete with 3
 * of 3. The order matters, because `challenge` takes the first three.
 */
const viewerTasks: LevelTask[] = [
  {
    taskId: 'send-gifts',
    name: 'Send 10 gifts in live rooms',
    description: 'Ten gifts of any kind, to whomever you like',
    iconUrl: picture('gift'),
    curCount: 4,
    targetCount: 10,
    pointsToCredit: 500,
  },
  {
    taskId: 'join-battle',
    name: 'Cheer in a battle of creators until it is decided',
    description: 'We take you to one that has just begun',
    iconUrl: picture('trophy'),
    curCount: 0,
    targetCount: 1,
    pointsToCredit: 12_345,
    actionRequired: true,
    actionMeta: { actionType: 'LIVESTREAM_RN_LINK' },
  },
  {
    taskId: 'read-rules',
    name: 'Read how levels work',
    description: 'It takes a minute',
    iconUrl: picture('books'),
    curCount: 0,
    targetCount: 1,
    pointsToCredit: 50,
    actionMeta: { actionType: 'WEB_LINK' },
    redirection: 'https://zubi.example/levels',
  },
  {
    taskId: 'watch-lives',
    name: 'Watch 3 live streams',
    description: 'Five minutes each',
    iconUrl: picture('television'),
    curCount: 3,
    targetCount: 3,
    pointsToCredit: 100,
  },
];

/**
 * The first counts in minutes, 45 of the 120 that make two hours. The second is complete and
 * credits no points, so a task without `pointsToCredit` occurs too.
 */
const creatorTasks: LevelTask[] = [
  {
    taskId: 'go-live',
    name: 'Go live for 2 hours',
    description: 'In one go or in pieces, before Sunday',
    iconUrl: picture('stopwatch'),
    curCount: 45,
    targetCount: 120,
    pointsToCredit: 2000,
  },
  {
    taskId: 'earn-mints',
    name: 'Receive gifts from 20 viewers',
    description: 'Greet them by name: that helps',
    iconUrl: picture('gift'),
    curCount: 20,
    targetCount: 20,
  },
];

/** What a new level has brought waits among the user's items. */
function newRewards(request: EndpointRequest): CurrentReward[] {
  // The limit applies after the filter: with five new items and `newRewards` at 3, the first three
  // are shown. A user with fewer gets just those, and possibly an empty list. The item's
  // `trackingId` doubles as the reward's id.
  return ownedItems[senderOf(request).handle]
    .filter(({ isNew }) => isNew)
    .slice(0, levelDesk.newRewards)
    .map(({ trackingId, itemMeta, ownershipExpiresAt }) => ({
      rewardId: trackingId,
      trackingId,
      rewardName: itemMeta?.itemName,
      itemMeta,
      expiry: ownershipExpiresAt,
    }));
}

/**
 * A fixed offer from level 7 to 12. Its pictures don't follow `levelDesk.level`, so change them
 * together with that starting value.
 */
const expressPass = {
  maxLevelId: 12,
  title: 'Jump to level 12',
  subTitle: 'With all that the levels between bring',
  ctaText: 'Get it',
  background: {
    color: '#2B0F54',
    previewGradient: { bgColor: ['#5E1DB5', '#1B0736'], opacity: [1, 1] },
  },
  levelPreviewImages: {
    startImage: picture('level-7-emblem'),
    midImages: [8, 9, 10].map((level) => picture(`level-${level}-emblem`)),
    endImage: picture('level-12-emblem'),
  },
  price: {
    button: {
      backgroundColor: '#FFCD0A',
      textColor: '#131319',
      meta: { storeItemId: 'express-pass' },
    },
  },
};

/**
 * The viewer's own page. `popup` decides three things together: whether there are current rewards,
 * whether the animation is shown and, for 'collect', whether they can be claimed.
 */
function viewerLanding(request: EndpointRequest): { data: LevelsLandingData } {
  const { level, onboardings, popup, hasPass, hasVideo } = levelDesk;
  // At the highest level, or beyond it, the answer has no next level and no upcoming rewards.
  const isHighest = level >= HIGHEST;
  // Progress is set 35 % of the way into the level. Level 7 begins at 21,000 points and level 8 at
  // 28,000, so the user has 23,450.
  const begins = pointsAt(level);
  // The user's items are looked up only when there is a greeting to fill.
  const current = popup === 'none' ? [] : newRewards(request);
  return {
    data: {
      profile: {
        curPoints: Math.round(begins + (pointsAt(level + 1) - begins) * 0.35),
        curLevel: levelOf(level),
        nextLevel: isHighest ? undefined : levelOf(level + 1),
        maxLevel: HIGHEST,
        isCurrentLevelHighest: isHighest,
      },
      landingPageConfigs: {
        theme: {
          background: { imageUrl: picture('mission-sky') },
          progressBar: {
            background: { imageUrl: picture('progress-frame') },
            progressColor: '#FFCD0A',
          },
          color: '#5E1DB5',
        },
        taskBar,
        levelUpAnimation: {
          showAnimation: popup !== 'none',
          claimRewardEnabled: popup === 'collect',
        },
        nextSeasonAssets: hasVideo
          ? { previewVideoUrl: `${settings.images.cdnUrl}season.mp4` }
          : undefined,
      },
      rewards: {
        upcomingRewards: isHighest ? [] : [0, 1, 2, 3].map((place) => rewardOf(level + 1, place)),
        currentRewards: current,
      },
      tasks: { activeTasks: viewerTasks },
      unclaimedRewardsConfig: {
        title: `Welcome to level ${level}`,
        subTitle: 'This is yours. Collect it before it expires.',
      },
      expressPassConfig: hasPass ? expressPass : undefined,
      levelsAndBadgesOnboarding: {
        maxCount: onboardings,
        carousel: ['trophy', 'gift', 'crown', 'rocket'].map((thing, place) => ({
          itemUrl: picture(`poster-${thing}`),
          scrollTime: place ? undefined : 3000,
        })),
        footer: {
          heading: 'Rise with every gift',
          description: 'Each coin that you give is worth ten points',
        },
      },
    },
  };
}

const levelPreviews = ({ query }: EndpointRequest) => {
  // Levels begin at 1, so a lower bound is raised. A missing or unreadable bound becomes NaN,
  // passes through `Math.max` and `Math.min` unchanged, and ends as an empty list.
  const first = Math.max(Number(query.minLevel), 1);
  const last = Math.min(Number(query.maxLevel), HIGHEST);
  // Both ends count, hence the + 1: asking for 28 to 40 gives 28, 29 and 30. Bounds in the wrong
  // order would make the length negative, so it is held at 0.
  const levels = Array.from({ length: Math.max(last - first + 1, 0) }, (_, place) =>
    previewOf(first + place),
  );
  return { data: { levels } };
};

/**
 * The creator's page, which also reports progress within the level.
 */
function creatorLanding(): { data: LevelsLandingData } {
  const { creatorLevel: level, popup } = levelDesk;
  // This comes to 1000 points times the level, so half of it is a whole number. Level 3 runs from
  // 3000 to 6000: the creator has 4500 points, 1500 of them earned at this level.
  const needed = pointsAt(level + 1) - pointsAt(level);
  return {
    data: {
      profile: {
        curPoints: pointsAt(level) + needed / 2,
        curLevel: levelOf(level),
        nextLevel: levelOf(level + 1),
        maxLevel: HIGHEST,
        pointsEarnedAtCurrentLevel: needed / 2,
        pointsRequiredForNextLevel: needed,
      },
      landingPageConfigs: {
        heading: 'Creator Level',
        title: 'Go live every day to rise faster',
        profilePic: picture('man'),
        theme: {
          background: { imageUrl: picture('creator-sky') },
          progressBar: {
            background: { imageUrl: picture('progress-frame') },
            progressColor: '#37E6FF',
          },
        },
        taskBar,
        levelUpAnimation: { showAnimation: popup !== 'none' },
      },
      rewards: {
        upcomingRewards: [0, 1, 2].map((place) => rewardOf(level + 1, place)),
        currentRewards: popup === 'none' ? [] : [0, 1].map((place) => greeting(level, place)),
        topSupporterRewards: [3, 4].map((place) => rewardOf(level, place)),
      },
      tasks: { activeTasks: creatorTasks },
      unclaimedRewardsConfig: {
        title: `Level ${level}!`,
        subTitle: 'Your viewers have made it so',
      },
    },
  };
}

/**
 * A reward of the level just reached. The new expiry has to follow the spread, because it replaces
 * a length of time with a moment six days ahead. The tracking ids are made up here, not taken from
 * the user's items.
 */
const greeting = (level: number, place: number): CurrentReward => ({
  ...rewardOf(level, place),
  trackingId: `new-${place + 1}`,
  expiry: Date.now() + 6 * DAY,
});

/**
 * The first five people in falling order, with 9000, 7600, 6200, 4800 and 3400 given. Only the
 * second is followed, so both states of the button can be seen.
 */
const topSupporters = () => ({
  data: {
    leaderboards: {
      records: people.slice(0, 5).map(({ userId, handle, portrait, gamification }, place) => ({
        userId,
        position: place + 1,
        userMeta: { userHandle: handle, profilePic: portrait },
        giftedAmount: 9000 - place * 1400,
        followStatus: place === 1,
        gamification,
      })),
    },
  },
});

/** When the day's and the week's challenges end. */
const deadlines = serverState(() => ({
  daily: Date.now() + 5 * HOUR + 125_000,
  weekly: Date.now() + 3 * DAY + 2 * HOUR,
}));

/**
 * `curCount` says how many tasks are done, and they are filled from the front: with 1, the first
 * task shows 10 of 10 and the others keep their own counts. The tasks are copied, so `viewerTasks`
 * stays as it is. The count also picks the rewards, here those of level 6. The time left shrinks
 * with each request and stops at 0.
 */
const challenge = (type: string, name: string, curCount: number, endsAt: number) => ({
  type,
  name,
  curCount,
  targetCount: 3,
  remainingTime: Math.max(endsAt - Date.now(), 0),
  rewards: [0, 1, 2].map((place) => rewardOf(curCount + 5, place)),
  tasks: viewerTasks.slice(0, 3).map((task, place) => ({
    ...task,
    curCount: place < curCount ? task.targetCount : task.curCount,
  })),
});

function challenges(request: EndpointRequest): ChallengesAnswer {
  senderOf(request);
  // When switched off, both tabs remain and their lists are empty.
  const { hasChallenges } = levelDesk;
  const weekly = 'WEEKLY_CHALLENGE';
  return {
    data: {
      tabs: [
        {
          tabKey: 'Daily',
          uiConfig: { backgroundUrl: picture('mission-sky'), title: 'Three tasks, one evening' },
          challenges: hasChallenges
            ? [challenge('DAILY_CHALLENGE', 'Today', 1, deadlines.daily)]
            : [],
        },
        {
          tabKey: 'Weekly',
          uiConfig: {
            backgroundUrl: picture('creator-sky'),
            title: 'The longer way, the better gifts',
          },
          challenges: hasChallenges
            ? [
                challenge(weekly, 'Gifter of the week', 0, deadlines.weekly),
                challenge(weekly, 'Friend of creators', 3, deadlines.weekly),
              ]
            : [],
        },
      ],
    },
  };
}

/**
 * The paths below share this beginning.
 */
const GAMIFICATION = '/livestream-gamification-service/v1/public';

/**
 * A task's action answers with the same link whichever task is named. The inner path is encoded,
 * its slashes becoming %2F, so that it stays one value of the query.
 */
export const levels: Endpoint[] = [
  ['GET', `${GAMIFICATION}/levels/landing`, viewerLanding],
  ['GET', `${GAMIFICATION}/levels/preview`, levelPreviews],
  [
    'POST',
    `${GAMIFICATION}/tasks/:taskId/action`,
    () => ({
      data: { deeplinkUrl: `${LIVE}?path=${encodeURIComponent('/virtual-gifting/send')}` },
    }),
  ],
  ['GET', `${GAMIFICATION}/creators/:hostId/levels/landing`, creatorLanding],
  ['GET', `${GAMIFICATION}/users/top-supporters/:hostId`, topSupporters],
  ['GET', `${GAMIFICATION}/challenges/landing-page`, challenges],
];
