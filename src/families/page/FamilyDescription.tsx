/*
 * Draws the head of the family's page from familyMeta: photos, name, rank, member count, badge and
 * bio over a background picture. The block has a fixed height and cuts off what goes beyond it.
 * Without data it still takes up that height and shows the default greeting.
 */
import { Text, View } from 'react-native';
import { convertToOrdinalFormat } from '../../ui/dates';
import { ImageUrls } from '../../ui/ImageUrls';
import { LinearGradientBg } from '../../ui/LinearGradientBg';
import { StyledImage } from '../../ui/StyledImage';
import { tw } from '../../ui/tw';
import { DESCRIPTION_HEIGHT } from '../constants';
import { FamilyBadge } from '../parts/FamilyBadge';
import { IconText } from '../parts/IconText';
import { useFamily } from '../useFamily';
import { FamilyMemberPic } from './FamilyMemberPic';
import { MemberCount } from './MemberCount';

/**
 * One element used in two places, which works because React elements are immutable.
 */
const DOT = <Text style={tw.style('caption text-white')}>•</Text>;

/** Who the family is. */
export function FamilyDescription() {
  // Whatever familyMeta holds beyond the names listed here ends up in badge and is passed to
  // FamilyBadge, including fields added later.
  const { familyName, familyBio, familyBackgroundUrl, profilePhotos, familyRank, ...badge } =
    useFamily().familyPageData?.familyMeta ?? {};

  // Later children are drawn over earlier ones, so the picture comes first, then the shade, then
  // the text. A rank of 0 or none hides the rank together with its dot; the double negation
  // matters because React Native would try to render a bare 0 outside a Text. An empty bio gets
  // the greeting as well, since the fallback tests for falsy values.
  return (
    <View style={tw.style('w-full overflow-hidden', { height: DESCRIPTION_HEIGHT })}>
      <StyledImage url={familyBackgroundUrl} resizeMode="stretch" style="absolute inset-0" />
      {/* Names must be read on any picture. */}
      <LinearGradientBg
        gradientBgColor={['black', 'black', 'black']}
        gradientOpacity={[0.3, 0.1, 0.9]}
        style={tw.style('absolute inset-0')}
      />
      <View style={tw.style('flex-row items-end justify-evenly mt-12')}>
        {profilePhotos?.map((photo, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a photo has nothing but its place
          <FamilyMemberPic key={place} data={photo} />
        ))}
      </View>
      <View style={tw.style('items-center px-4 gap-1')}>
        <Text numberOfLines={1} style={tw.style('title text-white')}>
          {familyName}
        </Text>
        <View style={tw.style('flex-row items-center')}>
          <View style={tw.style('flex-row items-center gap-2')}>
            {!!familyRank && (
              <>
                <IconText
                  iconUrl={ImageUrls.USER_GROUP}
                  text={convertToOrdinalFormat(familyRank)}
                />
                {DOT}
              </>
            )}
            <MemberCount />
            {DOT}
          </View>
          <FamilyBadge {...badge} />
        </View>
        <Text numberOfLines={2} style={tw.style('subHead text-white text-center')}>
          {familyBio || 'Welcome to family agency! Please join me!'}
        </Text>
      </View>
    </View>
  );
}
