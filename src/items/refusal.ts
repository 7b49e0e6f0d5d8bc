import axios from 'axios';

interface Refusal {
  message?: string;
  customErrorCode?: number;
}

/** What the servers of items say when they refuse a request. */
export function refusalOf(error: unknown): Refusal | undefined {
  if (!axios.isAxiosError<{ error?: Refusal } | null>(error)) return;
  return error.response?.data?.error;
}

/** They have two numbers for it. */
const TOO_FEW_COINS = [4008, 5001];

export const hasTooFewCoins = (error: unknown) =>
  TOO_FEW_COINS.includes(Number(refusalOf(error)?.customErrorCode));

export const NOT_PROCESSED = 'Not able to process your request.';
