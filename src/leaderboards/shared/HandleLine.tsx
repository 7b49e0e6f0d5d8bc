/*
 * Draws a handle on one line, cut short where it is too long, with the user's badges after it. The
 * badges decide how wide the handle may grow.
 */
import { Text, View } from 'react-native';
import type { UserGamification } from '../../app/user/badges';
import { type StyleInput, tw } from '../../ui/tw';
import { GamificationBadges } from './badges/GamificationBadges';

interface HandleLineProps {
  /**
   * When it is missing, the @ stands alone.
   */
  handle?: string;
  gamification?: UserGamification;
  style?: StyleInput;
}

/** A user's handle with their badges. Two badges leave less room for a long one. */
export function HandleLine({ handle = '', gamification, style }: HandleLineProps) {
  // Needs both a level badge and streaks. The handle may then be 90 points wide, otherwise 110.
  const hasBoth = gamification?.profile?.currLevel?.badge && gamification.streaks;
  return (
    <View style={tw.style('flex-row items-center max-w-full', style)}>
      <Text
        numberOfLines={1}
        style={tw.style('subHeadSemiBold shrink', { maxWidth: hasBoth ? 90 : 110 })}
      >
        @{handle}
      </Text>
      <GamificationBadges gamification={gamification} />
    </View>
  );
}
