/*
 * Stacks level progress cards on one page: a live one that rises at the press of a button, then
 * fixed ones for particular cases. profileAt makes nearly all the numbers from a percentage and a
 * level, and the cards vary what is built on them. A common theme applies unless a card brings its
 * own.
 */
import { type ComponentProps, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { UserLevelProgress } from '../../src/levels/progress/UserLevelProgress';
import type { LevelProfile } from '../../src/levels/types';
import { Button } from '../../src/ui/Button';
import { Header } from '../../src/ui/Header';
import { BlackPage } from '../../src/ui/shells/BlackPage';
import { tw } from '../../src/ui/tw';
import { picture } from '../api/gifts';

/**
 * The themed card below spreads this but replaces background as a whole, so it has imageUrlV2 and
 * no imageUrl.
 */
const theme = { background: { imageUrl: picture('progress-frame') }, progressColor: '#FFCD0A' };

/**
 * A level spans 2000 points, so one percent is 20 of them. profileAt(50) gives 8000 points, half
 * way between 7000 and 9000.
 */
const profileAt = (share: number, level = 7): LevelProfile => ({
  curPoints: level * 1000 + share * 20,
  curLevel: { levelId: level, name: `Lv ${level}`, minPoints: level * 1000 },
  nextLevel: { levelId: level + 1, name: `Lv ${level + 1}`, minPoints: level * 1000 + 2000 },
});

/**
 * The plain points still say half way, 4000 between 3000 and 5000, while the added pair says 1500
 * of 250,000. The two are far enough apart to tell on the card which one is drawn.
 */
const creator: LevelProfile = {
  ...profileAt(50, 3),
  pointsEarnedAtCurrentLevel: 1500,
  pointsRequiredForNextLevel: 250_000,
};

/**
 * The shares crowd towards 0 and 100, where a bar has the least room. The highest level has no
 * nextLevel at all. Each card is spread after the common theme, so its own theme wins.
 */
const cards: ComponentProps<typeof UserLevelProgress>[] = [
  ...[2, 4, 12, 50, 90, 98].map((share) => ({ profile: profileAt(share) })),
  { profile: { ...profileAt(60, 30), nextLevel: undefined, isCurrentLevelHighest: true } },
  { profile: creator, isCreatorLevel: true, showMintsLevel: true, profilePic: picture('man') },
  { profile: profileAt(50, 3), isCreatorLevel: true, showMintsLevel: true },
  { profile: creator, isCreatorLevel: true },
  {
    profile: profileAt(50),
    theme: {
      ...theme,
      background: { imageUrlV2: picture('progress-frame') },
      title: 'Season of stars',
    },
  },
];

/** Each press brings a tenth of a level more. */
function Rising() {
  // Counts on across levels: the remainder by 100 is the share and the hundreds are added to level
  // 7. The first press goes from 90 to 100, which is level 8 at 0 percent.
  const [points, setPoints] = useState(90);
  return (
    <View style={tw.style('items-center gap-2')}>
      <UserLevelProgress
        profile={profileAt(points % 100, 7 + Math.floor(points / 100))}
        theme={theme}
      />
      <Button text="Earn points" onClick={() => setPoints(points + 10)} />
    </View>
  );
}

/**
 * The position serves as key, which holds because the array is fixed at module load.
 */
const ProgressCards = () => (
  <BlackPage>
    <Header title="Level progress" />
    <ScrollView contentContainerStyle={tw.style('gap-2 pb-4 bg-surface')}>
      <Rising />
      {cards.map((card, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: they never move
        <UserLevelProgress key={place} theme={theme} {...card} />
      ))}
    </ScrollView>
  </BlackPage>
);

export default { 'Level progress': ProgressCards };
