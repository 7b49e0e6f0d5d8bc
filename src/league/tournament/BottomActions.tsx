/*
 * Draws the buttons below a tournament. `bottomButtons` picks them by creator access and by
 * whether one can go live from here, and each press hands its own `isForCreator` to the one action
 * bound to this tournament. Quiet buttons are grey, the others take the tournament's colour.
 */
import { View } from 'react-native';
import { useLivestreamData } from '../../app/hooks/useLivestreamData';
import { useReferrer } from '../../app/router/referrer';
import { SafeAreaViewWrapper } from '../../ui/SafeAreaViewWrapper';
import { tw } from '../../ui/tw';
import { useLeagueAction } from '../action/useLeagueAction';
import { checkIfLiveScreen } from '../entry';
import { LeagueButton } from '../parts/LeagueButton';
import { bottomButtons } from './bottomButtons';

interface BottomActionsProps {
  tournamentId: string;
  creatorAccess?: boolean;
  /** Of the tournament. */
  color?: string;
}

export function BottomActions({ tournamentId, creatorAccess = false, color }: BottomActionsProps) {
  const { currentScreen } = useReferrer();
  const { isHost } = useLivestreamData();
  const enter = useLeagueAction({ tournamentId });

  // False only for someone who isn't the host while `checkIfLiveScreen` holds for the current
  // screen. A host passes on each screen.
  const canGoLive = isHost || !checkIfLiveScreen(currentScreen);
  return (
    <SafeAreaViewWrapper style="">
      <View style={tw.style('flex-row gap-3 px-4 py-3')}>
        {bottomButtons(creatorAccess, canGoLive).map(({ text, isForCreator, isQuiet }) => (
          <View key={text} style={tw.style('flex-1')}>
            <LeagueButton
              fullWidth
              text={text}
              color={isQuiet ? tw.color('greyBg') : color}
              onPress={() => enter(isForCreator)}
            />
          </View>
        ))}
      </View>
    </SafeAreaViewWrapper>
  );
}
