/*
 * A button below a board that opens the campaign's full leaderboard and hands on the current
 * referrer.
 */
import { Text, TouchableOpacity } from 'react-native';
import { RoutesList } from '../../../app/router/paths';
import { addReferrer, useReferrer } from '../../../app/router/referrer';
import { screenPath } from '../../../app/router/screenPath';
import { useOpenScreen } from '../../../app/router/useOpenScreen';
import { Icon } from '../../../ui/Icon';
import { ImageUrls } from '../../../ui/ImageUrls';
import { tw } from '../../../ui/tw';

export function SeeAllButton({ campaignName }: { campaignName: string }) {
  const { referrer } = useReferrer();
  // Nothing here holds back a second quick press; that one screen opens is left to what `onPress`
  // calls.
  const openScreen = useOpenScreen();
  // `FullLeaderboard` reads the name back out of this path and finds its document by it.
  const path = screenPath(RoutesList.CAMPAIGN_LEADERBOARD_SEE_ALL, { campaignName });
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.6}
      onPress={() => openScreen(path + addReferrer(referrer))}
      style={tw.style('w-full flex-row items-center justify-end px-4 py-3')}
    >
      <Text style={tw.style('subHeadBold text-white')}>See all</Text>
      <Icon iconUrl={ImageUrls.CHEVRON_RIGHT} iconSize="4" tintColor="white" />
    </TouchableOpacity>
  );
}
