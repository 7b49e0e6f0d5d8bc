import { type Country, IndiaCountryData, isSurelyComplete, readPhoneNumber } from './countries';

export const CODE_LENGTH = 6;

/** How long the user waits before another code can be sent, in milliseconds. */
const RESEND_AFTER = 30_000;

/**
 * The number that the servers were asked about. One record stands for one time that the user has
 * entered it: what was asked before "Edit" was asked about another record, whatever the digits.
 */
export interface Phone {
  areaCode: string;
  /** With the calling code. */
  phoneNo: string;
}

type PhoneStep =
  | { kind: 'typing'; error: string }
  /** Is the number free? Then it is sent a code. */
  | { kind: 'asking'; phone: Phone }
  /** There will be no code. Where only a request has failed, the user can send it again. */
  | { kind: 'no code'; phone: Phone; error: string; canAskAgain: boolean }
  | {
      kind: 'code';
      phone: Phone;
      error: string;
      /** The code in the field was refused. */
      isRefused: boolean;
      /** The codes that the servers haven't judged yet. */
      sent: string[];
    }
  | { kind: 'over'; isVerified: boolean };

/** What the last action has us ask the servers. */
export type Question =
  | { ask: 'is free'; phone: Phone }
  | { ask: 'send code'; phone: Phone }
  | { ask: 'is right'; phone: Phone; code: string };

export interface PhoneCheck {
  country: Country;
  /** As it was typed. Once the servers are asked, as they know it, without the calling code. */
  number: string;
  code: string;
  /** When another code can be sent, in milliseconds since 1970; 0 once that moment has come. */
  resendAt: number;
  step: PhoneStep;
  question?: Question;
}

/** Those about a code name it: by now another one may be typed. */
export type Answer = { phone: Phone } & (
  | { type: 'free'; now: number }
  | { type: 'code sent' }
  | { type: 'no code'; error: string; canAskAgain: boolean }
  | { type: 'verified' }
  | { type: 'not verified'; code: string }
  | { type: 'code error'; code: string; error: string; isRefused: boolean }
);

export type PhoneAction =
  | Answer
  | { type: 'type number'; number: string }
  | { type: 'pick country'; country: Country }
  | { type: 'edit' }
  | { type: 'type code'; code: string }
  | { type: 'go on' }
  | { type: 'resend'; now: number }
  | { type: 'resend is due' };

export const START: PhoneCheck = {
  country: IndiaCountryData,
  number: '',
  code: '',
  resendAt: 0,
  step: { kind: 'typing', error: '' },
};

/** Whether the round button has something to send. */
export function canGoOn({ country, number, step, code }: PhoneCheck): boolean {
  if (step.kind === 'typing') return !!readPhoneNumber(number, country.areaCode);
  if (step.kind === 'code') return !!code && !step.isRefused && !step.sent.includes(code);
  return step.kind === 'no code' && step.canAskAgain;
}

export function reducer(before: PhoneCheck, action: PhoneAction): PhoneCheck {
  const state = { ...before, question: undefined };
  const { step } = state;
  if (step.kind === 'over') return state;
  if ('phone' in action) {
    return 'phone' in step && step.phone === action.phone ? hear(state, step, action) : state;
  }
  switch (action.type) {
    case 'type number': {
      const { number } = action;
      // The field is locked, but a thumb may have been quicker. Some keyboards tell the same text twice.
      if (step.kind !== 'typing' || number === state.number) return state;
      const typed = { ...state, number };
      // Whoever takes digits away may not be done with it.
      const isShortened = number.length < state.number.length;
      return !isShortened && isSurelyComplete(number, state.country.areaCode)
        ? askAbout(typed)
        : validate(typed);
    }
    case 'pick country': {
      const moved = { ...state, country: action.country };
      return moved.country.areaCode === state.country.areaCode ? moved : validate(moved);
    }
    case 'edit': {
      const error = step.kind === 'no code' ? step.error : '';
      return { ...state, step: { kind: 'typing', error } };
    }
    case 'type code': {
      const { code } = action;
      // Some keyboards tell the same text twice.
      if (step.kind !== 'code' || code === state.code) return state;
      const error = code && step.error;
      const typed = { ...state, code, step: { ...step, error, isRefused: false } };
      return code.length === CODE_LENGTH ? goOn(typed) : typed;
    }
    case 'go on':
      return goOn(state);
    case 'resend': {
      if (step.kind !== 'code' || state.resendAt) return state;
      return sendCode(state, step.phone, action.now);
    }
    case 'resend is due':
      return { ...state, resendAt: 0 };
  }
}

function validate(state: PhoneCheck): PhoneCheck {
  const { number, country } = state;
  const isWrong = number && !readPhoneNumber(number, country.areaCode);
  return { ...state, step: { kind: 'typing', error: isWrong ? 'Invalid Phone Number' : '' } };
}

function askAbout(state: PhoneCheck): PhoneCheck {
  const { areaCode } = state.country;
  const number = readPhoneNumber(state.number, areaCode);
  const phone = { areaCode, phoneNo: areaCode + number };
  return { ...state, number, step: { kind: 'asking', phone }, question: { ask: 'is free', phone } };
}

const sendCode = (state: PhoneCheck, phone: Phone, now: number): PhoneCheck => ({
  ...state,
  resendAt: now + RESEND_AFTER,
  question: { ask: 'send code', phone },
});

/** The sixth digit and the round button may both want to send a code: once is enough. */
function goOn(state: PhoneCheck): PhoneCheck {
  const { step, code } = state;
  if (!canGoOn(state)) return state;
  if (step.kind !== 'code') return askAbout(state);
  return {
    ...state,
    step: { ...step, error: '', sent: [...step.sent, code] },
    question: { ask: 'is right', phone: step.phone, code },
  };
}

function hear(
  state: PhoneCheck,
  step: Extract<PhoneStep, { phone: Phone }>,
  answer: Answer,
): PhoneCheck {
  const { phone } = step;
  switch (answer.type) {
    case 'free':
      return sendCode(state, phone, answer.now);
    case 'code sent': {
      const { isRefused = false, sent = [] } = step.kind === 'code' ? step : {};
      return { ...state, step: { kind: 'code', phone, error: '', isRefused, sent } };
    }
    case 'no code': {
      const { error, canAskAgain } = answer;
      // Whoever has had a code can still type it.
      if (step.kind === 'code' && canAskAgain) return { ...state, step: { ...step, error } };
      return { ...state, step: { kind: 'no code', phone, error, canAskAgain } };
    }
    case 'verified':
      return { ...state, step: { kind: 'over', isVerified: true } };
    case 'not verified':
    case 'code error': {
      if (step.kind !== 'code') return state;
      const judged = { ...step, sent: step.sent.filter((code) => code !== answer.code) };
      // By now the user has corrected it.
      if (answer.code !== state.code) return { ...state, step: judged };
      if (answer.type === 'not verified') {
        return { ...state, step: { kind: 'over', isVerified: false } };
      }
      const { error, isRefused } = answer;
      return { ...state, step: { ...judged, error, isRefused } };
    }
  }
}
