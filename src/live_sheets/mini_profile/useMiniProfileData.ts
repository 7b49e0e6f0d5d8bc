import { useAtomValue } from 'jotai';
import type { MiniProfileData } from '../../app/componentData';
import { baseComponentDataAtom } from '../../app/screenValues';

const NONE: MiniProfileData = {};

/** What the host says of the member and of their live stream. */
export const useMiniProfileData = () =>
  useAtomValue(baseComponentDataAtom)?.miniProfileData ?? NONE;
