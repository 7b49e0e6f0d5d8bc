/*
 * Lays out three things in a row: a button to the supporters' leaderboard, the balance and the
 * recharge button. The referrer of the current route is passed on to the recharge sheet with a
 * suffix, so the sheet can tell which feed the user came through.
 */
import { Text, TouchableOpacity, View } from 'react-native';
import { useCurrency } from '../../app/hooks/useCurrency';
import { useOneAtATime } from '../../app/hooks/useOneAtATime';
import { RoutesList } from '../../app/router/paths';
import { useHistory } from '../../app/router/Router';
import { useReferrer } from '../../app/router/referrer';
import { Icon } from '../../ui/Icon';
import { ImageUrls } from '../../ui/ImageUrls';
import { tw } from '../../ui/tw';
import { Balance } from './Balance';
import { RechargeButton } from './RechargeButton';

/** Tops the gift tray of a short video. */
export function HeaderVideoFeed() {
  const { inFlowCurrencyName } = useCurrency();
  // A route with referrer=feed gives feed_recharge_button; one without a referrer gives
  // unknown_recharge_button, as the tests expect.
  const { referrer } = useReferrer();
  const { push } = useHistory();
  // The guard keeps a quick second press from pushing the leaderboard twice.
  const openSupporters = useOneAtATime(() => push(RoutesList.BOTTOMSHEET_VG_FEED_LEADERBOARD));

  return (
    <View style={tw.style('flex-row items-center px-4 py-3 gap-2')}>
      <TouchableOpacity
        accessibilityRole="button"
        activeOpacity={0.8}
        onPress={openSupporters}
        // Where many coins need the room, the text wraps out of sight and the trophy stays.
        style={tw.style(
          'shrink center-h flex-wrap gap-y-2 h-8 px-2 py-1.5 mr-auto rounded-full bg-surface overflow-hidden',
        )}
      >
        <Icon iconUrl={ImageUrls.GOLDEN_TROPHY} iconSize="5" rightMargin="1" />
        <Text style={tw.style('caption2Bold')}>Supporters</Text>
      </TouchableOpacity>
      <Balance name={inFlowCurrencyName} style="shrink-0 flex-col items-end" />
      <RechargeButton referrer={`${referrer}_recharge_button`} isFeedVg style="px-2.5 bg-surface" />
    </View>
  );
}
