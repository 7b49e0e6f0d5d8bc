/*
 * Shows the free coins that came with the navigation and sends the user on when the button is
 * pressed. The amount travels in the state of the location, put there by whoever opened the route.
 * The way out depends on the history: a tray beneath is opened afresh, and without one the
 * module's close action runs.
 */
import { Text, View } from 'react-native';
import { useHistory, useLocation } from '../../app/router/Router';
import { addReferrer } from '../../app/router/referrer';
import { useBackHandler } from '../../app/router/useBackHandler';
import { BottomSheet } from '../../ui/BottomSheet';
import { Button } from '../../ui/Button';
import { ImageUrls } from '../../ui/ImageUrls';
import { StyledImage } from '../../ui/StyledImage';
import { tw } from '../../ui/tw';
import { trayBelow } from './trayBelow';

/** Tells how many coins the user was given for a gift that they sent. */
export function RewardBottomSheet() {
  const history = useHistory();
  // State is undefined when the route was opened without any. The sheet still renders then, with
  // no number before "more cheers".
  const { state } = useLocation<{ freeCheersAmount?: number } | undefined>();
  const { closeAction } = useBackHandler({ registerBackHandler: false });

  function returnToTray() {
    const tray = trayBelow(history);
    // Replacing takes the reward out of the history, so going back from the new tray can't show it
    // again. The referrer is appended to a bare path, which must not have a query yet.
    if (tray) history.replace(tray + addReferrer('Free Ririro Reward'));
    else closeAction();
  }

  return (
    <BottomSheet>
      <View style={tw.style('flex-1 center-v px-6 py-6')}>
        <StyledImage url={ImageUrls.CHEERS_REWARD} resizeMode="contain" style="w-full h-30" />
        <Text style={tw.style('title mt-4')}>Woohoo!!</Text>
        <Text style={tw.style('body2 text-center mt-2')}>
          You've won{' '}
          <Text style={tw.style('body2Bold text-white')}>
            {state?.freeCheersAmount} more cheers
          </Text>
        </Text>
        <Text style={tw.style('subHead text-disabled text-center mt-1')}>
          Use these cheers to send gifts to your fav Vuvev
        </Text>
        <Button
          text="Got it"
          onClick={returnToTray}
          bgColour="banner"
          textColor="white"
          containerStyle="mt-6 min-w-40 h-11 rounded-full"
        />
      </View>
    </BottomSheet>
  );
}
