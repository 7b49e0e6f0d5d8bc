/*
 * Puts a status chip above a sentence made of the plan's name and its first day.
 */
import { Text, View } from 'react-native';
import { tw } from '../../ui/tw';
import { CARD_CONFIG_V2, dayOf } from '../status/cards';
import { StatusChip } from '../status/StatusChip';
import type { UpcomingSubscription } from '../types';

/**
 * One entry gives both the chip's props and the function that writes the sentence.
 */
const { UPCOMING } = CARD_CONFIG_V2;

/** Says that the next plan is paid, and when it begins. */
export function UpcomingPlan({ planInfo, startTime }: UpcomingSubscription) {
  // Without planInfo the sentence is still written, with an empty name.
  return (
    <View style={tw.style('items-center mb-6')}>
      <StatusChip {...UPCOMING} />
      <Text style={tw.style('subHeadBold mt-2 text-black text-center')}>
        {UPCOMING.desc({ date: dayOf(startTime), planName: planInfo?.name ?? '' })}
      </Text>
    </View>
  );
}
