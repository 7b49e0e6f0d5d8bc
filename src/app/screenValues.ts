import { atom } from 'jotai';
import type { BattleData, ComponentData } from './componentData';

// Values shared by the screens of one root view. They live as long as its provider, and every
// writer replaces the whole value.

/** The component data of the open screen. */
export const baseComponentDataAtom = atom<ComponentData | null>(null);

/** False while the root view waits for the host to open a screen. */
export const screenLoadAtom = atom(false);

export const freeCheersAtom = atom(false);

export interface CohostData {
  participants?: { memberId: string; profileThumb?: string }[];
  cohostGiftingEnabled?: boolean;
  selectedParticipant?: string;
}
export const cohostDataAtom = atom<CohostData | null>(null);

/** Whether a gift may go to somebody else on the stage than the host of the live stream. */
export const canGiftCohostsAtom = atom((get) =>
  Boolean(
    get(cohostDataAtom)?.cohostGiftingEnabled &&
      get(baseComponentDataAtom)?.liveStreamData?.liveStreamId,
  ),
);

/** The member who receives the next gift, when it isn't the host. */
export const selectedCohostAtom = atom<string | null>(null);

/** The live stream that the two above are about. Null while they wait for the next one to open. */
export const cohostStreamIdAtom = atom<string | null>(null);

export const userLevelIdAtom = atom(0);

export interface Participant {
  memberId: string;
  isVideoMute?: boolean;
}
export const hostParticipantsAtom = atom<Participant[] | null>(null);

export const battleDataAtom = atom<BattleData | null>(null);

export interface LiveGoalsProgress {
  target?: number;
  quantity?: number;
}
/** How far the goal has come since the host opened the screen. */
export const liveGoalsProgressAtom = atom<LiveGoalsProgress | null>(null);
