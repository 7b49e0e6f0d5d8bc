/*
 * Plays lists of actions through the reducer, with neither screen nor servers, and checks the
 * state that is reached and the questions raised on the way. Moves by the user are plain actions.
 * Answers are functions, because the reducer accepts an answer only with the very record that its
 * step holds, and that record doesn't exist before the moves are played. Since the reducer returns
 * new objects and leaves the old state alone, tests can share a state and go on from it.
 */
import { IndiaCountryData } from './countries';
import { canGoOn, type Phone, type PhoneAction, reducer, START } from './phoneSteps';

/** A function makes an answer about the number that the servers were asked about last. */
type Move = PhoneAction | ((phone: Phone) => PhoneAction);

/**
 * Goes on from `start` and lists only what the new moves ask: a bare code such as "123456" when
 * one is to be judged, otherwise the question and the number, as in "is free 919800000001".
 */
function play(moves: Move[], start = START) {
  let state = start;
  const asked: string[] = [];
  for (const move of moves) {
    const phone = 'phone' in state.step ? state.step.phone : { areaCode: '', phoneNo: '' };
    state = reducer(state, typeof move === 'function' ? move(phone) : move);
    // Each action clears the last question, so one is counted only for the move that raised it.
    if (!state.question) continue;
    const { ask, phone: about, ...rest } = state.question;
    asked.push('code' in rest ? rest.code : `${ask} ${about.phoneNo}`);
  }
  return { state, step: state.step, asked };
}

/**
 * A fixed time lets the end of the wait be checked exactly: 1,000,000 + 30,000.
 */
const NOW = 1_000_000;
const number = (text: string): Move => ({ type: 'type number', number: text });
/**
 * A field tells its whole text at each key: "980" becomes "9", "98" and "980".
 */
const digitByDigit = (text: string) => [...text].map((_, i) => number(text.slice(0, i + 1)));
const code = (text: string): Move => ({ type: 'type code', code: text });
const goOn: Move = { type: 'go on' };
const edit: Move = { type: 'edit' };
const toIndia: Move = { type: 'pick country', country: IndiaCountryData };
const toBangladesh: Move = {
  type: 'pick country',
  country: { name: 'Bangladesh', areaCode: '880', isoCode: 'BD' },
};
const free: Move = (phone) => ({ type: 'free', phone, now: NOW });
const codeSent: Move = (phone) => ({ type: 'code sent', phone });
const noCode =
  (canAskAgain: boolean): Move =>
  (phone) => ({ type: 'no code', phone, error: 'Sorry', canAskAgain });
/**
 * With `isRefused` false the request has failed and nothing was judged, so the same code may go
 * again.
 */
const wrong =
  (text: string, isRefused = true): Move =>
  (phone) => ({ type: 'code error', phone, code: text, error: 'Wrong', isRefused });
const notVerified =
  (text: string): Move =>
  (phone) => ({ type: 'not verified', phone, code: text });
const verified: Move = (phone) => ({ type: 'verified', phone });

const ASKED = [number('9800000001'), free, codeSent];
/**
 * The field for the code is open, nothing is typed in it, and the wait for another code is
 * running.
 */
const withCodeField = play(ASKED).state;

test('a whole number is locked, looked up and sent a code', () => {
  // The "98" comes while the number is being looked up and changes nothing. `free` then asks for
  // the code, but the step stays 'asking' until the code is reported as sent.
  const { asked, state } = play([number('980000000'), number('9800000001'), number('98'), free]);
  expect(asked).toEqual(['is free 919800000001', 'send code 919800000001']);
  expect(state).toMatchObject({ number: '9800000001', step: { kind: 'asking' } });
});

test.each([
  ['9800000001', ['9800000001']],
  ['09800000001', ['9800000001']],
  ['919800000001', ['9800000001']],
  ['+919800000001', ['9800000001']],
  ['00919800000001', ['9800000001']],
  // It may be the calling code and eight digits.
  ['9123456789', []],
])('"%s", typed digit by digit, goes by itself as %j', (text, sent) => {
  // In "919800000001" the first ten digits, "9198000000", would make a whole number, but they
  // begin with 91 and so wait. With twelve digits, ten are left after the 91, and "9800000001"
  // goes.
  const { asked, state } = play(digitByDigit(text));
  expect(asked).toEqual(sent.map((phone) => `is free 91${phone}`));
  // The second press finds the step 'asking' and adds no question.
  if (!sent.length) expect(play([goOn, goOn], state).asked).toEqual([`is free 91${text}`]);
});

test.each([
  ['a digit too many', [number('98000000012')], 'Invalid Phone Number'],
  ['nine digits from abroad', [toBangladesh, number('171234567'), toIndia], 'Invalid Phone Number'],
  ['another country’s calling code', [number('+8801712345678')], 'Invalid Phone Number'],
  ['a number that is shortened to ten digits', [number('91987654321'), number('9987654321')], ''],
  ['an old number that a keyboard tells again', [...ASKED, edit, number('9800000001')], ''],
])('%s asks nothing of the servers', (_, moves, error) => {
  const last = moves.at(-1) as Move;
  // The last move is played apart, so that `asked` leaves out what the moves before it have asked.
  const { asked, state, step } = play([last], play(moves.slice(0, -1)).state);
  expect(asked).toEqual([]);
  expect(step).toEqual({ kind: 'typing', error });
  // Without an error the number is whole and only waits for the button.
  expect(canGoOn(state)).toBe(!error);
});

