/*
 * Lays out one streak from top to bottom: the titles, the row of days, the offer to revive and the
 * rewards. The row is left out when it has no days, whereas the offer gets an empty object when
 * the streak has none and decides for itself what to draw.
 */
import { Text, View } from 'react-native';
import { RewardsList } from '../../../items/rewards/RewardsList';
import { tw } from '../../../ui/tw';
import type { Streak } from '../types';
import { HistoricalMeta } from './HistoricalMeta';
import { ReviveOffer } from './ReviveOffer';

interface LiveStreakDescriptionProps {
  streak: Streak;
  onRevive: () => void;
}

/** What stands under the journey. */
export function LiveStreakDescription({ streak, onRevive }: LiveStreakDescriptionProps) {
  // A reward colour from "uiConfig" has to be a "#" with six hex digits, because two digits of
  // opacity are appended. The default becomes "#0193974D", where 4D is 77 of 255, about 30
  // percent.
  const { uiConfig, historicalMeta, streakReviveOption, rewards } = streak;
  // Keeps the given order and drops days without the flag. A missing list stays undefined, which
  // the length check below treats like an empty one.
  const daysAround = historicalMeta?.filter(({ showInDailyTrack }) => showInDailyTrack);

  return (
    <View style={tw.style('pt-2 pb-6 gap-4')}>
      <View style={tw.style('px-6')}>
        <Text style={tw.style('title text-white text-center')}>{uiConfig?.title}</Text>
        <Text style={tw.style('subHead text-fadeBlack text-center')}>{uiConfig?.subtitle}</Text>
      </View>
      {!!daysAround?.length && (
        <View style={tw.style('flex-row flex-wrap justify-center')}>
          {daysAround.map((day, place) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: days have no other name
            <HistoricalMeta key={place} metaData={day} />
          ))}
        </View>
      )}
      <ReviveOffer offer={streakReviveOption ?? {}} onRevive={onRevive} />
      <RewardsList
        isStreak
        rewards={rewards}
        indexPrefix="streak"
        containerStyle={[
          'center-v rounded-b-none',
          { backgroundColor: (uiConfig?.rewardBackgroundColor ?? '#019397') + THREE_TENTHS },
        ]}
      />
    </View>
  );
}

/** The opacity, as the last two digits of a colour. */
const THREE_TENTHS = '4D';
