/*
 * Draws the bottom sheet in which a viewer plays an entry effect or buys one. One hook supplies
 * the ways to leave, another the carousel with its current card, and the mode derived from that
 * card decides which button appears. Swiping and tapping in the strip both go through the same
 * `choose`, so carousel, strip and button follow one index. The server's layout variant decides
 * whether the strip stands above, below or nowhere.
 */
import { useAtomValue } from 'jotai';
import { useState } from 'react';
import { Text, View } from 'react-native';
import { useOrientation } from '../../app/hooks/useOrientation';
import { baseComponentDataAtom } from '../../app/screenValues';
import { BottomSheet } from '../../ui/BottomSheet';
import { Button } from '../../ui/Button';
import { CustomEmptyScreen } from '../../ui/CustomEmptyScreen';
import { ErrorScreen } from '../../ui/ErrorScreen';
import { LoadingScreen } from '../../ui/LoadingScreen';
import { SafeAreaViewWrapper } from '../../ui/SafeAreaViewWrapper';
import { tw } from '../../ui/tw';
import { EffectCarousel } from './EffectCarousel';
import { EntryEffectBackgroundSVG } from './EntryEffectBackgroundSVG';
import { ExploreStrip } from './ExploreStrip';
import { invitation } from './effectTexts';
import { PlayButton } from './PlayButton';
import { useEffectCarousel } from './useEffectCarousel';
import { useWaysOut } from './useWaysOut';

/** What stands beside the play button. */
const WIDTH_COVERED = 160;
/** Its label needs as much. */
const LEAST_WIDTH = 192;

/** Offers a viewer a stylish entrance into the live room: with an effect of theirs, or a new one. */
export function EntryEffect() {
  const live = useAtomValue(baseComponentDataAtom)?.liveStreamData;
  // Must come before the carousel hook, which reads `isLeaving` to learn whether a finished
  // purchase still has its card before the user.
  const { isLeaving, startLeaving, dismiss, cancel, play } = useWaysOut();
  const { loading, reload, carousel, index, inView, mode, choose, purchase } =
    useEffectCarousel(isLeaving);
  // The window's width serves until the first layout reports the real one. The play button gets
  // what is left beside its neighbour, but at least 192: a width of 390 gives 230, one of 320
  // would give 160 and so becomes 192.
  const { height, width: windowWidth } = useOrientation();
  // The sheet covers only half of a phone held sideways.
  const [width, setWidth] = useState(windowWidth);

  // The strip counts from its own first card, the carousel from the first owned effect. With two
  // owned, place 0 in the strip is index 2 in the carousel. During the countdown no card is
  // marked, since the user hasn't chosen any.
  const strip = carousel?.onSale.length ? (
    <ExploreStrip
      effects={carousel.onSale}
      selected={mode === 'countdown' ? undefined : inView}
      showsPrices={carousel.uiVariant === 'variant-1'}
      onSelect={(place) => choose(carousel.firstOnSale + place)}
    />
  ) : null;
  // Under "control" both places stay false, and an empty strip is null, so neither draws anything.
  // A strip above takes over the rounded top corners from the sheet.
  const stripAbove = carousel?.uiVariant === 'variant-1' && strip;
  const stripBelow = carousel?.uiVariant === 'variant-2' && strip;

  // The order of the cases matters: no carousel means an error only once loading is over, and no
  // card in view means an empty list only once there is a carousel. Both buttons wait for the
  // carousel too; before that, the user leaves through the sheet itself. The card area takes 42%
  // of the height up to 340, so 800 gives 336 and 900 gives 340.
  return (
    <BottomSheet
      testID="entry-effect-trigger"
      animationEnabled
      handleEmptyArea={dismiss}
      onLeaving={startLeaving}
      topComponent={
        stripAbove && <View style={tw.style('bg-black/70 rounded-t-3xl')}>{stripAbove}</View>
      }
      style={['bg-transparent', stripAbove && 'rounded-t-none']}
    >
      <EntryEffectBackgroundSVG>
        <SafeAreaViewWrapper style="grow shrink">
          <View
            style={tw.style('grow shrink')}
            onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
          >
            <View style={[tw.style('grow shrink'), { height: Math.min(height * 0.42, 340) }]}>
              {loading ? (
                <LoadingScreen bgColor="transparent" />
              ) : !carousel ? (
                <ErrorScreen bgColor="transparent" onRefresh={reload} />
              ) : inView ? (
                <EffectCarousel
                  effects={carousel.effects}
                  index={index}
                  onChange={choose}
                  width={width}
                />
              ) : (
                <CustomEmptyScreen bgColor="transparent" />
              )}
            </View>
            {carousel && (
              <>
                <View style={tw.style('flex-row items-center gap-3 px-4')}>
                  <Button
                    text="Don't Play"
                    testId="entry-effect-close-cta"
                    onClick={cancel}
                    bgColour="white/10"
                    textColor="white"
                    containerStyle="flex-1 h-8 p-0 rounded"
                  />
                  {mode && (
                    <PlayButton
                      mode={mode}
                      price={inView?.price}
                      width={Math.max(width - WIDTH_COVERED, LEAST_WIDTH)}
                      onPlay={() => play(inView?.trackingId)}
                      onPurchase={purchase}
                    />
                  )}
                </View>
                <Text style={tw.style('subHeadSemiBold text-white text-center px-4 py-3')}>
                  {invitation(live?.viewersCount, live?.hostHandle)}
                </Text>
              </>
            )}
            {stripBelow && (
              <Text style={tw.style('subHeadBold text-white px-4')}>Exclusive Entry Effects</Text>
            )}
            {stripBelow}
          </View>
        </SafeAreaViewWrapper>
      </EntryEffectBackgroundSVG>
    </BottomSheet>
  );
}
