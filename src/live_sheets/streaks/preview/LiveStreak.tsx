/*
 * Loads one streak and shows it in a bottom sheet, with screens of its own for loading, failure
 * and an empty answer. The id comes from the data with which the screen was opened, or else is
 * that of the daily streak. A loaded streak goes to `Preview`, which sets the track, the banner
 * and the status line above a button that leads back.
 */
import { useAtomValue } from 'jotai';
import { Text, TouchableOpacity, View } from 'react-native';
import { useFetchData } from '../../../app/hooks/useFetchData';
import { useBackHandler } from '../../../app/router/useBackHandler';
import { baseComponentDataAtom } from '../../../app/screenValues';
import { BottomSheet } from '../../../ui/BottomSheet';
import { CustomEmptyScreen } from '../../../ui/CustomEmptyScreen';
import { LinearGradientBg } from '../../../ui/LinearGradientBg';
import { LoadingScreen } from '../../../ui/LoadingScreen';
import { MemberErrorScreen } from '../../../ui/MemberErrorScreen';
import { SafeAreaViewWrapper } from '../../../ui/SafeAreaViewWrapper';
import { tw } from '../../../ui/tw';
import { DAILY_STREAK, StreakService } from '../service';
import type { Streak } from '../types';
import { StreakTopBanner } from './StreakTopBanner';
import { StreakTrack } from './StreakTrack';
import { statusLine } from './track';

/** Shows viewers over the live room how far their streak has come. */
export function LiveStreak() {
  // `||` replaces any falsy id, not just a missing one.
  const streakId = useAtomValue(baseComponentDataAtom)?.streakData?.streakId || DAILY_STREAK;
  const {
    loading,
    error,
    data: streak,
    reload,
  } = useFetchData(StreakService.getStreakPreviewData, {
    fetchParams: streakId,
    // An answer without streaks becomes `undefined`, which is no error: it ends at the empty
    // screen, where the viewer can ask again.
    transformData: ({ data }) => data?.streaks,
  });

  // Loading is asked about before the error, so a refresh after a failure shows the loading screen
  // whether or not the old error is still set.
  return (
    <BottomSheet>
      {loading ? (
        <LoadingScreen />
      ) : error ? (
        <MemberErrorScreen loginReason="Log in to see your streak" onRefresh={reload} />
      ) : streak ? (
        <Preview streak={streak} />
      ) : (
        <CustomEmptyScreen onRefresh={reload} />
      )}
    </BottomSheet>
  );
}

function Preview({ streak }: { streak: Streak }) {
  // There may be no status; then the line stays blank and the button below it remains.
  const status = statusLine(streak);
  return (
    <SafeAreaViewWrapper>
      <StreakTrack streak={streak} />
      <StreakTopBanner title={streak.title} />
      <View style={tw.style('grow justify-between bg-black px-4 pt-4 pb-5')}>
        <Text style={[tw.style('body2 text-center mb-4'), { color: status?.color }]}>
          {status?.subTitle}
        </Text>
        <BottomButton />
      </View>
    </SafeAreaViewWrapper>
  );
}

/** The live room is what lies below. */
function BottomButton() {
  // Only `closeOrBack` is wanted here, so the button registers no back handler of its own.
  const { closeOrBack } = useBackHandler({ registerBackHandler: false });
  return (
    <TouchableOpacity
      testID="watch-live"
      accessibilityRole="button"
      activeOpacity={0.7}
      onPress={closeOrBack}
    >
      <LinearGradientBg
        horizontal
        gradientBgColor={WARM}
        style={tw.style('center-v h-10 rounded overflow-hidden')}
      >
        <Text style={tw.style('body2Bold text-white')}>Watch Live</Text>
      </LinearGradientBg>
    </TouchableOpacity>
  );
}

/**
 * Runs across the button from the first colour to the last, because the gradient is `horizontal`.
 */
const WARM = ['#FFC905', '#FF8700', '#FF0F46', '#FF00A4'];
