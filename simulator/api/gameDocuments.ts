/*
 * Holds the texts, pictures and colours of the games as plain data, under the keys by which the
 * document store serves them. Entries of one list can differ in shape by their `type`: among the
 * onboarding steps, "AMOUNT" carries an amount, "ITEM" and "ANIMATION" an index, and "BANNER" a
 * picture with its size. The result screens differ too, as only "LOST" has background colours and
 * "FAILURE" has no picture.
 */
import { picture } from './gifts';

// What the editors of the games have written.

const greedyGameMeta = {
  titleHeading: 'Zirudi Vovi',
  selectCheersHeading: 'Choose your bid',
  cancelBidMeta: {
    heading: 'Changed your mind?',
    text: 'You can still take your bids back',
    showCancelDisclaimer: true,
    cancelDisclaimerHeading: 'Your bids are withdrawn',
    cancelDisclaimerText: 'You can bid again in the next game',
  },
  resultScreenMeta: {
    WINNER: {
      heading: 'You won!',
      image: picture('party-popper'),
      winnerBorderColor: '#FFCD0A',
    },
    LOST: {
      heading: 'Not this time',
      subheading: 'Try another food in the next game',
      image: picture('crying-face'),
      upperBgColor: ['#092251', '#1C5EDF'],
      bottomBgColor: ['#2F86F6', '#092251'],
    },
    NON_PARTICIPANT: {
      heading: 'Come and play',
      subheading: 'Bid on a food before the time is over',
    },
    FAILURE: { heading: 'You were not in this game', subheading: 'Your coins are back' },
  },
  noWinnerImage: picture('sad'),
  purchaseBannerMeta: {
    image: picture('poster-welcome'),
    text: 'Ririro that you win here can be sent as gifts',
    ctaText: 'Got it',
  },
  faqMetaData: {
    carouselData: [
      { url: picture('banner-coin'), text: 'Choose a chip', actionType: 'NONE' },
      { url: picture('banner-pizza'), text: 'Put it on a food, or on several', actionType: 'NONE' },
      { url: picture('banner-trophy'), text: 'Win up to 45 times your bid', actionType: 'NONE' },
    ],
    tnc: [
      'Only players of 18 years and more may take part.',
      'The server draws one food in each game. All foods have the same chance.',
      'Bids that stand when the time is over can not be given back.',
    ],
  },
  onboardingSteps: [
    { type: 'AMOUNT', amount: 10, text: 'Choose how many Ririro you bid' },
    { type: 'ITEM', index: 3, text: 'Tap a food to bid on it' },
    { type: 'TIMER', text: 'You can bid until the time is over' },
    { type: 'ANIMATION', index: 3 },
    { type: 'BANNER', imageUrl: picture('poster-gifters'), width: 260, height: 300 },
    { type: 'BANNER', imageUrl: picture('poster-welcome'), width: 260, height: 300 },
  ],
};

/**
 * The entries use the short keys `q` and `a`, unlike the questions of the wheel below with
 * `questionId`, `question` and `answer`, so they can't be moved from one to the other as they are.
 */
const greedyFaq = {
  faq: [
    { q: 'Who is on the board?', a: 'Those who have won most since the board began.' },
    { q: 'When does it begin anew?', a: 'Every day at midnight, and every week on Monday.' },
  ],
};

const zubiSpinWheel = {
  commonConfig: {
    timesOutImage: picture('spin-time-out'),
    btmButtonConfig: { labelColor: '#092251' },
    resultScreenMeta: { titleColor: '#FFFFFF', subTitleColor: '#FFFFFF' },
    socialProof: { highlightText: '2,310 people', subText: 'have won a prize today' },
  },
  faqConfig: {
    faqs: [
      {
        questionId: 'often',
        question: 'How often can I spin?',
        answer: 'Once each time that the wheel is open. The clock above it tells how long that is.',
      },
      {
        questionId: 'prize',
        question: 'How do I get my prize?',
        answer: 'Coins are yours at once. A pack has to be bought before its time is over.',
      },
    ],
  },
};

/**
 * Each game is found by its name as the key, spaces included, and `redirectUrl` is a path within
 * the app's livestream section rather than a full address.
 */
const gameCenterMeta = {
  'Zirudi Vovi': {
    redirectUrl: '/livestream/greedy-game',
    banner: picture('greedy-game-center'),
    displayName: '',
  },
  'WEXO Spinwheel': {
    redirectUrl: '/livestream/spinwheel',
    banner: picture('spinwheel-game-center'),
    displayName: 'Lucky wheel',
  },
};

/**
 * The names of these constants become the keys of the documents: `greedyFaq` is served at
 * "/jsonStore/external/bin/greedyFaq". Renaming one changes its address, and the old key is then
 * refused with 404. A new document has to be added here to be served at all.
 */
export const gameDocuments = { greedyGameMeta, greedyFaq, zubiSpinWheel, gameCenterMeta };
