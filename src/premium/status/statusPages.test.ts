import { type SubscriptionView, subscriptionView } from '../subscription';
import type { Subscription, SubscriptionData } from '../types';
import { dayOf } from './cards';
import { planInfo, statusCard } from './statusPages';

const inDays = (days: number) => Date.now() + days * 86_400_000 - 1000;
const SOON = inDays(3);
const LATER = inDays(30);
const PAST = inDays(-3);

const subscriptions = {
  'in review': { subscriptionStatus: 'UNDER_REVIEW', expiryTime: LATER },
  active: { subscriptionStatus: 'ACTIVE', expiryTime: LATER },
  'renews itself': { subscriptionStatus: 'ACTIVE', expiryTime: SOON, isRecurring: true },
  'without an end': { subscriptionStatus: 'ACTIVE' },
  'ends soon': { subscriptionStatus: 'ACTIVE', expiryTime: SOON },
  'ends today': { subscriptionStatus: 'EXPIRING_SOON', expiryTime: inDays(1) },
  'ended unnoticed': { subscriptionStatus: 'ACTIVE', expiryTime: PAST },
  'ended unnoticed for weeks': { subscriptionStatus: 'ACTIVE', expiryTime: inDays(-20) },
  'ended, renewal tried again': {
    subscriptionStatus: 'EXPIRING_SOON',
    expiryTime: PAST,
    isRecurring: true,
  },
  expired: { subscriptionStatus: 'EXPIRED', expiryTime: PAST },
  rejected: { subscriptionStatus: 'REJECTED' },
  'of a later server': { subscriptionStatus: 'PAUSED' as never },
} satisfies Record<string, Subscription>;
type Name = keyof typeof subscriptions;

const EXTENSION = 'GET ZUBI BLUE EXTENSION NOW';
const AGAIN = 'GET ZUBI BLUE AGAIN';
const MISSED = 'Don’t miss out on these benefits';

function read<Page>(
  page: (record: SubscriptionData, view: SubscriptionView) => Page,
  name: Name,
  upcoming?: SubscriptionData['upcomingSubscription'],
) {
  const subscription: Subscription = { planType: 'BLUE', ...subscriptions[name] };
  const record = { subscription, upcomingSubscription: upcoming };
  return page(record, subscriptionView(record, true));
}

interface Read {
  chip?: string;
  sentence?: string;
  link?: string;
  offer?: [text: string, button: string];
}
const EXTEND = 'Extend Plan Validity';
const ENDED: Read = {
  chip: 'EXPIRED',
  sentence: `expired on ${dayOf(PAST)}`,
  link: 'Get Zubi Blue again',
  offer: [MISSED, AGAIN],
};

test.each<[Name, Read]>([
  ['in review', { chip: 'UNDER REVIEW', sentence: 'Review takes 2-3 working days' }],
  ['active', { chip: 'ACTIVE', sentence: `active until ${dayOf(LATER)}`, link: EXTEND }],
  ['renews itself', { chip: 'ACTIVE', sentence: `auto-renew on ${dayOf(SOON)}` }],
  ['without an end', { chip: 'ACTIVE', link: EXTEND }],
  [
    'ends soon',
    {
      chip: 'EXPIRING SOON',
      sentence: `active until ${dayOf(SOON)}`,
      link: EXTEND,
      offer: ['Your plan is expiring in 3 days', EXTENSION],
    },
  ],
  [
    'ends today',
    {
      chip: 'EXPIRING SOON',
      sentence: 'Your plan is active until',
      link: EXTEND,
      offer: ['Your plan is expiring in 1 day', EXTENSION],
    },
  ],
  ['ended unnoticed', ENDED],
  ['ended unnoticed for weeks', { ...ENDED, sentence: `expired on ${dayOf(inDays(-20))}` }],
  [
    'ended, renewal tried again',
    {
      chip: 'EXPIRING SOON',
      sentence: 'We will attempt again tomorrow',
      link: EXTEND,
      offer: [MISSED, EXTENSION],
    },
  ],
  ['expired', ENDED],
  ['rejected', { chip: 'REJECTED', sentence: 'Your subscription got rejected.' }],
  ['of a later server', {}],
])('newer page, %s', (name, { chip, sentence, link, offer }) => {
  const info = read(planInfo, name);
  expect(info.chip?.text).toBe(chip);
  expect(info.sentence).toEqual(sentence ? expect.stringContaining(sentence) : '');
  expect(info.link).toBe(link);
  expect(info.offer && [info.offer.text, info.offer.button]).toEqual(offer);
  // The server books a purchase by what it knows itself.
  expect(info.purchaseType).toBe(name === 'expired' ? 'BUY_AGAIN' : 'EXTEND');
});

test.each<[Name, string]>([
  ['active', 'ACTIVE'],
  ['ends soon', 'ACTIVE'],
  ['ends today', 'EXPIRING SOON'],
  ['expired', 'EXPIRED'],
])('who has paid for the next plan is offered no other: %s', (name, text) => {
  const info = read(planInfo, name, { subscriptionStatus: 'ACTIVE' });
  expect(info).toMatchObject({ chip: { text }, link: undefined, offer: undefined });
  expect(info.sentence).not.toContain('extension');
});

test.each<[Name, string, string, string | null]>([
  ['in review', 'UNDER REVIEW', dayOf(LATER), 'The application review'],
  ['active', 'ACTIVE', dayOf(LATER), null],
  ['renews itself', 'ACTIVE', '', 'Yay! You are now an active Zubi Blue Subscriber.'],
  ['without an end', 'ACTIVE', '', null],
  ['ends soon', 'EXPIRING SOON', dayOf(SOON), null],
  ['ended unnoticed', 'EXPIRED', dayOf(PAST), null],
])('older page, %s', (name, chip, validUntil, notice) => {
  const card = read(statusCard, name);
  expect(card.chip?.text).toBe(chip);
  expect(card.validUntil).toBe(validUntil);
  expect(card.notice).toEqual(notice ? expect.stringContaining(notice) : undefined);
});
