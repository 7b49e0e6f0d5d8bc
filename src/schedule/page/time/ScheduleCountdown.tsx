/*
 * Draws the time left as a row of boxes, one for each unit that timeUnits returns, with colons
 * between them. The boxes are memoised on plain values, so a tick redraws just those whose values
 * changed.
 */
import { Fragment, memo } from 'react';
import { Text, View } from 'react-native';
import { tw } from '../../../ui/tw';
import { timeUnits } from './shownTime';

interface TimeBoxProps {
  heading: string;
  value: number;
  /**
   * Set when the time left is exactly 0, which colours the digits of all boxes.
   */
  isUp: boolean;
}

/**
 * Pads to two digits: 5 becomes 05, while 123 stays as it is.
 */
const TimeBox = memo(({ heading, value, isUp }: TimeBoxProps) => (
  <View style={tw.style('items-center gap-1')}>
    <Text style={tw.style('caption text-disabled')}>{heading}</Text>
    <View style={tw.style('center-h min-w-14 rounded-lg bg-surface px-2 py-2')}>
      <Text style={tw.style('heading', isUp && 'text-error')}>
        {String(value).padStart(2, '0')}
      </Text>
    </View>
  </View>
));

/** In milliseconds. */
export const ScheduleCountdown = ({ timeLeft }: { timeLeft: number }) => (
  <View style={tw.style('flex-row justify-center items-end gap-2')}>
    {Object.entries(timeUnits(timeLeft)).map(([heading, value], place) => (
      <Fragment key={heading}>
        {place > 0 && <Text style={tw.style('heading text-disabled pb-2')}>:</Text>}
        <TimeBox heading={heading} value={value} isUp={timeLeft === 0} />
      </Fragment>
    ))}
  </View>
);
