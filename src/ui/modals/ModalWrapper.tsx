import { type ReactNode, use, useRef, useState } from 'react';
import { Animated, type LayoutChangeEvent, Modal, Pressable, View } from 'react-native';
import { isNotchIphone } from '../../app/device';
import { translate } from '../../app/texts';
import { AT_THE_BOTTOM, AT_THE_HOME_BAR, NOWHERE, SafeAreaEdges } from '../safeAreaEdges';
import type { Color } from '../theme';
import { tw } from '../tw';
import { useSlide } from '../useSlide';
import { ModalTapShield, useTapShield } from './ModalTapShield';

interface OpenModalProps {
  children?: ReactNode;
  /**
   * Called when the modal has slid out. The owner then stops showing it. Without it the user can't
   * send it away.
   */
  closeModal?: () => void;
  /** Called when the user sends the modal away, before it slides out. */
  onLeave?: () => void;
  /** Of the backdrop. */
  backgroundColor?: Color;
  onShow?: () => void;
  /** Draws inside the current screen instead of in a window of its own. */
  useView?: boolean;
}

export interface ModalWrapperProps extends OpenModalProps {
  visible: boolean;
}

/** How far down the notch, or else the clock, of an iPhone may reach. */
const TOP_BAR = isNotchIphone ? 62 : 20;

/** Content that rises from the lower edge of the screen while the screen behind it darkens. */
export function ModalWrapper({ visible, ...props }: ModalWrapperProps) {
  // Each opening starts from nothing, whatever the last one was doing when it ended.
  return visible ? <OpenModal {...props} /> : null;
}

function OpenModal({
  children,
  closeModal,
  onLeave,
  backgroundColor = 'surface',
  onShow,
  useView = false,
}: OpenModalProps) {
  const {
    offset,
    presence,
    display,
    pointerEvents,
    resize,
    leave: slideOut,
  } = useSlide(() => closeModal?.());
  function leave() {
    if (!closeModal) return;
    onLeave?.();
    slideOut();
  }

  useTapShield();

  const area = useRef<View>(null);
  const width = useRef(0);
  const [areaTop, setAreaTop] = useState(0);
  const [reachesTop, setReachesTop] = useState(false);
  function measure({ nativeEvent: { layout } }: LayoutChangeEvent) {
    // Other content rises anew; a turned phone shows the same one in another width.
    resize(layout.height, layout.width === width.current);
    width.current = layout.width;
    // The content itself is still on its way.
    area.current?.measureInWindow((_x, top) => {
      setAreaTop(top);
      setReachesTop(top + layout.y < TOP_BAR);
    });
  }

  const around = use(SafeAreaEdges);
  const isInSafeArea = useView && (around === NOWHERE || around === AT_THE_HOME_BAR);
  const edges = isInSafeArea ? around : reachesTop ? undefined : AT_THE_BOTTOM;

  const layers = (
    <>
      <Animated.View
        style={[
          tw.style(
            'absolute inset-0',
            // The page's colours may reach up beside the notch, out of the safe area.
            isInSafeArea && areaTop < TOP_BAR && { top: -areaTop },
            `bg-${backgroundColor}`,
          ),
          { opacity: Animated.multiply(presence, 0.7) },
        ]}
      />
      <Pressable
        ref={area}
        accessibilityRole="button"
        accessibilityLabel={translate('close')}
        testID="modal-backdrop"
        disabled={!closeModal}
        style={tw.style('flex-1')}
        onPress={leave}
      />
      <Animated.View
        style={[
          tw.style('shrink'),
          { display, pointerEvents, transform: [{ translateY: offset }] },
        ]}
        onLayout={measure}
      >
        <SafeAreaEdges value={edges}>{children}</SafeAreaEdges>
      </Animated.View>
      <ModalTapShield />
    </>
  );

  if (useView) return <View style={tw.style('absolute inset-0')}>{layers}</View>;
  return (
    <Modal
      transparent
      // Without these an iPhone turns upright to show it, whatever screen is behind.
      supportedOrientations={['portrait', 'landscape']}
      onShow={onShow}
      onRequestClose={leave}
    >
      {layers}
    </Modal>
  );
}
