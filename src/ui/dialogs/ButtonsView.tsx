/*
 * Draws a row of buttons and keeps their actions from overlapping. A press goes through a guard
 * that lets one action run at a time, and the index of its button is held in state meanwhile. That
 * index puts a spinner in the running button and disables the whole row until the action has
 * settled.
 */
import { useState } from 'react';
import { ActivityIndicator, type ColorValue, View } from 'react-native';
import { useOneAtATime } from '../../app/hooks/useOneAtATime';
import { Button } from '../Button';
import { Icon } from '../Icon';
import { type StyleInput, tw } from '../tw';

export interface DialogButton {
  /**
   * Also the React key and the accessibility label, so titles must differ within a row.
   */
  title: string;
  /** While its promise runs, no button of the row takes a press. */
  onPress?: () => unknown;
  disabled?: boolean;
  btnStyle?: StyleInput;
  titleStyle?: StyleInput;
  loaderColor?: ColorValue;
  postfixIcon?: string;
  postfixIconColor?: ColorValue;
}

/** The buttons of a dialog, side by side. */
export function ButtonsView({ buttons }: { buttons?: readonly DialogButton[] }) {
  // Null when nothing runs. Compare it with null and not by truthiness, since the first button has
  // index 0.
  const [running, setRunning] = useState<number | null>(null);

  // The state alone can't stop a second tap that comes before the next drawing, because the
  // buttons are still enabled then; the hook has to.
  const press = useOneAtATime(async (index: number, action: DialogButton['onPress']) => {
    setRunning(index);
    try {
      // A missing action, or one that returns no promise, frees the row again almost at once. An
      // action that throws before its first await is caught here as well.
      await action?.();
    } catch {
      // The action tells of its own failure; the user may try again.
    }
    setRunning(null);
  });

  // Has to stay below the hooks, which must run in the same order on every drawing.
  if (!buttons?.length) return null;
  return (
    <View style={tw.style('flex-row gap-3')}>
      {buttons.map(({ title, onPress, disabled = false, ...button }, index) => {
        // With `running` at 1 in a row of three, buttons 0 and 2 are disabled and dimmed, while
        // button 1 is disabled but keeps its full opacity under the spinner.
        const isRunning = index === running;
        const isDisabled = disabled || running !== null;
        return (
          <Button
            key={title}
            text={isRunning ? '' : title}
            accessibilityLabel={title}
            disabled={isDisabled}
            onClick={() => press(index, onPress)}
            bgColour="lightBlack"
            disabledBgColour="lightBlack"
            textColor="white"
            disabledTextColour="white"
            // With another height the whole dialog would slide in again.
            containerStyle={['flex-1 h-12 rounded-xl', isDisabled && !isRunning && 'opacity-50']}
            style={button.btnStyle}
            textStyle={['shrink leading-4', button.titleStyle]}
          >
            {isRunning && <ActivityIndicator color={button.loaderColor ?? 'white'} />}
            {button.postfixIcon && (
              <Icon
                iconUrl={button.postfixIcon}
                tintColor={button.postfixIconColor}
                iconSize="4"
                leftMargin="1"
              />
            )}
          </Button>
        );
      })}
    </View>
  );
}
