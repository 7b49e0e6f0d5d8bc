/*
 * Serves fixed JSON documents by the key at the end of the path. One record collects them: the
 * spread groups from the other modules come first, so a key written out below them would replace a
 * spread one of the same name. Field types vary on purpose of the data alone: an agency's `number`
 * is a text, a number or absent, and `lifeTimeLimit` is a text beside the numeric `dailyLimit`. In
 * `t20_campaign`, the layout names its pictures by their keys in `ALL_IMAGES`, so the image "top"
 * and the carousel's "bat" and "cup" must exist there.
 */
import { type Endpoint, refuse } from './endpoint';
import { gameDocuments } from './gameDocuments';
import { picture } from './gifts';
import { levelDocuments } from './levelDocuments';
import { premiumDocuments } from './premiumDocuments';

// What the app's editors have written, by key.
const documents: Record<string, unknown> = {
  ...gameDocuments,
  ...levelDocuments,
  ...premiumDocuments,
  supportTooltip: {
    maxCount: 5,
    dateCount: 1,
    message: 'Send a gift and cheer your favourite creator on',
  },
  countryCodeData: [
    {
      firstLetter: 'B',
      countries: [{ name: 'Bangladesh', areaCode: '880', isoCode: 'BD' }],
    },
    {
      firstLetter: 'I',
      countries: [
        { name: 'India', areaCode: '91', isoCode: 'IN' },
        { name: 'Indonesia', areaCode: '62', isoCode: 'ID' },
      ],
    },
  ],
  zubiWebsiteRedirection: {
    websiteRedirectionUrl: 'https://zubi.example/coins?from=app',
    ctaSubText: 'You will pay on our website',
  },
  offlineRechargeAgency: {
    headerText: 'Recharge agencies',
    bannerImage: picture('offline-banner-coin'),
    mainText: 'Buy Ririro in cash from an agency near you',
    agencyList: [
      {
        image: picture('avatar-anil'),
        name: 'Anil Coin Corner',
        handle: '@anil_coins',
        number: '+91 98000 00001',
      },
      {
        image: picture('avatar-meera'),
        name: 'Meera Recharge and Mobile Services, Andheri West',
        handle: '@meera_recharge_and_mobile_services',
        number: 9800000002,
      },
      {
        image: picture('avatar-kabir'),
        name: 'Kabir Telecom',
        handle: '@kabir_telecom',
        number: '+91 98000 00003',
      },
      // Its number isn't known yet.
      { image: picture('avatar-anil'), name: 'Anil Coin Corner, Pune', handle: '@anil_pune' },
    ],
  },
  socialProofsRecharges: {
    android: { highValuePacks: { 249: '12K bought this', 999: '5K bought this' } },
    ios: { highValuePacks: { 999: '3K bought this' } },
  },
  rechargeJourneyMeta: {
    dailyLimit: 2,
    lifeTimeLimit: '5',
    control: {
      title: 'Your coins are waiting',
      subtitle: 'One tap, and you can cheer on',
      socialProof: '12K people recharged today',
      background: { gradientColor: ['#5E1DB5', '#000000'], gradientOpacity: [0.8, 1] },
      cheersInfo: { borderColor: '#9146EB', textColor: '#FFFFFF', shadowColor: '#9146EB' },
    },
    flashSale: {
      title: 'The sale ends soon',
      subtitle: 'This price is gone with it',
      socialProof: '3K people bought in this sale',
      background: { gradientColor: ['#A51469', '#000000'], gradientOpacity: [0.8, 1] },
      cheersInfo: { borderColor: '#FF0F46', textColor: '#FFFFFF', shadowColor: '#FF0F46' },
    },
  },
  buyCtaExpSubText: { rechargeSubTextV2: 'UPI, cards and net banking' },
  t20_campaign: {
    ALL_IMAGES: {
      top: { id: 'top', url: picture('banner-trophy'), width: 360, height: 240 },
      bat: { id: 'bat', url: picture('banner-cricket-game'), width: 280, height: 140 },
      cup: { id: 'cup', url: picture('banner-crown'), width: 280, height: 140 },
    },
    theme: { pageBackground: 'bg-[#04102E]' },
    layout: [
      { type: 'backButton', classes: 'left-0 top-0' },
      { type: 'image', id: 'top', classes: '' },
      {
        type: 'paragraph',
        heading: 'Play for your city',
        subTexts: ['Every gift counts as a run.', 'The best ten meet the team.'],
        containerClasses: 'bg-[#0B2A6B]',
      },
      { type: 'carousel', images: ['bat', 'cup'], frameWidth: 280, frameHeight: 140 },
      {
        type: 'leaderboard',
        seeAllButton: true,
        leaderboardName: 'City league',
        types: [
          { key: 'gifters', value: 'Gifters' },
          { key: 'creators', value: 'Creators' },
        ],
        top3rankColors: ['#7A5B00', '#4B4B57', '#6B3A12'],
        containerClasses: 'pt-4',
        headerContainerClasses: 'bg-[#0B2A6B] mx-4',
        selectedTypeClasses: '',
        selectedTabHeaderGradientColors: ['#2F86F6', '#174FA8'],
      },
    ],
  },
};

/**
 * The key is looked up among the record's own properties only. "supportTooltip" gives its document
 * with status 200, while "toString", which every plain object inherits, is refused with 404 like
 * any other unknown key. A plain `documents[key]` would find the inherited function instead.
 * `refuse` throws, so the second branch never yields a body. The handler hands out the stored
 * object itself, not a copy, and this record is no server state: if something changed a document,
 * `resetServers` would not bring the old content back.
 */
export const jsonDocuments: Endpoint[] = [
  [
    'GET',
    '/jsonStore/external/bin/:key',
    ({ params: { key = '' } }) =>
      Object.hasOwn(documents, key)
        ? documents[key]
        : refuse(404, { message: `There is no document "${key}"` }),
  ],
];
