import { Text } from 'react-native';
import { Expiry } from '../../ui/Expiry';
import { tw } from '../../ui/tw';
import { isComplete } from '../tasks/taskLook';
import type { Challenge } from './types';

/** Nobody needs to hurry for what they have reached. */
export const TimeLeft = ({ challenge }: { challenge: Challenge }) =>
  isComplete(challenge) ? (
    <Text style={tw.style('subHeadBold text-white')}>Rewards Collected</Text>
  ) : (
    <Expiry
      expiresAt={challenge.endsAt}
      hasClock={challenge.endsAt !== undefined}
      withoutSuffix
      textStyle="subHeadBold"
    />
  );
