/*
 * Draws the strip that shows which gift a goal asks for, with a bar and the count so far. Each
 * figure comes from the progress atom when it is there, and otherwise from the data that the sheet
 * was opened with. Local state keeps the count before the latest change, so that the bar gets both
 * ends of its run. The button at the end depends on who looks: the host can end the goal, a viewer
 * can give.
 */
import { useAtomValue } from 'jotai';
import { useState } from 'react';
import { Text, View } from 'react-native';
import type { LiveGoal } from '../../../app/componentData';
import { useLivestreamData } from '../../../app/hooks/useLivestreamData';
import { liveGoalsProgressAtom } from '../../../app/screenValues';
import { Coin } from '../../../ui/Coin';
import { ImageUrls } from '../../../ui/ImageUrls';
import { ProgressBar } from '../../../ui/ProgressBar';
import { StyledImage } from '../../../ui/StyledImage';
import { tw } from '../../../ui/tw';
import { EndGoalButton } from './EndGoalButton';
import { GiftNowButton } from './GiftNowButton';
import { goalPercent } from './goalPercent';

// Each platform reads its own half.
const SHADOW = {
  shadowColor: '#000000',
  shadowOffset: { width: 0, height: 10 },
  shadowOpacity: 0.51,
  shadowRadius: 13.16,
  elevation: 20,
};

/** The gift that the goal asks for, and how many have come. */
export function LiveGoalsProgress({ liveGoalsData }: { liveGoalsData: LiveGoal }) {
  const { giftId, giftThumb, giftName, giftCheers } = liveGoalsData;
  const progress = useAtomValue(liveGoalsProgressAtom);
  // The two figures fall back separately, so progress with only a quantity of 47 on a goal of
  // 40/100 shows 47/100. A target of 0 doesn't fall back, and the text is then the count alone.
  const target = progress?.target ?? liveGoalsData.target;
  const quantity = progress?.quantity ?? liveGoalsData.quantity ?? 0;
  const { isHost } = useLivestreamData();

  // The bar runs on from where the last gifts had left it. With another target it jumps.
  const [run, setRun] = useState({ from: 0, quantity, target });
  // Setting state while rendering makes React render again before the bar is drawn, so it never
  // gets a new count with an old start. The condition has to be false after the set, or this would
  // loop.
  if (run.quantity !== quantity || run.target !== target) {
    // From 40/100 to 47/100 the bar runs from 40 to 47 per cent. Both ends are measured by the new
    // target: from 40/100 to 47/50 it starts at 80 and goes to 94.
    setRun({ from: run.quantity, quantity, target });
  }

  return (
    <View style={[tw.style('mx-4 rounded-xl', { aspectRatio: 161 / 34 }), SHADOW]}>
      <StyledImage
        url={ImageUrls.LIVE_GOALS_BG}
        resizeMode="contain"
        style="absolute inset-0 rounded-xl"
      />
      <View style={tw.style('flex-1 flex-row items-center gap-2 px-3')}>
        <StyledImage url={giftThumb} resizeMode="contain" style="w-[42px] h-[42px]" />
        <View style={tw.style('flex-1 gap-1')}>
          <ProgressBar
            startPercentage={goalPercent(run.from, target)}
            percentage={goalPercent(quantity, target)}
            background={{ bgColor: 'lightPurple', style: 'h-3 p-[3px]' }}
          />
          <View style={tw.style('flex-row gap-2')}>
            {/* On a small phone a high price goes below the name. */}
            <View style={tw.style('flex-1 flex-row flex-wrap items-center gap-x-1')}>
              <Text numberOfLines={1} style={tw.style('caption text-white shrink')}>
                {giftName}
              </Text>
              <Coin amount={giftCheers} iconSize="3" textSize="captionBold" textColor="white" />
            </View>
            <Text style={tw.style('captionBold text-white')}>
              {quantity}
              {!!target && `/${target}`}
            </Text>
          </View>
        </View>
        {isHost ? <EndGoalButton /> : <GiftNowButton giftId={giftId} />}
      </View>
    </View>
  );
}
