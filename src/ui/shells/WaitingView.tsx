import { useWindowDimensions } from 'react-native';
import { LoadingScreen } from '../LoadingScreen';

/** The loading image alone, over whatever the host shows behind the root view. */
export function WaitingView() {
  const { width, height } = useWindowDimensions();
  return <LoadingScreen bgColor="transparent" extraStyle={['flex-none', { width, height }]} />;
}
