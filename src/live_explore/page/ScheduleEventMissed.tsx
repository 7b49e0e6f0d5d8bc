/*
 * Shows a message and a picture under a header. The message comes with the navigation that opens
 * the page and not from a request.
 */
import { Text, View } from 'react-native';
import { useLocation } from '../../app/router/Router';
import { Header } from '../../ui/Header';
import { ImageUrls } from '../../ui/ImageUrls';
import { BlackPage } from '../../ui/shells/BlackPage';
import { CachedSvgUri } from '../../ui/svg/CachedSvgUri';
import { tw } from '../../ui/tw';

/** In place of a scheduled live stream that will not take place. */
export function ScheduleEventMissed() {
  // Opened by its path alone the page has no state; the text is then empty and the picture still
  // shows.
  const { state } = useLocation<{ message?: string } | undefined>();
  return (
    <BlackPage>
      <Header />
      <View style={tw.style('flex-1 center-v gap-8 px-6 pb-12')}>
        <Text style={tw.style('heading text-center')}>{state?.message}</Text>
        <CachedSvgUri uri={ImageUrls.EVENT_MISSED} width={160} height={160} />
      </View>
    </BlackPage>
  );
}
