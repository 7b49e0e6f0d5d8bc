/*
 * Puts the date picker into the sheet that a form gives it and prints what it reports. PickerPage
 * feeds each reported date back in as the picker's initialValue, counts the reports, and disables
 * Set while the wheels turn or an error text stands. The gallery entries differ just in the props
 * they pass to that page.
 */
import dayjs from 'dayjs';
import { useState } from 'react';
import { Text, View } from 'react-native';
import { Button } from '../../src/ui/Button';
import { DateTimePicker, type DateTimePickerProps } from '../../src/ui/picker/DateTimePicker';
import { tw } from '../../src/ui/tw';

/**
 * onChange is left out because the page needs it for its own state. The other callbacks remain
 * open to the caller, and as the props are spread last, passing onTurning or setError would cut
 * the page's own handler off and with it the lock on Set.
 */
interface PageProps extends Omit<DateTimePickerProps, 'onChange'> {
  title: string;
  format: string;
}

/** The picker as the forms show it: in a sheet with a title, an error line and the chosen date. */
function PickerPage({ title, format, initialValue = new Date(), ...props }: PageProps) {
  // Only the first initialValue counts. The default new Date() is evaluated on each render, but
  // useState ignores it after the first.
  const [date, setDate] = useState(initialValue);
  const [reports, setReports] = useState(0);
  const [error, setError] = useState('');
  const [isTurning, setIsTurning] = useState(false);
  // Undefined until Set is pressed. It then holds the date of that moment, and further turns of
  // the wheels leave it alone.
  const [set, setSet] = useState<Date>();
  return (
    <View style={tw.style('flex-1 justify-end bg-black')}>
      <View style={tw.style('bg-darkTertiaryBackground rounded-t-2xl px-4 pt-6 pb-8')}>
        <Text style={tw.style('title text-center mb-2')}>{title}</Text>
        <Text style={tw.style('caption text-error text-center mb-4')}>{error}</Text>
        <DateTimePicker
          initialValue={date}
          onChange={(changed) => {
            setDate(changed);
            setReports(reports + 1);
          }}
          onTurning={setIsTurning}
          setError={setError}
          listItemStyle={tw.style('body2Bold')}
          {...props}
        />
        <Text style={tw.style('body2 text-center mt-6')}>{dayjs(date).format(format)}</Text>
        <Text style={tw.style('caption text-disabled text-center mt-1')}>Reports: {reports}</Text>
        <Button
          text="Set"
          disabled={isTurning || error !== ''}
          onClick={() => setSet(date)}
          containerStyle="mt-4"
        />
        <Text style={tw.style('caption text-disabled text-center mt-1')}>
          Set: {set ? dayjs(set).format(format) : 'nothing'}
        </Text>
      </View>
    </View>
  );
}

const DAY = 'DD/MM/YYYY';
const MOMENT = 'ddd, D MMM YYYY hh:mm A';

/**
 * Months count from zero, so new Date(2001, 2, 31) is 31 March, a day that many other months lack.
 * The event limits start on the full hour: opened at 14:37, the picker runs from 14:00 today to
 * 14:00 fifteen days on, so the default value of now lies inside. The reminder's 19:30 fits its
 * five-minute steps.
 */
export default {
  'Date of birth': () => (
    <PickerPage title="Date of birth" format={DAY} initialValue={new Date(2001, 2, 31)} />
  ),
  'Date of birth, typed': () => <PickerPage title="Date of birth" format={DAY} enableTyping />,
  'Event time': () => (
    <PickerPage
      title="Select Event Time"
      format={MOMENT}
      mode="datetime"
      minimumDate={dayjs().startOf('hour').toDate()}
      maximumDate={dayjs().startOf('hour').add(15, 'day').toDate()}
    />
  ),
  'Event time, typed': () => (
    <PickerPage title="Select Event Time" format={MOMENT} mode="datetime" enableTyping />
  ),
  'Time on a 24-hour clock': () => (
    <PickerPage
      title="Daily reminder"
      format="HH:mm"
      mode="time"
      is24Hour
      minuteInterval={5}
      initialValue={dayjs().hour(19).minute(30).toDate()}
    />
  ),
};
