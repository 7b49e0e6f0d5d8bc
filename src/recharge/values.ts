import { atom } from 'jotai';
import type { RechargeOption } from '../app/rechargeOption';
import type { RechargeGamificationConfig } from './types';

/** The pack chosen for payment. */
export const selectedRechargeAtom = atom<RechargeOption | null>(null);

/** The bonuses for buying coins, as last loaded. */
export const gamificationRechargeConfigDataAtom = atom<RechargeGamificationConfig | null>(null);
