/*
 * Shows a bar at the lower edge that says the balance is low and leads to a recharge screen. Two
 * things work together: a flag in the store that says the player is to be told, and a comparison
 * of the balance with the chosen chip. This component lowers the flag, by hand or once the coins
 * suffice, and doesn't raise it.
 */
import { useEffect } from 'react';
import { Text, View } from 'react-native';
import { RoutesList } from '../../../app/router/paths';
import { addReferrer } from '../../../app/router/referrer';
import { screenPath } from '../../../app/router/screenPath';
import { useOpenScreen } from '../../../app/router/useOpenScreen';
import { translate } from '../../../app/texts';
import { Button } from '../../../ui/Button';
import { Icon } from '../../../ui/Icon';
import { ImageUrls } from '../../../ui/ImageUrls';
import { tw } from '../../../ui/tw';
import { useGreedyBalance } from '../balance';
import { useIsGameFullScreen } from '../fullScreen';
import { useGreedyGameStore, useShowing } from '../showing';

/** Leads whoever has too few coins to more. */
export function RechargeBar() {
  const { store } = useShowing();
  const isFullScreen = useIsGameFullScreen();
  const openScreen = useOpenScreen();
  const isTold = useGreedyGameStore(({ isBalanceLow }) => isBalanceLow);
  const chip = useGreedyGameStore(({ selectedAmount }) => selectedAmount);
  // With 50 coins a chip of 100 is too much, while a chip of 50 can still be paid. No chosen chip
  // counts as 0, so a balance of 0 isn't short then.
  const isShort = useGreedyBalance() < (chip ?? 0);

  const close = () => store.setState({ isBalanceLow: false });
  // Whoever has bought or won coins, or took a smaller chip, isn't told again before they run short.
  useEffect(() => {
    // Hiding the bar alone wouldn't do: with the flag still up, it would return by itself at the
    // next shortage.
    if (isTold && !isShort) store.setState({ isBalanceLow: false });
  }, [isTold, isShort, store]);

  if (!isTold) return null;
  // In full screen the wallet opens as a screen, otherwise the recharge list does.
  const { FULLSCREEN_WALLET_CHEERS, BOTTOMSHEET_RECHARGE_LIST } = RoutesList;
  return (
    <View
      style={tw.style(
        'absolute inset-x-0 bottom-0 flex-row items-center gap-4 px-4 py-1.5 bg-blueGreedy',
      )}
    >
      <Text style={tw.style('subHeadBold text-white flex-1')}>You have low balance</Text>
      <Button
        text={translate('recharge')}
        bgColour="white"
        textColor="blueGreedy"
        containerStyle="px-4"
        onClick={() =>
          openScreen(
            screenPath(isFullScreen ? FULLSCREEN_WALLET_CHEERS : BOTTOMSHEET_RECHARGE_LIST) +
              addReferrer('greedy_game'),
          )
        }
      />
      <Icon
        iconUrl={ImageUrls.CLOSE}
        iconSize="4"
        accessibilityLabel="Close the low balance message"
        hitSlop={16}
        onPress={close}
      />
    </View>
  );
}
