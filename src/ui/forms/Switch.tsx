import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Easing, Pressable, Text, useAnimatedValue, View } from 'react-native';
import { type StyleInput, tw } from '../tw';

export interface SwitchOption {
  key: string;
  name: string;
}

interface SwitchProps<Option extends SwitchOption> {
  switchOptions: readonly Option[];
  selected: { key: string };
  /** Gets the pressed option with its place. The owner answers with another `selected`. */
  onSelect?: (option: Option & { i: number }) => void;
  /** The option that the pill stands on at first. */
  selectedIndex?: number;
  /** The width of each option as far as it is known. What is measured is written into it. */
  tabWidths?: number[];
  containerStyle?: StyleInput;
  switchStyle?: StyleInput;
  txtStyle?: StyleInput;
  selectedTxtStyle?: StyleInput;
  renderActiveSwitchBg?: () => ReactNode;
}

/** A row of options with a white pill on the selected one. */
export function Switch<Option extends SwitchOption>({
  switchOptions,
  selected,
  onSelect,
  selectedIndex = 0,
  tabWidths,
  containerStyle,
  switchStyle,
  txtStyle,
  selectedTxtStyle,
  renderActiveSwitchBg,
}: SwitchProps<Option>) {
  // An owner that mounts the switch anew hands in the same list, and finds it measured.
  const [widths] = useState(() => tabWidths ?? []);
  const offset = useAnimatedValue(widthBefore(selectedIndex, widths));
  const place = switchOptions.findIndex(({ key }) => key === selected.key);

  // biome-ignore lint/correctness/useExhaustiveDependencies: only a selection moves the pill
  useEffect(() => {
    if (place < 0) return;
    Animated.timing(offset, {
      toValue: widthBefore(place, widths),
      duration: 150,
      easing: Easing.inOut(Easing.ease),
      useNativeDriver: true,
    }).start();
  }, [selected]);

  const option = 'center-h h-full px-3 rounded-full';
  return (
    <View
      style={tw.style(
        'flex-row self-center h-11 rounded-full bg-darkTertiaryBackground',
        containerStyle,
      )}
    >
      {switchOptions.map((item, i) => (
        <Pressable
          key={item.key}
          accessibilityRole="tab"
          accessibilityState={{ selected: i === place }}
          onLayout={({ nativeEvent }) => {
            widths[i] = nativeEvent.layout.width;
          }}
          onPress={() => onSelect?.({ ...item, i })}
          style={tw.style(option, switchStyle)}
        >
          <Text
            testID={`switch-button-${i}`}
            style={tw.style('subHeadSemiBold text-white', txtStyle)}
          >
            {item.name}
          </Text>
        </Pressable>
      ))}
      {place >= 0 && (
        <Animated.View
          testID="switch-pill"
          pointerEvents="none"
          style={[
            tw.style('absolute left-0 top-0 bg-white overflow-hidden', option, switchStyle),
            { transform: [{ translateX: offset }] },
          ]}
        >
          {renderActiveSwitchBg?.()}
          <Text style={tw.style('subHeadSemiBold text-black', selectedTxtStyle)}>
            {switchOptions[place]?.name}
          </Text>
        </Animated.View>
      )}
    </View>
  );
}

function widthBefore(place: number, widths: readonly number[]): number {
  return widths.slice(0, place).reduce((sum, width) => sum + width, 0);
}
