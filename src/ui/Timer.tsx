/*
 * Sets an optional component and the running text in a row. The countdown's own props pass
 * untouched to `CountdownText`, so this component holds no state and its container isn't drawn
 * again with each second.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { type Countdown, CountdownText } from './CountdownText';
import { type StyleInput, tw } from './tw';

export interface TimerProps extends Countdown {
  leftComponent?: ReactNode;
  containerStyle?: StyleInput;
  textStyle?: StyleInput;
}

/** A live countdown. Only its text draws again while it runs. */
export function Timer({ leftComponent, containerStyle, textStyle, ...countdown }: TimerProps) {
  return (
    <View style={tw.style('flex-row items-center', containerStyle)}>
      {leftComponent}
      <CountdownText {...countdown} style={textStyle} />
    </View>
  );
}
