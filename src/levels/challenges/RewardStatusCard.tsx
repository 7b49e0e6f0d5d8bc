/*
 * Shows the progress of a challenge as a row of steps beside the time left. The steps are derived
 * from two counts alone, `targetCount` and `curCount`, so the card tells how many are done and not
 * which tasks they were.
 */
import { Text, View } from 'react-native';
import { Icon } from '../../ui/Icon';
import { ImageUrls } from '../../ui/ImageUrls';
import { LinearGradientBg } from '../../ui/LinearGradientBg';
import { tw } from '../../ui/tw';
import { isComplete } from '../tasks/taskLook';
import { CHALLENGES_BG_GRADIENT } from './constants';
import { TimeLeft } from './TimeLeft';
import type { Challenge } from './types';

/** How many steps of a challenge are done, and how long the others may take. */
export function RewardStatusCard({ challenge }: { challenge: Challenge }) {
  // Numbered from 1 to compare directly with `curCount`: a target of 3 gives 1, 2, 3, and with 2
  // done the first two get a check and the third its number. A count beyond the target adds no
  // steps, and a target of 0 leaves the row empty.
  const steps = Array.from({ length: challenge.targetCount }, (_, index) => index + 1);
  // The caption goes once the challenge is complete, but `TimeLeft` is rendered either way.
  return (
    <LinearGradientBg
      horizontal
      gradientBgColor={CHALLENGES_BG_GRADIENT}
      gradientOpacity={[0.5, 0.5]}
      style={tw.style('between-h gap-4 mx-4 mt-2 px-4 py-3 rounded-xl overflow-hidden')}
    >
      <View style={tw.style('shrink gap-2')}>
        <Text style={tw.style('subHeadBold text-white')}> Challenges</Text>
        <View style={tw.style('flex-row flex-wrap gap-2')}>
          {steps.map((step) =>
            step <= challenge.curCount ? (
              <Icon key={step} iconUrl={ImageUrls.CHECK_ICON} accessibilityLabel="Done" />
            ) : (
              <View
                key={step}
                style={tw.style('center-v w-6 h-6 rounded-full border border-white bg-black/60')}
              >
                <Text style={tw.style('captionBold text-white')}>{step}</Text>
              </View>
            ),
          )}
        </View>
      </View>
      <View style={tw.style('items-end gap-1')}>
        {!isComplete(challenge) && <Text style={tw.style('subHead text-white')}>Time Left</Text>}
        <TimeLeft challenge={challenge} />
      </View>
    </LinearGradientBg>
  );
}
