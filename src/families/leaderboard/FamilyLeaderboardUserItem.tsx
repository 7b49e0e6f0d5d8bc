/*
 * Draws one ranked family inside a RowFrame and makes the whole row a button. A press fills the
 * family's id into the route path, adds the query string of the current location and opens the
 * result. The list counts rows from 0 and the frame from 1, so the row at index 0 gets position 1.
 */
import { Text, TouchableOpacity, View } from 'react-native';
import { abbreviateNumber } from '../../app/format/numbers';
import { RoutesList } from '../../app/router/paths';
import { useLocation } from '../../app/router/Router';
import { screenPath } from '../../app/router/screenPath';
import { useOpenScreen } from '../../app/router/useOpenScreen';
import { RowFrame } from '../../leaderboards/shared/RowFrame';
import { ImageUrls } from '../../ui/ImageUrls';
import { StyledImage } from '../../ui/StyledImage';
import { tw } from '../../ui/tw';
import { FamilyBadge } from '../parts/FamilyBadge';
import { IconText } from '../parts/IconText';
import type { RankedFamily } from '../types';

/** One family on a board. A tap leads to its page. */
export function FamilyLeaderboardUserItem({ item, index }: { item: RankedFamily; index: number }) {
  // A family without a member count is treated as having 0, so abbreviateNumber gets a number.
  const { familyId, familyName, profilePic, memberCount = 0, badgeUrl, familyBadgeName } = item;
  const openScreen = useOpenScreen();
  // The query is appended to the path as it stands, so it must bring its own question mark. It
  // carries the current parameters over to the family's page.
  const { search } = useLocation();
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.7}
      onPress={() => openScreen(screenPath(RoutesList.ZUBI_FAMILIES, { familyId }) + search)}
    >
      <RowFrame board="platform" position={index + 1}>
        <StyledImage url={profilePic} style="w-13 h-13 rounded-full bg-white" />
        <View style={tw.style('flex-1 ml-3')}>
          <Text numberOfLines={1} style={tw.style('body2Bold text-white')}>
            {familyName}
          </Text>
          <View style={tw.style('flex-row items-center')}>
            <IconText iconUrl={ImageUrls.USER_GROUP} text={`${abbreviateNumber(memberCount)} •`} />
            <FamilyBadge badgeUrl={badgeUrl} familyBadgeName={familyBadgeName} />
          </View>
        </View>
      </RowFrame>
    </TouchableOpacity>
  );
}
