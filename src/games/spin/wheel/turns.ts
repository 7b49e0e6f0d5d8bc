import { SEGMENTS } from '../phases';

const PLACES: { top: number; left: number }[] = [
  { top: 85, left: 165 },
  { top: 20, left: 125 },
  { top: 20, left: 45 },
  { top: 85, left: 5 },
  { top: 150, left: 45 },
  { top: 150, left: 125 },
];

/** Where a prize stands on the wheel, in points from its upper left corner. */
export const getPosition = (index: number) => PLACES[index] as (typeof PLACES)[number];

const TURN = 360;
const SEGMENT = TURN / SEGMENTS;

/** How far the wheel first goes back, as under a hand that takes a swing. */
export const SWING = -SEGMENT;

/** Not so many that the eye would see the wheel turn backwards. */
const WHOLE_TURNS = 6;

/** How far the wheel turns, clockwise, until the prize of this place stands under the pointer. */
export const angleOf = (index: number) => WHOLE_TURNS * TURN + ((270 + SEGMENT * index) % TURN);
