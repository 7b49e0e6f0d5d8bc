import { Text, TouchableOpacity, View } from 'react-native';
import { useCurrency } from '../../app/hooks/useCurrency';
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
  const { referrer } = useReferrer();
  const { push } = useHistory();

  return (
    <View style={tw.style('flex-row items-center px-4 py-3 gap-2')}>
      <TouchableOpacity
        accessibilityRole="button"
        activeOpacity={0.8}
        onPress={() => push(RoutesList.BOTTOMSHEET_VG_FEED_LEADERBOARD)}
        style={tw.style('flex-row items-center h-8 px-2 mr-auto rounded-full bg-surface')}
      >
        <Icon iconUrl={ImageUrls.GOLDEN_TROPHY} iconSize="5" rightMargin="1" />
        <Text style={tw.style('caption2Bold')}>Supporters</Text>
      </TouchableOpacity>
      <Balance name={inFlowCurrencyName} />
      <RechargeButton referrer={`${referrer}_recharge_button`} isFeedVg style="px-2.5 bg-surface" />
    </View>
  );
}
