/*
 * Shows reward cards, the reward popup in its various modes, and the express pass with its
 * checkout laid over a page. In Popups a button writes the chosen reward to selectedRewardAtom,
 * while the goal props reach RewardPopup directly, so both have to change together. PassOnAPage
 * keeps the checkout's visibility and a count of loads in local state and hands the means to
 * change them to the widgets and the checkout.
 */
import { useSetAtom } from 'jotai';
import { type ComponentProps, useState } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { ExpressPass } from '../../src/items/pass/ExpressPass';
import { ExpressPassWidget } from '../../src/items/pass/ExpressPassWidget';
import type { ExpressPassConfig } from '../../src/items/pass/types';
import { MemoizedRewardCard } from '../../src/items/rewards/RewardCard';
import { RewardPopup } from '../../src/items/rewards/RewardPopup';
import { RewardsList } from '../../src/items/rewards/RewardsList';
import type { GamificationReward } from '../../src/items/types';
import { selectedRewardAtom } from '../../src/items/values';
import { Button } from '../../src/ui/Button';
import { Header } from '../../src/ui/Header';
import { BlackPage } from '../../src/ui/shells/BlackPage';
import { tw } from '../../src/ui/tw';
import { picture } from '../api/gifts';

/**
 * One day in milliseconds: 24 times 3,600,000.
 */
const DAY = 86_400_000;

/**
 * The base that other rewards and the popup modes are spread from. Its expiry is a span, 7 days or
 * 604,800,000 ms, with no current time added, so the value stays the same however long the gallery
 * is open.
 */
const frame: GamificationReward = {
  rewardName: 'Golden Frame',
  rewardTitle: 'Frame of the week',
  rewardDescription: 'Shines around your picture in every live room',
  itemMeta: { iconUrl: picture('crown') },
  expiry: 7 * DAY,
};

/**
 * Spreads are shallow, so an entry that names itemMeta replaces the whole of it. Rocket does not
 * start from frame and therefore has no expiry and no description. Medal has two hours left,
 * against the seven days of the frame.
 */
const rewards: GamificationReward[] = [
  frame,
  { ...frame, rewardName: 'Bubble of a thousand stars', itemMeta: { iconUrl: picture('star') } },
  {
    rewardName: 'Rocket',
    rewardTitle: 'Rocket',
    rewardStatus: 'LOCKED',
    itemMeta: { iconUrl: picture('rocket') },
    rewardMeta: { text: 'Day 7' },
  },
  { ...frame, rewardName: 'Medal', expiry: 2 * 3_600_000, itemMeta: { iconUrl: picture('medal') } },
];

/**
 * One record for two routes: reward is merged into the frame and goes to the atom, and everything
 * else is passed to the popup as props.
 */
type Mode = ComponentProps<typeof RewardPopup> & { reward?: GamificationReward };

/** As each page opens it. */
const modes: Record<string, Mode> = {
  'Owned item': {},
  'With a video': {
    reward: {
      itemMeta: { ...frame.itemMeta, previewVideoUrl: 'https://videos.example/frame.mp4' },
    },
  },
  Level: { nextLevelXp: 1200, currentLevelXp: 950, reward: { showGoalProgressTextPopup: true } },
  'Creator level': {
    isCreatorLevel: true,
    nextLevelId: 7,
    reward: { showGoalProgressTextPopup: true },
  },
  Challenge: { isChallenges: true },
  'Finished challenge': { isChallenges: true, reward: { isTaskCompleted: true } },
};

