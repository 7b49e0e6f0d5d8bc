/*
 * Draws the top row of the family's page and changes it as the page below scrolls. One animated
 * value, scrollY, drives a dark shade, the row's height and a small copy of the family's name, so
 * scrolling needs no new render. The back, leaderboard and FAQ buttons stay in place throughout.
 */
import type { ReactNode } from 'react';
import { Animated, Text, View } from 'react-native';
import { abbreviateNumber } from '../../app/format/numbers';
import { useBackHandler } from '../../app/router/useBackHandler';
import { Icon } from '../../ui/Icon';
import { ImageUrls } from '../../ui/ImageUrls';
import { LinearGradientBg } from '../../ui/LinearGradientBg';
import { tw } from '../../ui/tw';
import { FamilyBadge } from '../parts/FamilyBadge';
import { IconText } from '../parts/IconText';
import { useFamily } from '../useFamily';
import { useOpenFamilyLeaderboard } from '../useFamilyEvents';

interface FamilyHeaderProps {
  /** How far the page below has scrolled. */
  scrollY: Animated.Value;
  faqIcon: ReactNode;
}

/** The top row of the page. It takes over the family's name as that scrolls away. */
export function FamilyHeader({ scrollY, faqIcon }: FamilyHeaderProps) {
  // The fields not named here go to FamilyBadge. A missing count becomes 0, so abbreviateNumber
  // gets a number.
  const { familyName, memberCount = 0, ...badge } = useFamily().familyPageData?.familyMeta ?? {};
  const { closeOrBack } = useBackHandler();
  const openFamilyLeaderboard = useOpenFamilyLeaderboard();
  // Maps a stretch of scrolling to a range of values. The clamp holds the end values outside it;
  // without it, presence would be -1 at the top of the page.
  const follow = (inputRange: [number, number], outputRange: [number, number]) =>
    scrollY.interpolate({ inputRange, outputRange, extrapolate: 'clamp' });
  // Used for both opacity and scale, so the name grows as it appears: at 225 it is half visible
  // and half its size.
  const presence = follow([150, 300], [0, 1]);
  // Height is a layout style, which Animated's native driver does not handle, so scrollY has to be
  // driven from JavaScript.
  const height = follow([150, 300], [48, 54]);
  // From where the family's name reaches the buttons, long before the page's black backdrop.
  const shade = follow([80, 140], [0, 1]);

  // The shade comes first among the children and so lies under the buttons. It is at half strength
  // at 110, where the name is still invisible. It reaches a little below the row and lets touches
  // through to the page. The name's copy stays mounted even when transparent, so it ignores
  // touches too.
  return (
    <Animated.View style={[tw.style('between-h px-4'), { height }]}>
      <Animated.View
        pointerEvents="none"
        style={[tw.style('absolute inset-x-0 top-0 -bottom-4'), { opacity: shade }]}
      >
        <LinearGradientBg
          gradientBgColor={['black', 'black', 'black']}
          gradientOpacity={[0.9, 0.8, 0]}
          style={tw.style('absolute inset-0')}
        />
      </Animated.View>
      <View style={tw.style('flex-row items-center flex-1')}>
        <Icon
          iconUrl={ImageUrls.ARROW_BACK}
          accessibilityLabel="Back"
          hitSlop={12}
          onPress={closeOrBack}
        />
        <Animated.View
          pointerEvents="none"
          // A screen reader finds all of it below.
          aria-hidden
          style={[
            tw.style('ml-3 mr-2 shrink'),
            { opacity: presence, transform: [{ scale: presence }] },
          ]}
        >
          <Text numberOfLines={1} style={tw.style('body2Bold text-white')}>
            {familyName}
          </Text>
          <View style={tw.style('flex-row items-center')}>
            <IconText iconUrl={ImageUrls.USER_GROUP} text={String(abbreviateNumber(memberCount))} />
            <FamilyBadge {...badge} />
          </View>
        </Animated.View>
      </View>
      <View style={tw.style('flex-row items-center gap-4')}>
        <Icon
          iconUrl={ImageUrls.TROPHY}
          accessibilityLabel="Family leaderboard"
          hitSlop={8}
          onPress={openFamilyLeaderboard}
        />
        {faqIcon}
      </View>
    </Animated.View>
  );
}
