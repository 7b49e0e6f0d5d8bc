/*
 * Asks the player to confirm before leaving, in a BottomPanel over the game. Staying clears the
 * flag in the shared store, and leaving goes through useLeaveGame.
 */
import { Text, View } from 'react-native';
import { Button } from '../../../ui/Button';
import { tw } from '../../../ui/tw';
import { useGreedyDocument } from '../document';
import { useShowing } from '../showing';
import { useLeaveGame } from '../useLeaveGame';
import { BottomPanel } from './BottomPanel';

/** Asks whoever leaves while their bids are in play. */
export function LeaveNowBanner() {
  const { store } = useShowing();
  // The whole block may be missing from the document. The empty object then lets each text fall
  // back on its own English default, as it also does when a single text is missing.
  const { closeGameMeta = {} } = useGreedyDocument().document;
  const leave = useLeaveGame();
  // Shared by the left button and a tap above the panel, so dismissing the question counts as
  // staying. It changes this one flag and leaves the bids alone.
  const stay = () => store.setState({ isLeaveNowBannerShown: false });
  return (
    <BottomPanel dim="#0005" close={stay} style="p-4 gap-4">
      <View style={tw.style('gap-1')}>
        <Text style={tw.style('title text-white text-center')}>
          {closeGameMeta.heading || 'Close the game?'}
        </Text>
        <Text style={tw.style('subHeadBold text-fadeBlack text-center')}>
          {closeGameMeta.subheading || 'Your bids will be placed even if you close now.'}
        </Text>
      </View>
      <View style={tw.style('flex-row gap-3')}>
        <Button
          text={closeGameMeta.leftCtaText || 'Cancel'}
          bgColour="greedyButtonBlue"
          textColor="primary"
          containerStyle={BUTTON}
          onClick={stay}
        />
        <Button
          text={closeGameMeta.rightCta || 'Yes'}
          bgColour="greedyButtonBlue"
          textColor="error"
          containerStyle={BUTTON}
          onClick={leave}
        />
      </View>
    </BottomPanel>
  );
}

/**
 * Equal shares of the row for both buttons, however long their texts are.
 */
const BUTTON = 'flex-1 min-h-12 rounded-xl';
