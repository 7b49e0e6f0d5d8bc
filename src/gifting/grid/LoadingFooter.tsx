import { ActivityIndicator, View } from 'react-native';
import { theme } from '../../ui/theme';
import { tw } from '../../ui/tw';
import { useVgStore } from '../data/store';

/**
 * Below the last gift while more may come. Its height stays: a list whose content shrinks or grows
 * near its end asks for the next page, and would never stop asking while the servers fail.
 */
export function LoadingFooter() {
  const isLoading = useVgStore((state) => state.fetchMoreLoading);
  return (
    <View style={tw.style('center-h h-11')}>
      {isLoading && <ActivityIndicator color={theme.colors.primary} />}
    </View>
  );
}
