import { Text, View } from 'react-native';
import { Button } from '../../ui/Button';
import { Icon } from '../../ui/Icon';
import { ImageUrls } from '../../ui/ImageUrls';
import { StyledImage } from '../../ui/StyledImage';
import { tw } from '../../ui/tw';
import { EXTENSION_CTA, PlanType } from '../constants';
import { usePremiumPage } from '../usePremiumPage';
import { BANNER_DESC, CARD_CONFIG } from './cards';
import { StatusChip } from './StatusChip';
import { statusCard } from './statusPages';

/** The plan that the user has, as a card to be proud of. */
export function ActiveBanner({ onExtend }: { onExtend: () => void }) {
  const { subscriptionData, view } = usePremiumPage();
  const { subscription, upcomingSubscription } = subscriptionData;
  const { chip, validUntil, notice } = statusCard(subscriptionData, view);
  const isBlue = subscription?.planType === PlanType.BLUE;

  return (
    <View style={tw.style('min-h-50 p-4 rounded-2xl overflow-hidden')}>
      <StyledImage
        url={isBlue ? ImageUrls.ZUBI_PAYMENT_BANNER : ImageUrls.PLUS_BANNER_BG}
        resizeMode="stretch"
        style="absolute inset-0"
      />
      <View style={tw.style('flex-row justify-between items-start gap-2')}>
        <Text style={tw.style('heading shrink text-white')}>{subscription?.planInfo?.name}</Text>
        {chip && (
          <StatusChip
            {...chip}
            style={chip === CARD_CONFIG.UNDER_REVIEW && 'border border-white'}
          />
        )}
      </View>
      {validUntil ? (
        <Text style={tw.style('body2 mt-1 text-white')}>Valid until {validUntil}</Text>
      ) : null}
      {notice && (
        <View style={tw.style('flex-row items-start gap-2 mt-3')}>
          <Icon iconUrl={ImageUrls.ZUBI_ALERT_ICON} iconSize="5" />
          <Text style={tw.style('subHead flex-1 text-white')}>{notice}</Text>
        </View>
      )}
      {view.hasNextPlan && (
        <View style={tw.style('mt-auto pt-4')}>
          <View style={tw.style('flex-row items-center gap-2 pt-3 border-t border-white')}>
            <StatusChip {...CARD_CONFIG.UPCOMING} />
            <Text style={tw.style('body2Bold shrink text-white')}>
              {upcomingSubscription?.planInfo?.name}
            </Text>
          </View>
          <Text style={tw.style('subHead mt-1 text-white')}>{BANNER_DESC.UPCOMING_TEXT}</Text>
        </View>
      )}
      {view.allowUserToMakePayment && (
        <View style={tw.style('mt-auto pt-4')}>
          <Button
            text={EXTENSION_CTA.EXTEND_NOW}
            bgColour="white"
            textColor="black"
            containerStyle="self-start min-w-1/2 px-4 py-3 rounded-lg"
            onClick={onExtend}
          />
        </View>
      )}
    </View>
  );
}
