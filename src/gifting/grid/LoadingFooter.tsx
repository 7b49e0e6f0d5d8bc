import { ActivityIndicator } from 'react-native';
import { theme } from '../../ui/theme';
import { tw } from '../../ui/tw';
import { useVgStore } from '../store';

/** Below the last gift while more are on their way. */
export function LoadingFooter() {
  const isLoading = useVgStore((state) => state.fetchMoreLoading);
  return isLoading && <ActivityIndicator color={theme.colors.primary} style={tw.style('py-3')} />;
}
