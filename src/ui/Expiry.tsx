import { Text, View } from 'react-native';
import { Icon } from './Icon';
import { ImageUrls } from './ImageUrls';
import { Timer, type TimerProps } from './Timer';
import { type StyleInput, tw } from './tw';

interface ExpiryProps extends Pick<TimerProps, 'withoutSuffix' | 'onEnd'> {
  /** Milliseconds since 1970, by the device's clock. */
  expiresAt?: number;
  /** Stands there where nothing runs out. */
  text?: string;
  hasClock?: boolean;
  /** Of the clock and the text, as in CSS. */
  color?: string;
  style?: StyleInput;
  textStyle?: StyleInput;
}

/** A clock, and how long something lasts. */
export function Expiry({
  expiresAt,
  text,
  hasClock = true,
  color = 'white',
  style,
  textStyle = 'caption',
  ...countdown
}: ExpiryProps) {
  return (
    <View style={tw.style('flex-row items-center', style)}>
      {hasClock && <Icon iconUrl={ImageUrls.CLOCK_ICON} iconSize="3" tintColor={color} />}
      {expiresAt ? (
        <Timer
          {...countdown}
          // A countdown keeps the end that it began with.
          key={expiresAt}
          expirationTime={expiresAt}
          timerOffset={0}
          textStyle={[textStyle, { color }]}
        />
      ) : (
        !!text && (
          <Text numberOfLines={1} style={tw.style('ml-1 shrink', textStyle, { color })}>
            {text}
          </Text>
        )
      )}
    </View>
  );
}
