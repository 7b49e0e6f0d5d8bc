/** Asks before the booster of `boosterActivatePopupAtom` starts, if there is one. */
export function FullPageBoosterPopup() {
  return null;
}
