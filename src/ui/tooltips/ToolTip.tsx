import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { useTapShield } from '../modals/ModalTapShield';
import type { Color } from '../theme';
import { type StyleInput, tw } from '../tw';
import { setClicked } from './toolTipRecords';
import { useToolTip } from './useToolTip';

interface ToolTipProps {
  /** Names the record that counts the showings. */
  id?: string;
  text?: string;
  /** The most showings. */
  count?: number;
  /** In seconds; -1 never hides it. */
  timeOut?: number;
  onHideTooltip?: () => void;
  /** Shows the hint from the first drawing on. */
  toolTipActive?: boolean;
  /** Shows an active hint until it is dismissed, however often it was shown. */
  persistent?: boolean;
  arrowDirection?: 'top' | 'bottom';
  /** Of an arrow at the bottom: from the left, in per cent of the width. */
  arrowBias?: number;
  /** Of an arrow on top: from the right, in steps of the style function. */
  arrowRightPosition?: number;
  textStyle?: StyleInput;
  backgroundColor?: Color;
  /** Places the hint beside what it explains. */
  containerStyle?: StyleInput;
  children?: (dismiss: () => void) => ReactNode;
}

export function ToolTip({
  id,
  text,
  count,
  timeOut = 8,
  onHideTooltip,
  toolTipActive = false,
  persistent = false,
  arrowDirection = 'bottom',
  arrowBias = 80,
  arrowRightPosition = 2,
  textStyle = 'body2Bold',
  backgroundColor = 'primary',
  containerStyle,
  children,
}: ToolTipProps) {
  const { showToolTip, setShowToolTip } = useToolTip(
    id,
    timeOut,
    count,
    true,
    onHideTooltip,
    toolTipActive,
    persistent,
  );

  function dismiss() {
    setClicked(id).catch(() => {});
    setShowToolTip(false);
  }

  if (!showToolTip) return null;
  const isOnTop = arrowDirection === 'top';
  return (
    <View style={tw.style('absolute z-10', containerStyle)}>
      <View
        style={tw.style(
          `absolute w-[10px] h-[10px] bg-${backgroundColor}`,
          isOnTop ? `-top-[5px] right-${arrowRightPosition}` : `-bottom-[5px] left-[${arrowBias}%]`,
          { transform: [{ rotate: '45deg' }] },
        )}
      />
      {!!text && (
        <View
          style={tw.style(
            `rounded-lg px-3 py-2 bg-${backgroundColor}`,
            isOnTop && 'absolute min-w-full flex-row flex-wrap justify-center',
          )}
        >
          <Text style={tw.style(textStyle, 'shrink text-center text-black')}>{text}</Text>
        </View>
      )}
      {children && <Pressables>{children(dismiss)}</Pressables>}
    </View>
  );
}

/** The second of two taps on a button in the hint would press what that has covered. */
function Pressables({ children }: { children: ReactNode }) {
  useTapShield();
  return children;
}
