/*
 * Checks in what order and for how long SocialProofs shows its messages, by moving fake time in
 * steps. open mounts the component beside a hook under one provider, and the function it returns
 * puts messages into the store that both share.
 */
import { act, renderHook, screen } from '@testing-library/react-native';
import { playAnimations } from '../../../../simulator/playAnimations';
import { ShowingProvider, useShowing } from '../showing';
import type { SocialProof } from '../types';
import { SocialProofs } from './SocialProofs';

playAnimations();

const wait = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

function open() {
  const { result } = renderHook(useShowing, {
    wrapper: ({ children }) => (
      <ShowingProvider>
        <SocialProofs />
        {children}
      </ShowingProvider>
    ),
  });
  return (socialProof: SocialProof) => act(() => result.current.store.setState({ socialProof }));
}

/** How long each message and the pause after it take, to half a second. */
function timesOf(count: number) {
  // The pattern fits any text and getByText wants exactly one match, so this throws if no message
  // or two are in the tree, even during a pause.
  const read = () => String(screen.getByText(/./).props.children);
  return Array.from({ length: count }, () => {
    const message = read();
    let steps = 0;
    // The limit of 100 steps, or 50 seconds, ends the loop if a message never changes.
    while (read() === message && steps < 100) {
      wait(500);
      steps += 1;
    }
    return [message, steps / 2];
  });
}

test('messages take turns, with a longer pause after the fourth', () => {
  const tell = open();
  expect(screen.toJSON()).toBeNull();
  tell({ messages: ['a', 'b', 'c', 'd', 'e'] });
  const times = timesOf(6);
  expect(times.map(([message]) => message)).toEqual(['a', 'b', 'c', 'd', 'e', 'a']);
  const [first = 0, , , fourth = 0] = times.map(([, seconds]) => Number(seconds));
  // A precision of -0.5 allows a difference of about 1.58 seconds. The next check allows less than
  // 0.5, which with half-second steps means exactly 1.
  expect(first).toBeCloseTo(12, -0.5);
  expect(fourth - first).toBeCloseTo(1, 0);
});

test('a new game’s messages wait until the one that is shown has gone', () => {
  const tell = open();
  tell({ messages: ['old', 'older'] });
  wait(3000);
  tell({ messages: ['new', 'newer'] });
  expect(screen.getByText('old')).toBeOnTheScreen();
  // That makes 13 seconds in all, past the roughly 12 of the first message. The turn goes on from
  // there, so the second of the new messages is due, not the first.
  wait(10_000);
  expect(screen.getByText('newer')).toBeOnTheScreen();
});
