/*
 * Plays two thumbs on two tap areas and checks that no tap is lost or counted twice. `createHand`
 * imitates the order of the platform's events, and the small plays below press and lift in
 * overlapping ways. All plays share one hand and one drawing, so each must lift what it has
 * pressed.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { View } from 'react-native';
import { TapArea } from './TapArea';

const taps: string[] = [];

/** What the platform tells of a finger, in its order: one area at a time hears of presses. */
function createHand() {
  let owner: string | null = null;
  const down = new Map<number, string>();

  function tell(area: string, event: string, finger: number, pageX = 0) {
    const nativeEvent = { identifier: finger, pageX, pageY: 0 };
    const currentTarget = { measure() {} };
    fireEvent(screen.getByLabelText(area), event, { nativeEvent, currentTarget, persist() {} });
  }
  return {
    press(finger: number, area: string) {
      down.set(finger, area);
      // The grant comes before the touch, since `TapArea` tells the owner's finger from the others
      // by that order.
      if (!owner) {
        owner = area;
        tell(area, 'responderGrant', finger);
      }
      tell(area, 'touchStart', finger);
    },
    lift(finger: number, { movedBy = 0 } = {}) {
      const area = down.get(finger) ?? '';
      down.delete(finger);
      // The area stays the owner until its last finger is up. With fingers 0 and 1 on Taco,
      // lifting 0 releases nothing; lifting 1 does.
      if (owner === area && ![...down.values()].includes(area)) {
        owner = null;
        tell(area, 'responderRelease', finger);
      }
      tell(area, 'touchEnd', finger, movedBy);
    },
  };
}

test('each tap of two thumbs counts once, however they overlap', () => {
  taps.length = 0;
  render(
    <View>
      <TapArea accessibilityLabel="Pizza" onPress={() => taps.push('Pizza')} />
      <TapArea accessibilityLabel="Taco" onPress={() => taps.push('Taco')} />
    </View>,
  );
  const { press, lift } = createHand();
  const count = (play: () => void) => {
    taps.length = 0;
    play();
    return taps.join(' ');
  };

  const twoFoods = () => {
    press(0, 'Pizza');
    press(1, 'Taco');
    lift(0);
    lift(1);
  };
  expect(count(twoFoods)).toBe('Pizza Taco');
  const sameFood = (first: number, last: number) => () => {
    press(0, 'Taco');
    press(1, 'Taco');
    lift(first);
    lift(last);
  };
  expect(count(sameFood(0, 1))).toBe('Taco Taco');
  expect(count(sameFood(1, 0))).toBe('Taco Taco');

  const changedMind = () => {
    press(0, 'Pizza');
    press(1, 'Taco');
    // 80 is beyond the slack of 20, so Taco doesn't count.
    lift(1, { movedBy: 80 });
    lift(0);
  };
  expect(count(changedMind)).toBe('Pizza');
  const afterwards = () => {
    press(1, 'Taco');
    lift(1);
  };
  expect(count(afterwards)).toBe('Taco');
});
