/*
 * Shows one reward at a time in a small square tile. A counter goes up on a timer, and its
 * remainder by the number of rewards picks the one to draw, with its picture, a lock if need be,
 * and either a name or a count.
 */
import { useEffect, useState } from 'react';
import { Text, View } from 'react-native';
import { Icon } from '../../ui/Icon';
import { ImageUrls } from '../../ui/ImageUrls';
import { StyledImage } from '../../ui/StyledImage';
import { tw } from '../../ui/tw';
import type { RechargeReward } from '../types';
import { rewardText } from './bannerTexts';

/**
 * In milliseconds.
 */
const TURN = 3000;

interface RewardTileProps {
  rewards: RechargeReward[];
  rewardCount?: number;
}

/** What there is to win. The rewards take turns; a list inside the carousel's list wouldn't scroll. */
export function RewardTile({ rewards, rewardCount }: RewardTileProps) {
  const [turn, setTurn] = useState(0);
  // The updater form of setTurn lets one interval serve for the tile's whole life without reading
  // a stale turn. The cleanup stops it when the tile goes.
  useEffect(() => {
    const turning = setInterval(() => setTurn((last) => last + 1), TURN);
    return () => clearInterval(turning);
  }, []);

  // With 3 rewards, turn 4 shows rewards[1]. With none, the remainder is NaN and the lookup gives
  // undefined, so the tile stays empty.
  const reward = rewards[turn % rewards.length];
  return (
    <View
      style={tw.style(
        'center-v w-17 h-17 mr-1.5 border border-white/20 rounded-lg overflow-hidden bg-black/40',
      )}
    >
      {reward && <RewardItem {...reward} rewardCount={rewardCount} />}
    </View>
  );
}

/**
 * An empty name or a count of 0 draws no label. The ternaries matter: with && the '' or 0 itself
 * would be rendered outside a Text, which React Native doesn't allow.
 */
function RewardItem({ rewardCount, ...reward }: RechargeReward & { rewardCount?: number }) {
  const { name, count } = rewardText(reward, rewardCount);
  return (
    <>
      <StyledImage url={reward.iconUrl} resizeMode="contain" style="w-13 h-13" />
      {reward.isLocked && <Icon iconUrl={ImageUrls.LOCK_ICON} iconSize="5" style="absolute" />}
      {name ? (
        <Text
          numberOfLines={1}
          style={tw.style(
            'overlineBold text-white text-center absolute inset-x-0 bottom-0 px-0.5 bg-black/60',
          )}
        >
          {name}
        </Text>
      ) : null}
      {count ? (
        <Text
          style={tw.style(
            'overlineBold text-yellow absolute bottom-0.5 right-0.5 px-1 rounded bg-yellow/20',
          )}
        >
          {count}
        </Text>
      ) : null}
    </>
  );
}
