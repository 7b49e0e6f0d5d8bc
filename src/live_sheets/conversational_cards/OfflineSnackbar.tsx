/*
 * Shows a bar with a retry button when the phone is offline. It is placed absolutely at its
 * parent's bottom edge, so it covers the card without changing the tray's height.
 */
import { Text, View } from 'react-native';
import { translate } from '../../app/texts';
import { Button } from '../../ui/Button';
import { tw } from '../../ui/tw';

export function OfflineSnackbar({ onRetry }: { onRetry: () => void }) {
  return (
    <View
      style={tw.style('absolute inset-x-0 bottom-0 between-h rounded-lg bg-surface pl-4 pr-2 py-1')}
    >
      <Text style={tw.style('subHead text-white shrink')}>No internet connection</Text>
      <Button
        text={translate('retry')}
        bgColour="transparent"
        textColor="secondary"
        onClick={onRetry}
      />
    </View>
  );
}
