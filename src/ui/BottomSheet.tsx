import { useAtomValue } from 'jotai';
import { type ReactNode, useEffect, useRef } from 'react';
import { Animated, Dimensions, Pressable, View } from 'react-native';
import { isNotchIphone } from '../app/device';
import { useOrientation } from '../app/hooks/useOrientation';
import { useBackHandler } from '../app/router/useBackHandler';
import { baseComponentDataAtom } from '../app/screenValues';
import { translate } from '../app/texts';
import { SideSheetHandle } from './SideSheetHandle';
import { AT_THE_BOTTOM, AT_THE_RIGHT, SafeAreaEdges } from './safeAreaEdges';
import { type StyleInput, tw } from './tw';
import { useSlide } from './useSlide';

export interface BottomSheetProps {
  children?: ReactNode;
  /** Content that may grow long needs a height here, or it leaves no clear area to tap. */
  style?: StyleInput;
  /** Of everything that the sheet covers, the clear area above it included. */
  containerStyle?: StyleInput;
  /**
   * Closes the sheet; false keeps it open, as during a payment, also when the phone turns. With
   * either, its owner also looks after the hardware back button.
   */
  handleEmptyArea?: (() => void) | false;
  /** Hears of the tap that closes the sheet before the sheet has slid out. */
  onLeaving?: () => void;
  /** Keeps the sheet open when the phone turns, though a tap above it may close it. */
  staysWhenTurned?: boolean;
  animationEnabled?: boolean;
  /** Stands on the upper edge of the sheet. */
  topComponent?: ReactNode;
  /** The least height, in steps of 4 points. */
  customHeight?: number;
  testID?: string;
}

/** Holds a screen that the host shows over its own: from below, or from the right in landscape. */
export function BottomSheet({
  children,
  style,
  containerStyle,
  handleEmptyArea,
  onLeaving,
  staysWhenTurned = handleEmptyArea === false,
  animationEnabled = false,
  topComponent,
  customHeight,
  testID,
}: BottomSheetProps) {
  const { height, width, isLandscape } = useOrientation();
  const hasEmptyArea = !useAtomValue(baseComponentDataAtom)?.shouldRemoveExtraTapableArea;
  const { closeAction } = useBackHandler({ registerBackHandler: handleEmptyArea === undefined });
  const slide = useSlide(() => (handleEmptyArea || closeAction)(), animationEnabled);
  function startLeaving() {
    onLeaving?.();
    slide.leave();
  }
  const leave = handleEmptyArea === false ? undefined : startLeaving;

  useEffect(() => {
    if (staysWhenTurned) return;
    const turning = Dimensions.addEventListener('change', ({ window }) => {
      if (window.width > window.height) closeAction();
    });
    return () => turning.remove();
  }, [closeAction, staysWhenTurned]);

  const reachedEdges = isLandscape ? AT_THE_RIGHT : AT_THE_BOTTOM;
  const steps = customHeight || Math.min(height / 8, 90);
  const homeBar = isNotchIphone && hasEmptyArea ? 6 : 0;

  // Whatever stands on the sheet leaves with it, also when it came late.
  const lengths = useRef({ top: 0, sheet: 0 });
  function measure(part: 'top' | 'sheet', length: number) {
    lengths.current[part] = length;
    const { top, sheet } = lengths.current;
    if (sheet) slide.resize(top + sheet);
  }

  const slid = animationEnabled && {
    display: slide.display,
    pointerEvents: slide.pointerEvents,
    transform: [isLandscape ? { translateX: slide.offset } : { translateY: slide.offset }],
  };

  return (
    <View testID={testID} style={tw.style('flex-1', isLandscape && 'flex-row', containerStyle)}>
      {hasEmptyArea && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={translate('close')}
          testID="bottomsheet-empty-area-tap"
          style={tw.style('flex-1')}
          onPress={leave}
        />
      )}
      {!isLandscape && (
        <Animated.View
          style={slid}
          onLayout={({ nativeEvent: { layout } }) => measure('top', layout.height)}
        >
          {topComponent}
        </Animated.View>
      )}
      <Animated.View
        onLayout={({ nativeEvent: { layout } }) =>
          measure('sheet', isLandscape ? layout.width : layout.height)
        }
        style={[
          tw.style(
            // Shrinks, so that content longer than the screen scrolls instead of leaving it.
            'shrink bg-background rounded-t-3xl overflow-hidden',
            { minHeight: (steps + homeBar) * 4 },
            style,
            // The handle hangs outside.
            isLandscape && [
              'h-full min-h-0 max-h-full rounded-tr-none overflow-visible',
              { width: width / 2 },
            ],
            !hasEmptyArea && 'flex-1 min-h-0 max-h-full',
          ),
          slid,
        ]}
      >
        {isLandscape && leave && <SideSheetHandle windowWidth={width} onPress={leave} />}
        {/* Between the screen and a sheet at its side there is no room for it. */}
        {isLandscape && topComponent}
        <SafeAreaEdges value={hasEmptyArea ? reachedEdges : undefined}>{children}</SafeAreaEdges>
      </Animated.View>
    </View>
  );
}
