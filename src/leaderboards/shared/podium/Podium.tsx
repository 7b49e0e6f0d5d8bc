/*
 * Draws up to three records side by side, with the first in the middle and raised. A record's
 * place follows from its position in `items`, not from its rank, and callers add their own parts
 * through the render functions. Everything down to the score lies in one button that hands the
 * record to `onPress`; what `renderBelow` returns lies outside that button.
 */
import type { ReactNode } from 'react';
import { Pressable, Text, View } from 'react-native';
import { StyledImage } from '../../../ui/StyledImage';
import { tw } from '../../../ui/tw';
import type { LeaderboardLook, LeaderboardRecord } from '../../types';
import { MetricItem } from '../MetricItem';

interface PodiumProps {
  /** Up to three, best first. */
  items: LeaderboardRecord[];
  leaderboardTab?: LeaderboardLook;
  /** In points: of the first place and of the others. */
  heights: readonly [first: number, others: number];
  onPress: (record: LeaderboardRecord) => void;
  renderAbove?: (record: LeaderboardRecord) => ReactNode;
  /** Lies on the picture. */
  renderOnPicture?: (record: LeaderboardRecord) => ReactNode;
  renderUnderHandle?: (record: LeaderboardRecord) => ReactNode;
  renderBelow?: (record: LeaderboardRecord) => ReactNode;
}

/** From left to right. */
const PLACES = [1, 0, 2];
const EMPTY = [174, 148] as const;

/** The first three of a board, the best in the middle. A free place stays free. */
export function Podium({
  items,
  leaderboardTab = {},
  heights,
  onPress,
  renderAbove,
  renderOnPicture,
  renderUnderHandle,
  renderBelow,
}: PodiumProps) {
  return (
    <View style={tw.style('flex-row justify-evenly items-end')}>
      {PLACES.map((place) => {
        const record = items[place];
        const isFirst = place === 0;
        // A free place has its own heights, whatever the caller passes. With one record and
        // heights of 180 and 160, the middle is 180 high and the two sides are empty boxes of 148.
        const [first, others] = record ? heights : EMPTY;
        const style = tw.style('w-25 items-center', isFirst && 'mb-4', {
          height: isFirst ? first : others,
        });
        // The empty box keeps its width in the row. Without it, two records would be spread over
        // the whole width and the first would leave the middle.
        if (!record) return <View key={place} style={style} />;
        // Rings are looked up by place, as records are, so the ring at index 0 belongs to the
        // first place in the middle and not to the one on the left.
        const ring = leaderboardTab.ringIcon?.[place];
        return (
          <View key={place} style={style}>
            <Pressable
              accessibilityRole="button"
              style={tw.style('w-full items-center')}
              onPress={() => onPress(record)}
            >
              {renderAbove?.(record)}
              <View
                style={tw.style('w-25 justify-end items-center', { height: isFirst ? 126 : 100 })}
              >
                <StyledImage url={record.profile_pic ?? ''} style="w-12 h-12 mb-4 rounded-full" />
                {ring ? <StyledImage url={ring} style="absolute inset-0 w-full h-full" /> : null}
                {renderOnPicture?.(record)}
              </View>
              <Text numberOfLines={1} style={tw.style('subHeadSemiBold')}>
                @{record.user_handle}
              </Text>
              {renderUnderHandle?.(record)}
              <MetricItem score={record.score} look={leaderboardTab} />
            </Pressable>
            {renderBelow?.(record)}
          </View>
        );
      })}
    </View>
  );
}
