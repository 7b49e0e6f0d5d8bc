/*
 * Draws the row of figures beneath a level bar, in one form for viewers and one for creators.
 * Viewers get points counted from the start of their level, through levelShare. Creators get
 * figures straight from the profile, and which ones depends on whether a requirement for the next
 * level is given. Both forms share the row and the currency icon.
 */
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { formatNumberToKMB } from '../../app/format/numbers';
import { Icon } from '../../ui/Icon';
import { ImageUrls } from '../../ui/ImageUrls';
import { tw } from '../../ui/tw';
import type { LevelProfile } from '../types';
import { levelShare } from './levelShare';

/** Under the bar of a viewer: the points of their level, and what earns them. */
export function ViewerFigures({ profile }: { profile: LevelProfile }) {
  // With 2960 points in a level from 1000 to 3000 this reads 1960 / 2000 XP. The total is left out
  // when both the points and the next level's minimum are missing or zero.
  const { gained, needed } = levelShare(profile);
  return (
    <Row>
      <View style={tw.style('flex-row items-center')}>
        <Text style={tw.style(figure)}>1</Text>
        <CurrencyIcon iconUrl={ImageUrls.CHEERS_LG} />
        <Text style={tw.style(figure)}>Spent = 10XP</Text>
      </View>
      {!!(profile.curPoints || profile.nextLevel?.minPoints) && (
        <Text style={tw.style('overlineSemiBold text-white')}>
          {`${formatNumberToKMB(gained)} / ${formatNumberToKMB(needed)} XP`}
        </Text>
      )}
    </Row>
  );
}

/** Under the bar of a creator: the mints of their level, or else where both levels begin. */
export function CreatorFigures({ profile }: { profile: LevelProfile }) {
  const { pointsEarnedAtCurrentLevel = 0, pointsRequiredForNextLevel } = profile;
  // Zero counts as absent too, and leads to the levels' minimums below.
  if (pointsRequiredForNextLevel) {
    const earned = formatNumberToKMB(pointsEarnedAtCurrentLevel);
    const required = formatNumberToKMB(pointsRequiredForNextLevel);
    // The empty view takes the left end, so that justify-between pushes the amount to the right.
    return (
      <Row>
        <View />
        <Mints amount={`${earned} / ${required}`} />
      </Row>
    );
  }
  // Without a next level, only the current minimum is shown, as 0 if it is missing.
  return (
    <Row>
      <Mints amount={profile.curLevel?.minPoints ?? 0} />
      {profile.nextLevel && <Mints amount={profile.nextLevel.minPoints} />}
    </Row>
  );
}

const figure = 'overline text-white';

const Row = ({ children }: { children: ReactNode }) => (
  <View style={tw.style('flex-row items-center justify-between mt-[5px]')}>{children}</View>
);

const Mints = ({ amount }: { amount?: number | string }) => (
  <View style={tw.style('flex-row items-center')}>
    <Text style={tw.style(figure)}>{amount}</Text>
    <CurrencyIcon iconUrl={ImageUrls.ZODA_LG} />
  </View>
);

const CurrencyIcon = ({ iconUrl }: { iconUrl: string }) => (
  <Icon iconUrl={iconUrl} iconSize="2.5" leftMargin="0.5" rightMargin="0.5" />
);
