import { createContext, type ReactNode, use, useEffect, useRef, useState } from 'react';
import { Animated, Modal, Pressable, StatusBar, Text, useAnimatedValue, View } from 'react-native';
import { translate } from '../../app/texts';
import { ModalTapShield, useTapShield } from '../modals/ModalTapShield';
import { type StyleInput, tw } from '../tw';
import { ARROW, type CoachMarkPosition, coachMarkPlace } from './coachMarkPlace';

interface ToolTipV2Props {
  isVisible?: boolean;
  /** What the hint explains. */
  children?: ReactNode;
  text?: string;
  /** Where the bubble stands. */
  position?: CoachMarkPosition;
  /** Moves a bubble above or below sideways, in points. Its arrow stays. */
  xCorrection?: number;
  /** For host screens whose places are measured from below the status bar. */
  statusBarAdjustment?: boolean;
  /** A tap beside it, or the hardware back button. */
  onClose?: () => void;
  /** A tap on the bubble or on what it explains. */
  onPress?: () => void;
  textStyle?: StyleInput;
  /** Of the dark layer. */
  containerStyle?: StyleInput;
  wrapperVewStyle?: StyleInput;
  /** Lies over it all: a button to skip, for instance. */
  extraChildren?: ReactNode;
}

const CopyContext = createContext(false);

/**
 * Whether the caller is the second drawing of what a hint explains. It looks and answers presses like
 * the first, and leaves to that what must happen once.
 */
export const useIsCopy = () => use(CopyContext);

const FADE_IN = 600;
const OUT_OF_VIEW = -1500;
const NOT_MEASURED = { x: 0, y: 0, width: 0, height: 0 };

// Four borders without anything between them meet in the middle: the white one is the arrow.
const arrow = { ...tw.style('absolute w-0 h-0 border-transparent'), borderWidth: ARROW };
const arrowSide = {
  bottom: 'borderBottomColor',
  top: 'borderTopColor',
  left: 'borderLeftColor',
  right: 'borderRightColor',
} as const;

/** Darkens the screen but for one element, and says in a bubble what that is for. */
export function ToolTipV2({
  isVisible = false,
  children,
  text,
  position = 'bottom',
  xCorrection = 0,
  statusBarAdjustment = false,
  onClose,
  onPress,
  textStyle,
  containerStyle,
  wrapperVewStyle,
  extraChildren,
}: ToolTipV2Props) {
  useTapShield(isVisible);
  const wrapper = useRef<View>(null);
  const [anchor, setAnchor] = useState(NOT_MEASURED);
  const [bubble, setBubble] = useState({ width: 0, height: 0 });

  const opacity = useAnimatedValue(0);
  useEffect(() => {
    if (!isVisible) return;
    opacity.setValue(0);
    Animated.timing(opacity, { toValue: 1, duration: FADE_IN, useNativeDriver: true }).start();
  }, [isVisible, opacity]);

  function measureAnchor() {
    wrapper.current?.measureInWindow((x, y, width, height) => setAnchor({ x, y, width, height }));
  }

  const raisedBy = statusBarAdjustment ? (StatusBar.currentHeight ?? 0) : 0;
  const place = coachMarkPlace(position, anchor, bubble, xCorrection);

  return (
    <>
      <View
        ref={wrapper}
        collapsable={false}
        style={tw.style(wrapperVewStyle)}
        onLayout={measureAnchor}
      >
        {children}
      </View>
      <Modal
        transparent
        visible={isVisible}
        supportedOrientations={['portrait', 'landscape']}
        onRequestClose={() => onClose?.()}
      >
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={translate('close')}
          style={tw.style('absolute inset-0')}
          onPress={() => onClose?.()}
          // What has slid or scrolled to its place since was never laid out anew.
          onLayout={measureAnchor}
        />
        <Animated.View
          pointerEvents="box-none"
          style={[tw.style('absolute inset-0', { top: -raisedBy }), { opacity }]}
        >
          <View
            pointerEvents="none"
            style={tw.style('absolute inset-0 bg-[#0009]', { top: raisedBy }, containerStyle)}
          />
          <Pressable
            style={tw.style('absolute', place.bubble)}
            onPress={() => onPress?.()}
            onLayout={({ nativeEvent: { layout } }) => setBubble(layout)}
          >
            <View style={[arrow, { [arrowSide[position]]: 'white' }, place.arrow]} />
            <Text
              style={tw.style(
                'captionLight text-center text-black bg-white',
                'w-[180px] p-2 rounded overflow-hidden',
                textStyle,
              )}
            >
              {text}
            </Text>
          </Pressable>
          <Pressable
            style={tw.style('absolute center-v', {
              left: anchor.height ? anchor.x : OUT_OF_VIEW,
              top: anchor.y,
              width: anchor.width,
              height: anchor.height,
            })}
            onPress={() => onPress?.()}
          >
            <CopyContext value={true}>{children}</CopyContext>
          </Pressable>
        </Animated.View>
        {extraChildren}
        <ModalTapShield />
      </Modal>
    </>
  );
}
