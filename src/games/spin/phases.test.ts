/*
 * Checks the rules of the wheel without drawing anything. Lists of events are folded through
 * nextState from AT_FIRST, and the final state is read in three ways: what is in view, what covers
 * it, and what a press on a way out does. Two smaller tests check which prize the wheel may turn
 * onto, and how the button under a won pack reads.
 */
import {
  AT_FIRST,
  drawnItem,
  exitStep,
  nextState,
  overlayOf,
  type SpinWheelEvent,
  viewOf,
} from './phases';
import { resultLabel, resultStep } from './result/resultStep';
import type { SpinWheelGame, SpinWheelPhase, WonPack } from './types';

const items = ['coins', 'pack', 'nothing'].map((itemId) => ({ itemId }));
const [coins, , nothing] = items;

/**
 * Without a resultType the result stays undefined, so the game counts as not lost. Without a
 * phaseStatus it is shown as 'empty'.
 */
const game = (phaseStatus?: SpinWheelPhase, resultType?: 'WINNER' | 'LOSER'): SpinWheelGame => ({
  gameId: 'wheel-1',
  phaseStatus,
  items,
  gameMeta: {
    result: resultType && { resultType, winningItem: resultType === 'LOSER' ? nothing : coins },
  },
});
const show = (...args: Parameters<typeof game>): SpinWheelEvent => ({
  type: 'show',
  game: game(...args),
  serverTimeOffset: 0,
});
/**
 * The item has to agree with the winningItem inside the game, so both make the same choice:
 * 'LOSER' gives nothing, and all else gives coins.
 */
const turn = (...args: Parameters<typeof game>): SpinWheelEvent => ({
  type: 'turn',
  game: game(...args),
  serverTimeOffset: 0,
  item: (args[1] === 'LOSER' ? nothing : coins) as { itemId: string },
});

const open = show('BIDDING_PHASE');
/**
 * Only REWARD_CLAIM_PHASE makes exitStep answer 'ask', and only once the stage is back at 'shown'.
 * A loss stays on the wheel even outside the wheel phases, because hasLost keeps it there.
 */
const won = turn('REWARD_CLAIM_PHASE', 'WINNER');
const lost = turn('REWARD_ASSIGNED_PHASE', 'LOSER');
const faq: SpinWheelEvent = { type: 'cover', layer: 'faq' };

/** Events that bring nothing stand in the table by their names. */
type Plain = 'load' | 'fail' | 'ask' | 'come to rest' | 'celebrated' | 'run out';

// Each row holds a name, the events, then the expected view, overlay and exit. In 'that spin
// wins', 'run out' arrives while the stage is 'turning' and changes nothing, so 'come to rest'
// still leads to 'won' and the overlay WIN.
test.each<[string, (SpinWheelEvent | Plain)[], string, string | null, string]>([
  ['at first', [], 'loading', null, 'leave'],
  ['nothing came', ['fail'], 'error', null, 'leave'],
  ['a game without a phase', [show()], 'empty', null, 'leave'],
  ['the wheel waits', [open], 'wheel', null, 'leave'],
  ['the window ends', [open, 'run out'], 'wheel', 'TIME_EXPIRED', 'leave'],
  ['the window ends while the prize is drawn', [open, 'ask', 'run out'], 'wheel', null, 'leave'],
  ['the window ends while the wheel turns', [open, 'ask', won, 'run out'], 'wheel', null, 'leave'],
  ['that spin wins', [open, 'ask', won, 'run out', 'come to rest'], 'wheel', 'WIN', 'leave'],
  ['the prize', [open, 'ask', won, 'come to rest', 'celebrated'], 'result', null, 'ask'],
  [
    'the prize goes',
    [open, won, 'come to rest', 'celebrated', 'run out'],
    'result',
    'TIME_EXPIRED',
    'leave',
  ],
  ['a loss', [open, 'ask', lost, 'come to rest'], 'wheel', 'LOSE', 'leave'],
  [
    'the next game after a loss',
    [open, lost, 'come to rest', 'load', open],
    'wheel',
    null,
    'leave',
  ],
  ['a prize from before', [show('REWARD_CLAIM_PHASE', 'WINNER')], 'result', null, 'ask'],
  ['a loss from before', [show('REWARD_ASSIGNED_PHASE', 'LOSER')], 'wheel', 'LOSE', 'leave'],
  ['a loss that is yet to be told', [show('BIDDING_PHASE', 'LOSER')], 'wheel', null, 'leave'],
  [
    'a late server after the end',
    [open, 'run out', { ...open, isOver: true } as SpinWheelEvent],
    'wheel',
    'TIME_EXPIRED',
    'leave',
  ],
  ['questions over a game that is gone', [open, faq, show()], 'empty', null, 'leave'],
  [
    'questions over a prize',
    [show('REWARD_CLAIM_PHASE', 'WINNER'), faq],
    'result',
    null,
    'close the FAQ',
  ],
])('%s', (_, events, view, overlay, exit) => {
  // A plain name becomes an event with nothing but its type. An empty list leaves AT_FIRST as it
  // is, which the first row relies on.
  const state = events
    .map((event) => (typeof event === 'string' ? { type: event } : event))
    .reduce(nextState, AT_FIRST);
  expect([viewOf(state), overlayOf(state), exitStep(state)]).toEqual([view, overlay, exit]);
});

test('the wheel turns onto what it shows, and onto nothing else', () => {
  const answer = (itemId?: string): SpinWheelGame => ({
    gameMeta: { result: { winningItem: itemId === undefined ? undefined : { itemId } } },
  });
  // Three items, three renamed copies and one more make seven, one above SEGMENTS. The last lies
  // outside the six places that drawnItem searches.
  const seven = [...items, ...items.map(({ itemId }) => ({ itemId: `more ${itemId}` }))].concat({
    itemId: 'seventh',
  });
  // toBe asks for the very object from the list, not for an equal one.
  expect(drawnItem(answer('pack'), seven)).toBe(items[1]);
  expect(['seventh', 'unknown', undefined].map((id) => drawnItem(answer(id), seven))).toEqual([
    undefined,
    undefined,
    undefined,
  ]);
});

test.each([
  [{ discountedAmount: 49, originalAmount: 99 }, 'Recharge for ₹49', '₹99'],
  [{ discountedAmount: 49 }, 'Recharge for ₹49', undefined],
  [{}, 'Recharge Now', undefined],
])('a won pack with %j reads "%s"', (price, btnLabel, lineThroughLabel) => {
  const rechargeOption = { inFlowCurrency: 100, ...price } as WonPack;
  // With no discountedAmount the step is 'miss the pack', which still reads 'Recharge Now'.
  // toEqual treats an undefined lineThroughLabel like an absent one, so that row passes.
  const step = resultStep({ gameMeta: { config: { btnCta: 'PURCHASE' }, rechargeOption } });
  expect(resultLabel(step)).toEqual({ btnLabel, lineThroughLabel });
});
