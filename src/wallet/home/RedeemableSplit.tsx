/*
 * Shows two figures below the balance, the redeemable coins and the others, with an icon that
 * opens an explanation of the latter. All values come from the section. The only state kept here
 * is whether the explanation is open.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { numberWithCommas } from '../../app/format/numbers';
import { translate } from '../../app/texts';
import { Icon } from '../../ui/Icon';
import { ImageUrls } from '../../ui/ImageUrls';
import { ToolTip } from '../../ui/tooltips/ToolTip';
import { tw } from '../../ui/tw';
import type { OutflowSection } from '../types';

/** How much of the balance can be cashed out, and how much can't. */
export function RedeemableSplit({ data }: { data: OutflowSection }) {
  // The figures are shown as they come, and neither is subtracted from the other: 8400 and a
  // missing nonRedeemableBalance read "8,400" and "0".
  const { availableBalance, nonRedeemableBalance, nonRedeemableTooltip } = data;
  // The icon sets this, and onHideTooltip takes it back. Without that, a second press would set
  // true over true and the explanation wouldn't be mounted anew.
  const [isExplained, setIsExplained] = useState(false);
  // A section without an explanation shows no split at all, figures included. This stands after
  // useState because hooks may not be skipped between renders.
  if (!nonRedeemableTooltip) return null;

  return (
    <View style={tw.style('self-end mt-2 rounded-2xl bg-surface px-4 py-3 z-10')}>
      <Text style={tw.style('subHead text-right')}>
        {`${numberWithCommas(availableBalance ?? 0)} ${translate('redeemable')}`}
      </Text>
      <View style={tw.style('flex-row items-center justify-end mt-1')}>
        <Text style={tw.style('subHead')}>
          {`${numberWithCommas(nonRedeemableBalance ?? 0)} ${translate('nonRedeemable')}`}
        </Text>
        <Icon
          iconUrl={ImageUrls.I_ICON}
          iconSize="4"
          leftMargin="1"
          tintColor={tw.color('primary')}
          accessibilityLabel={translate('nonRedeemable')}
          hitSlop={{ top: 12, right: 12, bottom: 12, left: 12 }}
          onPress={() => setIsExplained(true)}
        />
      </View>
      {isExplained && (
        <ToolTip
          id="non-redeemable"
          text={nonRedeemableTooltip}
          textStyle="subHead"
          arrowDirection="top"
          arrowRightPosition={4}
          containerStyle="top-full right-0 w-56 mt-1"
          onHideTooltip={() => setIsExplained(false)}
        />
      )}
    </View>
  );
}
