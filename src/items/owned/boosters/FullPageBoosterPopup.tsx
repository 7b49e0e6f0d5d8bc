import { useAtomValue } from 'jotai';
import { boosterActivatePopupAtom } from '../../values';
import { BoosterActivatePopup } from './BoosterActivatePopup';

/** Asks before the booster of `boosterActivatePopupAtom` starts, if there is one. */
export function FullPageBoosterPopup() {
  const booster = useAtomValue(boosterActivatePopupAtom);
  return booster && <BoosterActivatePopup booster={booster} />;
}
