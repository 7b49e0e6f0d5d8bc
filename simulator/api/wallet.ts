/*
 * Answers the wallet's requests: its sections, the earnings by source, the transactions, the open
 * orders and the questions. The handlers find the user by the sender's handle and read balances
 * from purses and entries from ledger, without changing either. Both histories are filtered first
 * and then cut by the same paging helper. The switches in walletPage are read anew on each
 * request, so a change shows at the next one.
 */
import type { EarningsRecord, TransactionPage, WalletInfoSection } from '../../src/wallet/types';
import { type Endpoint, type EndpointRequest, serverState } from './endpoint';
import { purses } from './gifting';
import { picture } from './gifts';
import { categories, type Entry, ledger } from './ledger';
import { senderOf } from './sender';

/** What a user gets for an earned coin. */
export const toRupees = (coins: number) => coins / 2;

/** What the wallet offers today. */
export const walletPage = serverState(() => ({
  canAddCoins: true,
  canRedeem: true,
  /** Earned coins that can't be cashed out. */
  nonRedeemable: 0,
  hasBanners: true,
}));

/**
 * Shared by both balance tabs: the one for ZODA sends it as it stands, the one for DORUZ puts its
 * own description over this one.
 */
const locked = {
  imageUrl: picture('lock'),
  heading: 'Not yet',
  description: 'Go live on three days to redeem what you have earned',
  ctaText: 'Okay',
};

/**
 * Builds the sections in the order in which they are sent. The sender's handle must have a purse,
 * as there is no fallback for a missing one.
 */
function sections(request: EndpointRequest): WalletInfoSection[] {
  const { DORUZ, ZODA } = purses[senderOf(request).handle];
  // Only redeemable is lowered by nonRedeemable. With 500 ZODA of which 120 are held back,
  // redeemable is 380, while availableBalance stays 500 and balanceINR 250. At 0 the tooltip is an
  // empty string. Without banners the carousel section is still sent, but its data is undefined.
  const { canAddCoins, canRedeem, nonRedeemable, hasBanners } = walletPage;
  return [
    {
      tabType: 'INFLOW_CURRENCY_TAB',
      currency: 'DORUZ',
      totalBalance: DORUZ,
      availableBalance: DORUZ,
      isInflowCurrencyEnabled: canAddCoins,
      redeemModalData: { ...locked, description: 'Ririro can’t be bought in your region yet' },
    },
    {
      tabType: 'OUTFLOW_CURRENCY_TAB',
      currency: 'ZODA',
      availableBalance: ZODA,
      balanceINR: toRupees(ZODA),
      isRedeemEnabled: canRedeem,
      redeemable: ZODA - nonRedeemable,
      redeemModalData: locked,
      nonRedeemableBalance: nonRedeemable,
      nonRedeemableTooltip: nonRedeemable ? 'Rewards from games can only be spent on gifts' : '',
    },
    { tabType: 'EARNING_TAB' },
    {
      tabType: 'CAROUSEL',
      data: hasBanners
        ? [
            { url: picture('banner-welcome'), actionType: 'WELCOME_PACK' },
            { url: picture('banner-coins'), actionType: 'INFLOW_OFFER' },
            {
              url: picture('banner-gift'),
              actionType: 'NATIVE_REDIRECT',
              action: { redirectUrl: '/offline-recharge-agencies' },
            },
          ]
        : undefined,
    },
    {
      tabType: 'DESCRIPTION',
      data: {
        heading: 'How do I earn?',
        initiallyCollapsed: true,
        headingVideo: {
          ctaText: 'Watch',
          videoMeta: { videoUrl: 'https://videos.zubi.example/earn.mp4' },
        },
        paragraphs: [
          { type: 'paragraph', text: 'Every gift in your live stream brings you Diviv.' },
          {
            type: 'qna',
            question: 'When can I redeem them?',
            answer: 'As soon as your identity is verified.',
          },
          { type: 'points', points: ['Go live', 'Thank who gives', 'Redeem your Diviv'] },
        ],
      },
    },
  ];
}

/**
 * The percents add up to 100, so the earnings by source add up to the total. A source with 0 is
 * still listed.
 */
const sources: [key: string, label: string, percent: number, colour: string][] = [
  ['LIVE', 'Live gifts', 62, '#FFAA00'],
  ['VIDEO', 'Short video gifts', 27, '#9146EB'],
  ['BATTLE', 'Battles won', 11, '#28C88E'],
  ['REFERRAL', 'Invited friends', 0, '#48A7FF'],
];

