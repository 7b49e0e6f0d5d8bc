/*
 * Draws the wheel with its prizes, the countdown and the button from the state that useSpinWheel
 * holds. A press asks for the result; once currResult is in the state, its place among the items
 * sets useSpin going, and the wheel at rest calls showResult.
 */
import { Animated, View } from 'react-native';
import { ImageUrls } from '../../../ui/ImageUrls';
import { StyledImage } from '../../../ui/StyledImage';
import { tw } from '../../../ui/tw';
import { timeUntil } from '../../serverClock';
import type { GameSounds } from '../../sounds/gameSounds';
import { useSpinWheelDocument } from '../document';
import { GenericSpinBtn } from '../GenericSpinBtn';
import { SEGMENTS } from '../phases';
import { TimeBox } from '../TimeBox';
import type { SpinWheelItem } from '../types';
import type { SpinWheel } from '../useSpinWheel';
import { useExitEvent } from '../useSpinWheelEvents';
import { getPosition } from './turns';
import { useSpin } from './useSpin';

/** The wheel, the time to spin it, and the button that does. */
export function Wheel({ wheel, sounds }: { wheel: SpinWheel; sounds: GameSounds }) {
  const { game, serverTimeOffset, answers, stage, currResult } = wheel.state;
  const { look } = useSpinWheelDocument();
  // Goes out on unmount with the gameId of the first render.
  useExitEvent('Exit SpinWheel', game?.gameId);

  const end = game?.gameMeta?.config?.gameEndTimestamp;
  // Without an end the time counts as long past, so the button stays disabled.
  const maySpin = stage === 'shown' && timeUntil(end ?? 0, serverTimeOffset) > 0;

  const items = game?.items?.slice(0, SEGMENTS) ?? [];
  // indexOf compares by identity: only the very object out of this game's items has a place. For
  // any other, -1 becomes null and the wheel stands still.
  const place = currResult ? items.indexOf(currResult) : -1;
  const turning = useSpin({
    place: place < 0 ? null : place,
    // The picture of the result loads while the wheel turns, which takes five seconds.
    onStart() {
      sounds.playFromStart('WEXO_SPIN_SOUND');
      const uri = currResult?.itemMeta?.resultConfetti;
      if (uri) StyledImage.preload([{ uri }]);
    },
    onRest: wheel.showResult,
  });

  // A change of answers remounts the TimeBox, so its countdown starts anew even towards the same
  // end.
  return (
    <>
      <TimeBox
        key={answers}
        end={end}
        serverTimeOffset={serverTimeOffset}
        onEnd={wheel.handleTimeExpired}
      />
      <StyledImage
        url={look.wheelBackground || ImageUrls.SPIN_WHEEL_BACKGROUND}
        style="w-72 h-72 center-h"
      >
        <Animated.View style={turning}>
          <StyledImage url={look.wheel || ImageUrls.SPIN_WHEEL} style="w-[236px] h-[236px]" />
          {items.map((item, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a prize may stand here twice
            <Prize key={index} item={item} index={index} />
          ))}
        </Animated.View>
        <View style={tw.style('absolute inset-0 center-h')}>
          <StyledImage
            url={look.pointerImage || ImageUrls.SPIN_POINTER}
            style="w-[50px] h-[66px] -mt-4"
          />
        </View>
      </StyledImage>
      <GenericSpinBtn
        btnLabel={look.spinBtnLabel || 'Spin And Win'}
        onPress={wheel.inTime(wheel.fetchResult)}
        disabled={!maySpin && stage !== 'asked'}
        isBusy={stage === 'asked'}
      />
    </>
  );
}

/**
 * The places fit a wheel of 236 points and prizes of 62, so these sizes change only together with
 * them.
 */
const Prize = ({ item, index }: { item: SpinWheelItem; index: number }) => (
  <StyledImage url={item.itemIcon} style={['absolute w-[62px] h-[62px]', getPosition(index)]} />
);
