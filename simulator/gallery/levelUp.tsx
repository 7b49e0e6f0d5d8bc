/*
 * Opens the level-up popup, in either of two designs, over a page of text with a chosen number of
 * rewards. A numbered button stores the count and sets the app's popup atom, and the popup stays
 * mounted for as long as that atom is true. The atom is shared with the app, so it can also be
 * changed from outside this page.
 */
import { useAtom } from 'jotai';
import { useState } from 'react';
import { Text, View } from 'react-native';
import { LevelUpPopup } from '../../src/levels/popups/LevelUpPopup';
import { LevelUpPopupV2 } from '../../src/levels/popups/LevelUpPopupV2';
import type { CurrentReward } from '../../src/levels/types';
import { showLevelUpPopupAtom } from '../../src/levels/values';
import { Button } from '../../src/ui/Button';
import { BlackPage } from '../../src/ui/shells/BlackPage';
import { tw } from '../../src/ui/tw';
import { picture } from '../api/gifts';

const TREASURES = [
  'crown',
  'rocket',
  'star',
  'balloon',
  'guitar',
  'rose',
  'medal',
  'heart',
  'gift',
];

/**
 * Places 0, 4 and 8 get the long name; places 0, 3 and 6 never expire. The others expire after
 * place to the fourth power hours: 1 hour for place 1, 16 for place 2, 256 for place 4. The time
 * is read once at module load, so the remaining time shrinks while the gallery stays open.
 */
const rewards: CurrentReward[] = TREASURES.map((thing, place) => ({
  trackingId: `new-${place}`,
  rewardName: place % 4 ? `${thing} frame` : `${thing} with a name too long for its place`,
  itemMeta: { iconUrl: picture(thing) },
  expiry: place % 3 ? Date.now() + place ** 4 * 3_600_000 : undefined,
}));

/** A new level that has brought so many rewards. */
function Greetings({ isPlain }: { isPlain?: boolean }) {
  const [isShown, show] = useAtom(showLevelUpPopupAtom);
  const [count, setCount] = useState(1);
  // Takes from the front, so 1 shows just the long-named crown and 9 shows the whole list.
  const currentRewards = rewards.slice(0, count);
  return (
    <BlackPage>
      <View style={tw.style('flex-row flex-wrap gap-2 p-3')}>
        {[1, 2, 3, 4, 5, 9].map((each) => (
          <Button
            key={each}
            text={String(each)}
            onClick={() => {
              // Set together with the atom in one press, so the popup opens with the new number of
              // rewards.
              setCount(each);
              show(true);
            }}
          />
        ))}
      </View>
      <Text style={tw.style('body2 p-3')}>{'The page below, line after line. '.repeat(40)}</Text>
      {isShown &&
        (isPlain ? (
          <LevelUpPopup currentLevelId={8} currentRewards={currentRewards} />
        ) : (
          <LevelUpPopupV2
            currentRewards={currentRewards}
            unclaimedRewardsConfig={{
              title: 'Welcome to level 8',
              subTitle: 'This is yours. Collect it before it expires.',
            }}
          />
        ))}
    </BlackPage>
  );
}

/**
 * The two pages share the atom but each has its own count, which starts at 1.
 */
export default {
  'To collect': () => <Greetings />,
  Plain: () => <Greetings isPlain />,
};
