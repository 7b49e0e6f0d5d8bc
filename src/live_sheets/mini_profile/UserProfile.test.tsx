/*
 * Renders the head of the profile for a viewer with the id "asha" and checks three things against
 * tables of cases: the follow button, the verification badge and the line that names a gift.
 */
import { render, screen } from '@testing-library/react-native';
import { createStore, Provider } from 'jotai';
import { baseComponentDataAtom } from '../../app/screenValues';
import type { UserData } from '../../app/user/types';
import { useUserStore } from '../../app/user/userStore';
import type { MiniProfileRecord } from './types';
import { UserProfile } from './UserProfile';

/**
 * The jotai store is new for each call, but the user store is shared, so the viewer is set again
 * each time. The default member differs from the viewer, which keeps the follow part on the screen
 * unless a case passes "asha".
 */
function show(data: MiniProfileRecord, memberId = 'meera', isCohostGiftingEnabled = false) {
  useUserStore.setState({ userData: { userId: 'asha' } as UserData });
  const store = createStore();
  store.set(baseComponentDataAtom, { miniProfileData: { isCohostGiftingEnabled } });
  render(
    <Provider store={store}>
      <UserProfile data={data} memberId={memberId} isFollowed={false} onFollow={() => {}} />
    </Provider>,
  );
}

// Only an "f" of "0" offers the button. A missing user has no "f" and so counts as followed, and
// null stands for neither text being drawn.
test.each<[string, MiniProfileRecord['user'], string, string | null]>([
  ['somebody new', { f: '0' }, 'meera', 'Follow'],
  ['somebody followed', { f: '1' }, 'meera', 'Following'],
  ['somebody of whom the server says nothing', undefined, 'meera', 'Following'],
  ['oneself', { f: '0' }, 'asha', null],
])('for %s the button fits', (_, user, memberId, expected) => {
  show({ user }, memberId);
  expect(screen.queryByText(/^Follow/)?.props.children ?? null).toBe(expected);
});

// The string "1" earns no badge, because the kinds are compared without conversion.
test.each<[unknown, number]>([
  [1, 1],
  [13, 1],
  [2, 0],
  ['1', 0],
  [undefined, 0],
])('verification of the kind %p shows %d badges', (vp, badges) => {
  show({ user: { vp: vp as number, badgeUrl: 'https://pictures/badge.png' } });
  expect(screen.queryAllByLabelText('Verified')).toHaveLength(badges);
});

const rose = { name: 'Rose', receiverHandle: 'ravi' };

// The side of a battle wins over the receiver: the rose names "ravi", yet the third case ends in
// "Tea". The first case has the same receiver, but with co-host gifting off he isn't named.
test.each<[string, object | undefined, boolean, string]>([
  ['a gift', { giftMeta: rose }, false, 'Gifted: Rose'],
  ['a gift to a co-host', { giftMeta: rose }, true, 'Gifted: Rose to ravi'],
  [
    'a gift for a side of a battle',
    { giftMeta: rose, opinionBattle: { text: 'Tea' } },
    true,
    'Gifted: Rose → Tea',
  ],
  ['a gift to nobody', { giftMeta: { name: 'Rose' } }, true, 'Gifted: Rose'],
  ['a gift without a record', undefined, true, 'Gifted: '],
])('%s is named', (_, content, isCohostGiftingEnabled, expected) => {
  show({ comment: { type: 'VIRTUAL_GIFT', content } }, 'meera', isCohostGiftingEnabled);
  expect(screen.getByText(/^Gifted/)).toHaveTextContent(expected);
});
