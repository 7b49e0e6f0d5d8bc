/*
 * Draws the running game as one block of header, board and footer, and stacks the panels over it.
 * Whether a panel is open comes from two places: the purchase and leave banners follow the shared
 * store, while the FAQs and the leaderboard are local state, switched by callbacks handed to the
 * children. The same flags decide what is drawn and how many panels the tap shield is told of, so
 * a new panel of this kind belongs in both.
 */
import { useEffect, useState } from 'react';
import { ScrollView } from 'react-native';
import { useOrientation } from '../../app/hooks/useOrientation';
import { useTapShield } from '../../ui/modals/ModalTapShield';
import { useMuteChoice } from '../sounds/muteChoice';
import { GreedyFooterBar } from './board/GreedyFooterBar';
import { GreedyGameBoard } from './board/GreedyGameBoard';
import { StepOnboardingBanner } from './demo/StepOnboardingBanner';
import { useIsGameFullScreen } from './fullScreen';
import { GreedyLeaderBoardFAQ } from './leaderboard/GreedyLeaderBoardFAQ';
import { GreedyLeaderboard } from './leaderboard/GreedyLeaderboard';
import { CancelBid } from './panels/CancelBid';
import { FaqScreen } from './panels/FaqScreen';
import { GameBackground } from './panels/GameBackground';
import { GreedyGameHeader } from './panels/GreedyGameHeader';
import { LeaveNowBanner } from './panels/LeaveNowBanner';
import { PurchaseBanner } from './panels/PurchaseBanner';
import { RechargeBar } from './panels/RechargeBar';
import { SocialProofs } from './panels/SocialProofs';
import { ResultScreen } from './result/ResultScreen';
import { useGreedyGameStore, useShowing } from './showing';

/** What the player sees once the game and its document are there. */
export function GreedyGameBody({ onClose }: { onClose: () => void }) {
  const isFullScreen = useIsGameFullScreen();
  const { isLandscape } = useOrientation();
  // False as long as there is no game state, so the social proofs can already show on a full
  // screen then.
  const isResult = useGreedyGameStore(({ gameState }) => gameState?.phaseStatus === 'RESULT_PHASE');
  const isPurchaseBannerShown = useGreedyGameStore((game) => game.isPurchaseBannerShown);
  const isLeaveNowBannerShown = useGreedyGameStore((game) => game.isLeaveNowBannerShown);
  const [isFaqOpen, setIsFaqOpen] = useState(false);
  const [isLeaderboardOpen, setIsLeaderboardOpen] = useState(false);
  // Independent of the leaderboard's own flag: each close callback resets just its own panel.
  const [isLeaderboardFaqOpen, setIsLeaderboardFaqOpen] = useState(false);

  const { sounds } = useShowing();
  useEffect(() => {
    if (!isLeaderboardOpen) return;
    sounds.setMute();
    // Runs when the leaderboard closes and also when the body is unmounted with it open, so the
    // mute doesn't outlast it.
    return () => {
      // Read at this moment and not when the effect started, so that a choice made while the
      // boards were open counts.
      if (useMuteChoice.getState().isMuted === false) sounds.setUnmute();
    };
  }, [isLeaderboardOpen, sounds]);

  const panels = [
    isPurchaseBannerShown,
    isLeaderboardOpen,
    isLeaderboardFaqOpen,
    isFaqOpen,
    isLeaveNowBannerShown,
  ];
  // A count and not a yes or no: the leaderboard with its FAQ on top makes 2.
  useTapShield(panels.filter(Boolean).length);

  // Turning the phone changes what surrounds this block, so React mounts its parts anew and their
  // local state starts over.
  const game = (
    <>
      <GreedyGameHeader
        onClose={onClose}
        openFaq={() => setIsFaqOpen(true)}
        openLeaderboard={() => setIsLeaderboardOpen(true)}
      />
      {isFullScreen && !isResult && <SocialProofs />}
      <GreedyGameBoard />
      <GreedyFooterBar />
    </>
  );

  // Later ones lie on top.
  return (
    <GameBackground style="grow shrink overflow-hidden">
      {/* On a phone held sideways there is no room for all of it at a time. */}
      {isLandscape ? <ScrollView>{game}</ScrollView> : game}
      <RechargeBar />
      <CancelBid />
      <ResultScreen />
      {isPurchaseBannerShown && <PurchaseBanner />}
      {isLeaderboardOpen && (
        <GreedyLeaderboard
          close={() => setIsLeaderboardOpen(false)}
          openFaq={() => setIsLeaderboardFaqOpen(true)}
        />
      )}
      {isLeaderboardFaqOpen && (
        <GreedyLeaderBoardFAQ close={() => setIsLeaderboardFaqOpen(false)} />
      )}
      {isFaqOpen && <FaqScreen close={() => setIsFaqOpen(false)} />}
      <StepOnboardingBanner />
      {isLeaveNowBannerShown && <LeaveNowBanner />}
    </GameBackground>
  );
}
