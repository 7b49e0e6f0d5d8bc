import { atom } from 'jotai';
import { setterOf } from '../app/screenValues';
import type { RechargeGamificationConfig, RechargeOption } from './types';

/** The pack chosen for payment. */
export const selectedRechargeAtom = atom<RechargeOption | null>(null);
export const setSelectedRechargeAtom = setterOf(selectedRechargeAtom);

/** The bonuses for buying coins, as last loaded. */
export const gamificationRechargeConfigDataAtom = atom<RechargeGamificationConfig | null>(null);
export const setGamificationRechargeConfigDataAtom = setterOf(gamificationRechargeConfigDataAtom);
