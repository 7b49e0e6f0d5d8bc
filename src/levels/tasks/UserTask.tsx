/*
 * Draws one task as a row: icon, name over a progress bar, and the points or mints it credits. The
 * amount decides the width of the middle part, and the kind of page decides the icon beside the
 * amount. Presses are handled by whoever renders the row.
 */
import { memo } from 'react';
import { Text, View } from 'react-native';
import { formatNumberToKMB } from '../../app/format/numbers';
import { Icon } from '../../ui/Icon';
import { ImageUrls } from '../../ui/ImageUrls';
import { normalize } from '../../ui/normalize';
import { StyledImage } from '../../ui/StyledImage';
import { SvgProgressBar } from '../../ui/SvgProgressBar';
import { tw } from '../../ui/tw';
import type { LevelTask, TaskBarGradient } from '../types';
import { barColours } from './taskLook';

interface UserTaskProps {
  item: LevelTask;
  taskBarGradient?: TaskBarGradient;
  isCreatorLevel: boolean;
  isChallenges: boolean;
}

/** A row of the list: how far the user has come, and what it brings. */
export const UserTask = memo(function UserTask({
  item,
  taskBarGradient,
  isCreatorLevel,
  isChallenges,
}: UserTaskProps) {
  // With the default, a viewer's task without points reads "0", while on a creator's page the
  // whole column is left out.
  const { name, iconUrl, curCount, targetCount, pointsToCredit = 0 } = item;
  // Name and bar share this width: 224 leaves room for an amount, 272 is for a task that credits
  // nothing. The name's width goes through `normalize` here, whereas the bar is handed the plain
  // number.
  const width = pointsToCredit ? 224 : 272;

  return (
    <View style={tw.style('flex-row items-center px-4 py-2')}>
      <StyledImage url={iconUrl} resizeMode="contain" style="w-8 h-8" />
      <View style={tw.style('mx-2 gap-1')}>
        <Text
          numberOfLines={2}
          style={tw.style('subHeadSemiBold text-white', { width: normalize(width) })}
        >
          {name}
        </Text>
        <SvgProgressBar
          width={width}
          currentPoints={curCount}
          targetPoints={targetCount}
          taskBarGradient={barColours(item, isChallenges, taskBarGradient)}
          isCreatorLevel={isCreatorLevel}
          isChallenges={isChallenges}
        />
      </View>
      {isCreatorLevel && !pointsToCredit ? null : (
        <View style={tw.style('flex-1 items-center')}>
          <Icon iconUrl={isCreatorLevel ? ImageUrls.ZODA : ImageUrls.XP} iconSize="5" />
          <Text style={tw.style('captionBold text-white')}>
            {formatNumberToKMB(pointsToCredit)}
            {isCreatorLevel && ' '}
          </Text>
        </View>
      )}
    </View>
  );
});
