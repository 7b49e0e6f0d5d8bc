import axios from 'axios';
import { type Refusal, refusalOf } from '../app/api/refusal';

/** Their servers' word counts only with the status of a failure, not in the body of a good answer. */
export const itemRefusalOf = (error: unknown): Refusal =>
  axios.isAxiosError(error) ? refusalOf(error) : {};

/** They have two numbers for it. */
const TOO_FEW_COINS = [4008, 5001];

export const hasTooFewCoins = (error: unknown) =>
  TOO_FEW_COINS.includes(Number(itemRefusalOf(error).customErrorCode));

export const NOT_PROCESSED = 'Not able to process your request.';
