import { atom, useAtomValue } from 'jotai';
import { type ReactNode, useMemo } from 'react';
import { Pressable, View } from 'react-native';
import type { RechargeOption } from '../../app/rechargeOption';
import { Icon } from '../../ui/Icon';
import { ImageUrls } from '../../ui/ImageUrls';
import { LinearGradientBg } from '../../ui/LinearGradientBg';
import { type StyleInput, tw } from '../../ui/tw';
import type { RechargeViewMeta } from '../types';
import { selectedRechargeAtom } from '../values';
import { RechargePackBackgroundSVG } from './drawings/RechargePackBackgroundSVG';
import { SelectedRechargePackBackgroundSVG } from './drawings/SelectedRechargePackBackgroundSVG';
import type { PackActions } from './usePackActions';

/** What the list tells each of its tiles, whatever their layout. */
export interface CoinItemProps {
  item: RechargeOption;
  actions: PackActions;
  viewMeta: RechargeViewMeta;
  isFlashSale: boolean;
  socialProof?: string;
  isRechargeBlocked: boolean;
  isVgScreen: boolean;
  rechargeCoinTestId: string;
}

interface PackTileProps extends CoinItemProps {
  /** The pack has a button of its own, so a tap beside it picks nothing. */
  hasButton?: boolean;
  style: StyleInput;
  lockStyle: StyleInput;
  children: ReactNode;
}

/** The frame of every pack: what a tap does, and how a picked, locked or blocked one looks. */
export function PackTile({
  item,
  actions,
  viewMeta: { newColorThemes },
  isFlashSale,
  isRechargeBlocked,
  rechargeCoinTestId,
  hasButton = false,
  style,
  lockStyle,
  children,
}: PackTileProps) {
  const isPicked = useIsPicked(item.optionId);
  const isLocked = Boolean(item.productDisabled) && !isRechargeBlocked;
  const isWhole = isLocked || !hasButton;
  const press = isLocked ? actions.explainLock : actions.pick;

  return (
    <Pressable
      testID={rechargeCoinTestId}
      // One piece for screen readers, or a disabled one, would take the button on it along.
      accessible={isWhole}
      accessibilityRole={isWhole ? 'button' : undefined}
      accessibilityState={{ selected: isPicked }}
      disabled={isWhole && isRechargeBlocked}
      onPress={isWhole ? () => press(item) : undefined}
      style={tw.style('rounded-lg overflow-hidden', isRechargeBlocked && 'opacity-50', style)}
    >
      {newColorThemes && <RechargePackBackgroundSVG isFlashSale={isFlashSale} />}
      {newColorThemes && isPicked && (
        <SelectedRechargePackBackgroundSVG isFlashSale={isFlashSale} />
      )}
      {children}
      {!newColorThemes && isPicked && (
        <View
          pointerEvents="none"
          style={tw.style('absolute inset-0 rounded-lg border-2 border-white')}
        />
      )}
      {isLocked && (
        <LinearGradientBg
          horizontal
          gradientBgColor={['black', 'black']}
          gradientOpacity={[0.3, 1]}
          pointerEvents="none"
          style={tw.style('absolute inset-0 items-end p-2', lockStyle)}
        >
          <Icon iconUrl={ImageUrls.LOCK_ICON} iconSize="7" />
        </LinearGradientBg>
      )}
    </Pressable>
  );
}

/** Each tile follows its own pack, so that a new pick draws two of them again. */
function useIsPicked(optionId: string) {
  const isPicked = useMemo(
    () => atom((get) => get(selectedRechargeAtom)?.optionId === optionId),
    [optionId],
  );
  return useAtomValue(isPicked);
}
