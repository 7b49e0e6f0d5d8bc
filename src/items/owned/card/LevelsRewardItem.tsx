import { memo } from 'react';
import { Text, TouchableOpacity, View } from 'react-native';
import { Expiry } from '../../../ui/Expiry';
import { StyledImage } from '../../../ui/StyledImage';
import { tw } from '../../../ui/tw';
import type { UserItemEntry } from '../../types';
import { getCTA } from './cardButton';
import { cardFacts } from './cardFacts';
import { ItemAction, type ItemActions } from './ItemAction';
import { SummaryAction } from './SummaryAction';

interface LevelsRewardItemProps extends ItemActions {
  item: UserItemEntry;
  /** Shows what the entry holds, not what of its kind is in use. */
  isStoreItem?: boolean;
  /** In the summary: what a tap on the card does. */
  rewardRedirection?: (item: UserItemEntry) => void;
  /** On a tab: what a tap on the card does. */
  toggleRewardPopup?: (item: UserItemEntry) => void;
  isActive?: boolean;
  /** The item in use must stay. */
  canNotSwitch?: boolean;
}

/** An owned item or a reward to collect. Three of them stand in a row. */
export const LevelsRewardItem = memo(function LevelsRewardItem({
  item,
  isStoreItem = false,
  rewardRedirection,
  toggleRewardPopup,
  isActive = false,
  canNotSwitch = false,
  ...actions
}: LevelsRewardItemProps) {
  const facts = cardFacts(item, isStoreItem);
  const onPress = rewardRedirection ?? toggleRewardPopup;
  const button = rewardRedirection ? undefined : getCTA(item, { isActive, canNotSwitch });

  return (
    // Three whole thirds can add up to more than the row, and the last card would leave it.
    <View style={tw.style('w-[33.3%] min-h-[200px] p-1')}>
      <View
        style={tw.style(
          'flex-1 rounded-2xl border overflow-hidden bg-surface',
          isActive ? 'border-banner' : 'border-surface',
        )}
      >
        <TouchableOpacity
          accessibilityRole={onPress ? 'button' : undefined}
          activeOpacity={0.8}
          disabled={!onPress}
          onPress={() => onPress?.(item)}
          style={tw.style('flex-1 items-center p-2', facts.isDim && 'opacity-50')}
        >
          <StyledImage url={facts.imageUrl} resizeMode="contain" style="w-16 h-16 mt-3 mb-2" />
          {!!facts.usesLeft && (
            <Text
              style={tw.style(
                'overlineBold text-white absolute top-2 right-2 px-1.5 py-0.5 rounded-full bg-white/10',
              )}
            >
              {facts.usesLeft}
            </Text>
          )}
          {!!facts.name && (
            <Text numberOfLines={1} style={tw.style('captionBold text-white')}>
              {facts.name}
            </Text>
          )}
          {!!facts.levelName && (
            <Text numberOfLines={1} style={tw.style('overline text-disabled')}>
              {facts.levelName}
            </Text>
          )}
          {!!facts.limit && (
            <Text numberOfLines={1} style={tw.style('overlineSemiBold text-yellow')}>
              {facts.limit}
            </Text>
          )}
          {Boolean(facts.expiresAt || facts.expiryText) && (
            <Expiry
              expiresAt={facts.expiresAt}
              text={facts.expiryText}
              hasClock={facts.hasClock}
              style="mt-1 mb-2"
              textStyle="overlineSemiBold"
            />
          )}
          {rewardRedirection && item.cta && <SummaryAction {...item} />}
        </TouchableOpacity>
        {!!button?.text && <ItemAction {...actions} item={item} button={button} />}
        {!!facts.lockUrl && (
          <View
            pointerEvents="none"
            style={tw.style('absolute top-9 self-center center-h w-9 h-9 rounded-full bg-black/60')}
          >
            <StyledImage url={facts.lockUrl} resizeMode="contain" style="w-5 h-5" />
          </View>
        )}
      </View>
    </View>
  );
});
