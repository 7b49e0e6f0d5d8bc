import { Text, View } from 'react-native';
import { ImageUrls } from './ImageUrls';
import { StyledImage } from './StyledImage';
import { tw } from './tw';

export interface ProgressLabelProps {
  percentage: number;
  /** At the end of the fill. */
  fillColor: string;
  /** Both levels together take the place of the percentage. */
  currentLevelId?: string;
  nextLevelId?: string;
  /** A task of a creator or a challenge, which is checked off at the end. */
  isCreatorLevel?: boolean;
  isChallenges?: boolean;
}

/** What stands on a progress bar. */
export function ProgressLabel({
  percentage,
  fillColor,
  currentLevelId,
  nextLevelId,
  isCreatorLevel = false,
  isChallenges = false,
}: ProgressLabelProps) {
  const isTask = isCreatorLevel || isChallenges;
  const row = 'absolute inset-0 flex-row items-center';

  if (isTask && percentage === 100) {
    return (
      <View style={tw.style(row, 'justify-end')}>
        <StyledImage
          url={ImageUrls.CHECK_CIRCLE}
          tintColor={fillColor}
          style={tw.style('w-4 h-4 rounded-full', isChallenges ? 'bg-black' : 'bg-white')}
        />
      </View>
    );
  }

  if (!isTask && currentLevelId && nextLevelId) {
    return (
      <View style={tw.style(row, 'justify-between px-2')}>
        <Text style={tw.style(text, 'text-white')}>{currentLevelId}</Text>
        <Text style={tw.style(text, 'text-white')}>{nextLevelId}</Text>
      </View>
    );
  }

  const isNearEnd = !isTask && percentage > 86;
  return (
    <View style={tw.style(row, 'justify-end px-[6px]')}>
      <Text
        style={tw.style(
          text,
          'px-[2px] rounded-sm leading-[10px]',
          // A patch of the fill, which doesn't yet reach all the way under the label.
          isNearEnd ? ['text-black', { backgroundColor: fillColor }] : 'text-white',
        )}
      >
        {percentage}%
      </Text>
    </View>
  );
}

const text = 'caption text-xxxs';
