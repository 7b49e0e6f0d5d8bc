import { atom } from 'jotai';
import type { RechargeGamificationConfig, RechargeOption } from './types';

/** The pack chosen for payment. */
export const selectedRechargeAtom = atom<RechargeOption | null>(null);

/** The bonuses for buying coins, as last loaded. */
export const gamificationRechargeConfigDataAtom = atom<RechargeGamificationConfig | null>(null);
