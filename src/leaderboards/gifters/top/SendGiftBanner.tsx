/*
 * Draws a strip with a gift icon, a short invitation and a button to start gifting. It decides
 * nothing itself: LeaderboardTab shows it only to those who may still gift, and the referral
 * passed to the button names this place.
 */
import { Text, View } from 'react-native';
import { Icon } from '../../../ui/Icon';
import { ImageUrls } from '../../../ui/ImageUrls';
import { SafeAreaViewWrapper } from '../../../ui/SafeAreaViewWrapper';
import { tw } from '../../../ui/tw';
import { StartGiftingButton } from '../StartGiftingButton';

export function SendGiftBanner() {
  return (
    <SafeAreaViewWrapper style="bg-surface">
      <View style={tw.style('flex-row items-center gap-3 px-4 py-2 bg-surface')}>
        <Icon iconUrl={ImageUrls.GIFT} iconSize="12" />
        <View style={tw.style('flex-1')}>
          <Text style={tw.style('body2Bold')}>Send Gifts</Text>
          <Text style={tw.style('caption text-disabled')}>To get featured on the leaderboard</Text>
        </View>
        <StartGiftingButton referral="leaderboard_bottom_button" />
      </View>
    </SafeAreaViewWrapper>
  );
}
