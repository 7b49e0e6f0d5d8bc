/*
 * Puts a short error text over a button that hands its press to `onRetry`; it keeps no state, so
 * the list takes it away once the next fetch clears `nextPageError`.
 */
import { Text, View } from 'react-native';
import { translate } from '../../app/texts';
import { Button } from '../Button';
import { tw } from '../tw';

/** Stands below the rows that are there, or beside them. */
export function NextPageError({ onRetry }: { onRetry: () => void }) {
  return (
    <View style={tw.style('self-center items-center gap-2 p-4')}>
      <Text style={tw.style('subHead text-disabled text-center max-w-40')}>
        {translate('genericError')}
      </Text>
      <Button
        text={translate('refresh')}
        onClick={onRetry}
        bgColour="surface"
        textColor="white"
        containerStyle="min-w-24"
      />
    </View>
  );
}