function Popups() {
  // Names a mode from the start, but no reward is selected here until a button is pressed.
  const [name, setName] = useState('Owned item');
  const select = useSetAtom(selectedRewardAtom);
  // Drops reward so that it does not reach the popup as a prop. The cast holds because name is
  // either the initial 'Owned item' or a title taken from modes itself.
  const { reward: _, ...goal } = modes[name] as Mode;
  return (
    <BlackPage>
      <Header title="Rewards" />
      <View style={tw.style('flex-row flex-wrap gap-2 p-3')}>
        {Object.entries(modes).map(([title, { reward }]) => (
          <Button
            key={title}
            text={title}
            onClick={() => {
              // Both updates happen in one press and are drawn together, so the popup does not
              // show a new reward with the old goal. The spread makes a new object each time;
              // pressing the same button twice therefore still counts as a change of the atom. For
              // 'Finished challenge' the result is the frame plus isTaskCompleted.
              setName(title);
              select({ ...frame, ...reward });
            }}
          />
        ))}
      </View>
      <RewardPopup {...goal} />
    </BlackPage>
  );
}

/**
 * The same rewards go through the list in its two styles, then one frame appears with and without
 * showUnlocked. The popup stands outside the scroll view, so it does not move with the cards.
 */
const Cards = () => (
  <BlackPage>
    <ScrollView>
      <RewardsList
        rewards={rewards}
        isStreak
        containerStyle="center-v rounded-b-none bg-[#019397]/30"
      />
      <RewardsList rewards={rewards} isExpressPass containerStyle="center-v bg-white/10" />
      <Text style={tw.style('title text-white p-3')}>Level 7 Rewards</Text>
      <View style={tw.style('flex-row pl-3')}>
        <MemoizedRewardCard item={frame} showUnlocked />
        <MemoizedRewardCard item={frame} />
      </View>
    </ScrollView>
    <RewardPopup />
  </BlackPage>
);

/**
 * The badges run from level 3 through 4, 5 and 6 to level 7, which makes the four levels of the
 * subtitle. The storeItemId matches the one given to the checkout below; change them together.
 */
const offer: ExpressPassConfig = {
  title: 'Express pass',
  subTitle: 'Four levels in one step',
  ctaText: 'Get it',
  background: {
    color: '#5E1DB5',
    previewGradient: { bgColor: ['#9146EB', '#270A4B'], opacity: [0.9] },
  },
  levelPreviewImages: {
    startImage: picture('level-3-badge'),
    midImages: [4, 5, 6].map((level) => picture(`level-${level}-badge`)),
    endImage: picture('level-7-badge'),
  },
  price: {
    button: {
      backgroundColor: '#FFCD0A',
      textColor: '#131319',
      meta: { storeItemId: 'express-pass' },
    },
  },
};

/** The checkout as a page lays it over itself. */
function PassOnAPage() {
  // Widgets and checkout share this one setter. The checkout exists only while it is true, so each
  // opening mounts it afresh with no state left from the last one.
  const [showCheckout, setShowCheckout] = useState(false);
  // Starts at 1 for the page's own first load. Each reload that the checkout asks for adds one,
  // which makes a missing or doubled request visible.
  const [loads, setLoads] = useState(1);
  return (
    <BlackPage>
      <Header title="Mission" />
      <Text style={tw.style('subHead p-4')}>The page has loaded {loads} times</Text>
      <View style={tw.style('flex-1 items-center justify-end gap-4 pb-6')}>
        {[true, false].map((expandedMode) => (
          <ExpressPassWidget
            key={String(expandedMode)}
            expandedMode={expandedMode}
            expressPassConfig={offer}
            setShowCheckout={setShowCheckout}
            storeFunnelId="levels-1"
          />
        ))}
      </View>
      {showCheckout && (
        <View style={tw.style('absolute inset-0 bg-black/50')}>
          <ExpressPass
            handleEmptyArea={() => setShowCheckout(false)}
            setShowCheckout={setShowCheckout}
            storeItemId="express-pass"
            storeFunnelId="levels-1"
            reload={() => setLoads((count) => count + 1)}
          />
        </View>
      )}
    </BlackPage>
  );
}

export default {
  'Reward popup': Popups,
  'Reward cards': Cards,
  'Express pass on a page': PassOnAPage,
};
