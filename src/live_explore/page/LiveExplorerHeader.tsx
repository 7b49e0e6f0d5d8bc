/*
 * Draws the bar at the top of the explore page: the way out and the title on the left, the game,
 * the leaderboards and the wallet on the right. Its isCovered goes on to useLeaving, which then
 * leaves the back button alone, and to the leaderboard hint, which then waits.
 */
import { useAtomValue } from 'jotai';
import { Text, View } from 'react-native';
import { LIVE_EXPLORE_REFERRAL } from '../../app/constants';
import { RoutesList } from '../../app/router/paths';
import { addReferrer } from '../../app/router/referrer';
import { screenPath } from '../../app/router/screenPath';
import { useOpenScreen } from '../../app/router/useOpenScreen';
import { baseComponentDataAtom } from '../../app/screenValues';
import { useUserStore } from '../../app/user/userStore';
import { FullScreenHungryEntryPoint } from '../../ui/FullScreenHungryEntryPoint';
import { Icon } from '../../ui/Icon';
import { ImageUrls } from '../../ui/ImageUrls';
import { tw } from '../../ui/tw';
import { getExploreBaseData } from '../visit';
import { LeaderboardLink } from './LeaderboardLink';
import { useLeaving } from './useLeaving';

const WALLET =
  screenPath(RoutesList.FULLSCREEN_WALLET) +
  addReferrer(LIVE_EXPLORE_REFERRAL, LIVE_EXPLORE_REFERRAL);

export function LiveExplorerHeader({ isCovered }: { isCovered: boolean }) {
  // Called even when no close icon is drawn, because it also registers the handler of the back
  // button.
  const leave = useLeaving(isCovered);
  const openScreen = useOpenScreen();
  // Subscribes to the atom, so the icon follows when the host's data changes.
  const { exploreFeedFromLiveIcon } = getExploreBaseData(useAtomValue(baseComponentDataAtom));
  // Undefined until there is user data, and the wallet stays hidden for that time, as it does for
  // viewers who aren't logged in.
  const isLoggedIn = useUserStore((state) => state.userData?.isLoggedIn);

  // A page opened from the host's live icon gets that icon, which can't be pressed, in place of
  // the close icon.
  return (
    <View style={tw.style('between-h px-4 py-3')}>
      <View style={tw.style('center-h gap-3 shrink')}>
        {exploreFeedFromLiveIcon ? (
          <Icon iconUrl={ImageUrls.LIVE_EXPLORE_ICON} />
        ) : (
          <Icon iconUrl={ImageUrls.CLOSE} accessibilityLabel="Close" hitSlop={12} onPress={leave} />
        )}
        <Text numberOfLines={1} style={tw.style('title text-white shrink')}>
          Zubi Live
        </Text>
      </View>
      <View style={tw.style('center-h')}>
        <FullScreenHungryEntryPoint
          path={RoutesList.FULLSCREEN_EXPLORE_GREEDY_GAME}
          referrer={LIVE_EXPLORE_REFERRAL}
        />
        <LeaderboardLink isCovered={isCovered} />
        {isLoggedIn && (
          <Icon
            iconUrl={ImageUrls.WALLET_ICON}
            tintColor="white"
            leftMargin="4"
            accessibilityLabel="Wallet"
            hitSlop={8}
            onPress={() => openScreen(WALLET)}
          />
        )}
      </View>
    </View>
  );
}
