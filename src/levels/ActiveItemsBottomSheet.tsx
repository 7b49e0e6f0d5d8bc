/*
 * Puts the user's `LevelsRewards` into the `LevelsWrapper` shell, without state or props.
 */
import { LevelsRewards } from '../items/owned/screen/LevelsRewards';
import { LevelsWrapper } from '../ui/shells/LevelsWrapper';

export function ActiveItemsBottomSheet() {
  return (
    <LevelsWrapper>
      <LevelsRewards />
    </LevelsWrapper>
  );
}
