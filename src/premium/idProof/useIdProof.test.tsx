/*
 * Checks when a proof outlives its screen: a photo is stored, the user goes away and comes back,
 * and the text on the screen tells whether the photo is still there. Phone and Premium hand the
 * history and the hook's change to variables outside, so that the steps can use them.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { signIn } from '../../../simulator/host/signIn';
import type { MemoryHistory } from '../../app/router/history';
import { createLocation } from '../../app/router/history';
import { Router, useHistory, useLocation } from '../../app/router/Router';
import { useIdProof } from './useIdProof';

let history: MemoryHistory;
let subscriptionId: string;
let change: ReturnType<typeof useIdProof>['change'];

function Premium() {
  const idProof = useIdProof(subscriptionId);
  change = idProof.change;
  return <Text>{idProof.proof.idUrl || 'no photo'}</Text>;
}

function Phone() {
  history = useHistory();
  return useLocation().pathname === '/premium' ? <Premium /> : null;
}

const push = (path: string) => act(() => history.push(path));
const goBack = () => act(() => history.goBack());

/**
 * The function runs while Premium is off the screen. A look within a look therefore lies two pages
 * deep, and goes back over both.
 */
const look = (meanwhile?: () => void) => () => {
  push('/terms');
  meanwhile?.();
  goBack();
};
/**
 * The path is the same afterwards, but the push makes a new entry, and a proof belongs to its
 * entry.
 */
const leave = () => {
  goBack();
  push('/premium');
};

test.each<[what: string, step: () => void, photo: string]>([
  ['a look at another page', look(), 'photo'],
  ['a look at two pages', look(look()), 'photo'],
  ['leaving', leave, 'no photo'],
  [
    'the subscription has given way to another',
    look(() => {
      subscriptionId = 'second';
    }),
    'no photo',
  ],
  ['somebody else has logged in', look(() => signIn('ravi')), 'no photo'],
])('after %s', (_, step, photo) => {
  signIn('asha');
  subscriptionId = 'first';
  render(<Phone />, {
    wrapper: ({ children }) => <Router first={createLocation('/profile')}>{children}</Router>,
  });
  push('/premium');
  act(() => void change({ idUrl: 'photo' }));
  step();
  expect(screen.getByText(photo)).toBeOnTheScreen();
});
