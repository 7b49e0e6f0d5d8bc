/*
 * Lays out a prize from top to bottom: the time left to claim it, the server's texts, the time
 * until the next spin, a row of rewards and the button. Each part before the rewards appears only
 * if the game carries its value. The two countdowns report back to the wheel, one when the claim
 * time ends and one when the next game is due, while the button's label and action come from
 * useResultButton.
 */
import { useSetAtom } from 'jotai';
import { useEffect } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { useLocation } from '../../../app/router/Router';
import { PaymentScreenMode } from '../../../recharge/enums';
import { Timer } from '../../../ui/Timer';
import { tw } from '../../../ui/tw';
import { reloadWalletAtom } from '../../../wallet/values';
import { inColor, useSpinWheelDocument } from '../document';
import { GenericSpinBtn } from '../GenericSpinBtn';
import { TimeBox } from '../TimeBox';
import type { SpinWheelGame } from '../types';
import type { SpinWheel } from '../useSpinWheel';
import { useExitEvent } from '../useSpinWheelEvents';
import { SpinWheelReward } from './SpinWheelReward';
import { shopAt } from './shops';
import { useResultButton } from './useResultButton';

interface ResultProps {
  /** Another one needs another of these. */
  data: SpinWheelGame;
  wheel: SpinWheel;
}

/** What the player has won, and how they get it. */
export function Result({ data, wheel }: ResultProps) {
  // answers grows with each 'show' event and is the key of both countdowns. A new answer therefore
  // mounts them afresh, even when the end times are the same as before.
  const { serverTimeOffset, answers } = wheel.state;
  // Each level may be missing from the answer. The empty object lets the checks below simply leave
  // out what is not there.
  const { config, messages, result } = data.gameMeta ?? {};
  const colors = useSpinWheelDocument().look.resultScreenMeta ?? {};
  // The label follows from the game alone. The press is wrapped in wheel.inTime further down, so
  // the action does not reach the button directly.
  const button = useResultButton(data);
  useExitEvent('Exit Rewards Screen', data.gameId);
  useWalletBelow();

  return (
    <>
      {config?.rewardClaimExpirationTimestamp ? (
        <TimeBox
          key={answers}
          end={config.rewardClaimExpirationTimestamp}
          serverTimeOffset={serverTimeOffset}
          onEnd={wheel.handleTimeExpired}
        />
      ) : null}
      <View style={tw.style('w-[216px] items-center gap-1')}>
        {!!messages?.title && (
          <Text style={tw.style('title text-white text-center', inColor(colors.titleColor))}>
            {messages.title}
          </Text>
        )}
        {!!messages?.subTitle && (
          <Text style={tw.style('subHead text-white text-center', inColor(colors.subTitleColor))}>
            {messages.subTitle}
          </Text>
        )}
        {config?.gameEndTimestamp ? (
          <View style={tw.style('flex-row px-3 py-1 rounded-full bg-black/30')}>
            <Text style={tw.style('caption text-white', inColor(colors.nextRoundColor))}>
              Time left for next spin
            </Text>
            <Timer
              key={answers}
              expirationTime={config.gameEndTimestamp}
              timerOffset={serverTimeOffset}
              separator=":"
              showHourMinSec
              textStyle={['captionBold text-white', inColor(colors.nextRoundTimerColor)]}
              onEnd={wheel.fetchNextGame}
            />
          </View>
        ) : null}
      </View>
      <ScrollView
        horizontal
        bounces={false}
        showsHorizontalScrollIndicator={false}
        style={tw.style('grow-0 max-w-full')}
        contentContainerStyle={tw.style('px-4 gap-3')}
      >
        {result?.rewards?.map((reward) => (
          <SpinWheelReward key={reward.rewardId} reward={reward} />
        ))}
      </ScrollView>
      <GenericSpinBtn {...button} onPress={wheel.inTime(button.onPress)} />
    </>
  );
}

/** A wallet that lies below still shows the coins from before the prize. */
function useWalletBelow() {
  // Both wheel paths listed in shops have the mode WALLET. Any other path falls back to the live
  // room, whose mode is VG, and nothing is reloaded there.
  const isOverWallet = shopAt(useLocation().pathname).mode === PaymentScreenMode.WALLET;
  const reloadWallet = useSetAtom(reloadWalletAtom);
  // Runs when the result is mounted, and again only if the path changes to or from a wallet one.
  useEffect(() => {
    if (isOverWallet) reloadWallet(true);
  }, [isOverWallet, reloadWallet]);
}
