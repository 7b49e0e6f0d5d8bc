/*
 * Shows what one side can win: the first rewards as tiles in a single row, the rest as lines
 * beneath. Both parts are cut from the same list at `IN_TILES`, so no reward is shown twice or
 * left out, and the server's order decides which ones get a tile. The picture is the side's own
 * and the same for each reward.
 */
import { Text, View } from 'react-native';
import { LinearGradientBg } from '../../ui/LinearGradientBg';
import { StyledImage } from '../../ui/StyledImage';
import { tw } from '../../ui/tw';
import { SIDES, type Side } from '../sides';
import type { TournamentDetails } from '../types';
import { SectionTitle } from './SectionTitle';

interface RewardsProps {
  rewardsDetail: NonNullable<TournamentDetails['rewardsDetail']>;
  side: Side;
  /** Of the tournament. */
  color?: string;
}

/**
 * Belongs together with the tiles' `w-1/3`: change one without the other, and the row overflows or
 * keeps a gap.
 */
const IN_TILES = 3;

export function Rewards({ rewardsDetail, side, color = '#000' }: RewardsProps) {
  // A side without rewards leaves the title alone. Of five rewards, the first three become tiles
  // and the other two lines; with three or fewer the second cut is empty.
  const rewards = rewardsDetail[side] ?? [];
  const { stack } = SIDES[side];
  return (
    <View style={tw.style('px-4 pt-6')}>
      <SectionTitle title="Rewards" />
      {rewards.length > 0 && (
        <View style={tw.style('flex-row -mx-1 mt-3')}>
          {rewards.slice(0, IN_TILES).map(({ title, desc }, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a reward is known by its place alone
            <View key={index} style={tw.style('w-1/3 px-1')}>
              <LinearGradientBg
                gradientBgColor={[color, color]}
                gradientOpacity={[0, 0.35]}
                borderRadius={12}
                style={tw.style('flex-1 items-center px-1 py-3')}
              >
                <StyledImage
                  url={stack}
                  accessible={false}
                  resizeMode="contain"
                  style="w-14 h-14"
                />
                <Text style={tw.style('subHeadBold text-white text-center mt-2')}>{title}</Text>
                <Text style={tw.style('captionLight text-center')}>{desc}</Text>
              </LinearGradientBg>
            </View>
          ))}
        </View>
      )}
      {rewards.slice(IN_TILES).map(({ title, desc }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the same
        <View key={index} style={tw.style('flex-row items-center mt-4')}>
          <StyledImage url={stack} accessible={false} resizeMode="contain" style="w-9 h-9 mr-3" />
          <View style={tw.style('flex-1')}>
            <Text style={tw.style('subHeadBold text-white')}>{title}</Text>
            <Text style={tw.style('captionLight')}>{desc}</Text>
          </View>
        </View>
      ))}
    </View>
  );
}