/** A month brings a tenth of a life's earnings. */
function earnings(request: EndpointRequest): { data: EarningsRecord } {
  const { ZODA } = purses[senderOf(request).handle];
  // The 2000 on top give even an empty purse something to show. With 3000 ZODA, the start date
  // compared here yields 5000, and any other yields 500.
  const totalEarnings = (ZODA + 2000) / (request.query.startDate === '1970-07-01' ? 1 : 10);
  // Makes an object with one value for each source, so the four records below share the same keys.
  // Of a total of 500, LIVE with its 62 percent gets 310.
  const bySource = <Value>(value: (percent: number, label: string, colour: string) => Value) =>
    Object.fromEntries(
      sources.map(([key, label, percent, colour]) => [key, value(percent, label, colour)]),
    );
  return {
    data: {
      totalEarnings,
      totalEarningsInINR: toRupees(totalEarnings),
      earnings: bySource((percent) => (totalEarnings * percent) / 100),
      descriptions: bySource((_, label) => label),
      percentiles: bySource((percent) => percent),
      colorCodes: bySource((_, _label, colour) => colour),
    },
  };
}

/**
 * Cuts one page, counted from 0, out of entries that are already filtered. The categories go along
 * with every page, whatever entries are on it.
 */
function pageOf(entries: Entry[], { query }: EndpointRequest): { data: TransactionPage } {
  const [page, limit] = [Number(query.page), Number(query.limit)];
  // With 45 entries and a limit of 20, page 1 ends at 40 and leads on to page 2, which ends at 60
  // and answers -1. With exactly 40, page 1 is already the last, so no empty page follows. An
  // empty list is done at page 0.
  const isLast = (page + 1) * limit >= entries.length;
  return {
    data: {
      transactionHistory: entries.slice(page * limit, (page + 1) * limit),
      page: isLast ? -1 : page + 1,
      entities: Object.entries(categories).map(([id, name]) => ({ id, name })),
    },
  };
}

/**
 * Any currency other than DORUZ gets the texts about Diviv. The currency is part of faqId, which
 * keeps the ids of the two lists apart.
 */
const questions = (currency: string) => [
  {
    faqId: `${currency}-1`,
    question: currency === 'DORUZ' ? 'What are Ririro?' : 'What are Diviv?',
    subQuestions: [
      {
        questionId: 'what',
        question: 'What can I do with them?',
        answer:
          currency === 'DORUZ'
            ? 'Send **gifts** to creators whom you like.'
            : '**Redeem** them, and the money comes to your bank account.',
      },
      { questionId: 'expiry', question: 'Do they expire?', answer: 'No, they are yours.' },
    ],
  },
  {
    faqId: `${currency}-2`,
    question: 'A payment did not arrive. What now?',
    subQuestions: [
      {
        questionId: 'wait',
        question: 'How long may it take?',
        answer: 'Up to five business days. The history shows how it stands.',
      },
    ],
  },
];

const GATEWAY = '/payments-api-gateway/v1';

export const wallet: Endpoint[] = [
  ['GET', `${GATEWAY}/wallets`, (request) => ({ data: { walletInfoList: sections(request) } })],
  ['GET', `${GATEWAY}/wallets/earnings/ZODA`, earnings],
  [
    'GET',
    `${GATEWAY}/wallets/transactions/:currency`,
    (request) => {
      // ALL lifts the filter by category, but the currency from the path must match in either
      // case.
      const { category } = request.query;
      // Filtering comes before paging, so the page numbers count matching entries and not the
      // whole ledger.
      const entries = ledger[senderOf(request).handle].filter(
        (entry) =>
          entry.currency === request.params.currency &&
          (category === 'ALL' || entry.category === category),
      );
      return pageOf(entries, request);
    },
  ],
  // What is paid or paid out in rupees, and hasn't come to its end.
  [
    'GET',
    `${GATEWAY}/orders`,
    (request) => {
      // Looks at nothing but the status, so entries of different currencies and categories can
      // stand side by side.
      const entries = ledger[senderOf(request).handle].filter(
        ({ status }) => status === 'PENDING' || status === 'FAILED',
      );
      return pageOf(entries, request);
    },
  ],
  [
    'GET',
    `${GATEWAY}/faq/:currency`,
    ({ params: { currency = '' } }) => ({ data: { faqs: questions(currency) } }),
  ],
];