// After 880, anything from 5 to 12 digits is accepted, 12 being 15 less the three of the calling
// code. So both lengths pass, and neither shows that the user is done.
test.each(['171234567', '17123456789'])('%s from abroad goes with the button', (text) => {
  const { asked, state } = play([toBangladesh, ...digitByDigit(text)]);
  expect(asked).toEqual([]);
  expect(play([goOn], state).asked).toEqual([`is free 880${text}`]);
});

// The columns are the moves, the codes that were sent and a part of the last step. In the row with
// the corrected code, both answers name 123455 while 123456 is in the field: they only take 123455
// off the list of unjudged codes, and the button still can't send 123456 twice.
test.each<[string, Move[], string[], object]>([
  ['the sixth digit and the button', [code('123456'), goOn], ['123456'], { error: '' }],
  ['the button, before the sixth digit', [code('123'), goOn, goOn], ['123'], {}],
  ['no code', [code(''), goOn], [], {}],
  ['a digit typed anew', [code('123456'), code('12345'), code('123456')], ['123456'], {}],
  [
    'a corrected code, and then the refusal of the first',
    [code('123455'), code('123456'), wrong('123455'), notVerified('123455'), goOn],
    ['123455', '123456'],
    { kind: 'code', error: '' },
  ],
  [
    'a refused code',
    [code('123455'), wrong('123455'), goOn, code('123455')],
    ['123455'],
    { error: 'Wrong' },
  ],
  [
    'a code whose answer got lost',
    [code('123456'), wrong('123456', false), goOn],
    ['123456', '123456'],
    { error: '' },
  ],
  [
    'a success, also of a code that was typed over',
    [code('123456'), code('123457'), verified, goOn, code('123458'), wrong('123457')],
    ['123456', '123457'],
    { kind: 'over', isVerified: true },
  ],
  [
    'a code that is neither right nor refused',
    [code('123456'), notVerified('123456'), goOn],
    ['123456'],
    { kind: 'over', isVerified: false },
  ],
])('codes sent after %s', (_, moves, sent, step) => {
  const played = play(moves, withCodeField);
  expect(played.asked).toEqual(sent);
  expect(played.step).toMatchObject(step);
});

test.each([
  ['Edit', edit],
  ['Edit and the same number', edit, goOn],
  ['another country', toBangladesh],
])('after "%s" no answer counts that was asked for before', (_, ...moves) => {
  const { step } = withCodeField;
  const phone = 'phone' in step && step.phone;
  const { state } = play([code('123456'), ...(moves as Move[])], withCodeField);
  for (const answer of [free, codeSent, noCode(false), wrong('123456'), verified]) {
    // The old record is used on purpose. After "Edit and the same number" the new one has equal
    // digits but is another object, so the answer is still too late.
    const late = (answer as (phone: Phone) => PhoneAction)(phone as Phone);
    // Going on has just raised a question, and even an ignored answer clears it. Otherwise it
    // would be asked again.
    expect(reducer(state, late)).toEqual({ ...state, question: undefined });
  }
});

test.each([
  ['the number is taken', [number('9800000001'), noCode(false)], false],
  ['a request fails', [number('9800000001'), free, noCode(true)], true],
  ['nothing is left of the attempts', [...ASKED, code('123'), noCode(false)], false],
])('the text stands under the number when %s', (_, moves, canAskAgain) => {
  const { state, step } = play(moves);
  expect(step).toMatchObject({ kind: 'no code', error: 'Sorry' });
  expect(canGoOn(state)).toBe(canAskAgain);
  // Asking again starts over with the lookup, not with the code.
  expect(play([goOn], state).asked).toEqual(canAskAgain ? ['is free 919800000001'] : []);
  expect(play([edit], state).step).toEqual({ kind: 'typing', error: 'Sorry' });
});

test('another code can be sent after half a minute, once', () => {
  // The first resend is dropped, although its time has come, because only 'resend is due' sets
  // `resendAt` to 0. The second one asks and sets it to NOW + 60,000, which stops the third.
  const resend: Move = { type: 'resend', now: NOW + 30_000 };
  expect(withCodeField.resendAt).toBe(NOW + 30_000);
  const { asked, step } = play(
    [resend, { type: 'resend is due' }, resend, resend, noCode(true)],
    withCodeField,
  );
  expect(asked).toEqual(['send code 919800000001']);
  // The first message may still come.
  expect(step).toMatchObject({ kind: 'code', error: 'Sorry' });
});

test('another country makes another number, which waits for the button', () => {
  const moved = play([toBangladesh], withCodeField);
  expect(moved).toMatchObject({ asked: [], step: { kind: 'typing', error: '' } });
  expect(play([goOn], moved.state).asked).toEqual(['is free 8809800000001']);
  // The same calling code means the same number, so the field for the code stays open.
  expect(play([toIndia], withCodeField)).toMatchObject({ asked: [], step: { kind: 'code' } });
  // Read as Indian the pasted text is invalid. With Bangladesh chosen its 880 is cut off, and
  // 1712345678 is left.
  const pasted = play([number('+880 1712-345678'), toBangladesh, goOn]);
  expect(pasted).toMatchObject({
    asked: ['is free 8801712345678'],
    state: { number: '1712345678' },
  });
});
