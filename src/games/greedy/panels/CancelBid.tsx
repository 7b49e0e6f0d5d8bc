/*
 * Offers a bar with a running progress bar and a cancel button once the waiting phase begins and
 * the player has bids. CancelBid mounts a fresh Withdrawal for each game, which keeps two states:
 * whether the offer stands, and how far the request has come. The bar shows while either asks for
 * it, so a request outlives the offer's time. A successful withdrawal ends in a disclaimer or in
 * nothing, as the texts say; a refused one ends in a toast.
 */
import { useEffect, useState } from 'react';
import { ActivityIndicator, Text, View } from 'react-native';
import { useOneAtATime } from '../../../app/hooks/useOneAtATime';
import { Toast } from '../../../app/host/Toast';
import { translate } from '../../../app/texts';
import { Button } from '../../../ui/Button';
import { ImageUrls } from '../../../ui/ImageUrls';
import { ProgressBar } from '../../../ui/ProgressBar';
import { theme } from '../../../ui/theme';
import { tw } from '../../../ui/tw';
import { isTheirs, withdrawBids } from '../bids';
import { type GreedyDocument, useGreedyDocument } from '../document';
import { useGreedyGameStore, useShowing } from '../showing';
import { useGreedyGameTrackingEvent } from '../tracking';

/** Lets players withdraw their bids for a moment after the bidding. */
export function CancelBid() {
  const texts = useGreedyDocument().document.cancelBidMeta;
  const gameId = useGreedyGameStore(({ gameState }) => gameState?.gameId);
  // What was offered or done in one game is over with the next.
  return texts && gameId ? <Withdrawal key={gameId} texts={texts} /> : null;
}

function Withdrawal({ texts }: { texts: NonNullable<GreedyDocument['cancelBidMeta']> }) {
  const { store } = useShowing();
  const { trackUserAction } = useGreedyGameTrackingEvent();
  const isWaiting = useGreedyGameStore(
    ({ gameState }) => gameState?.phaseStatus === 'WAITING_PHASE',
  );
  const bids = useGreedyGameStore(({ biddingAmounts }) => biddingAmounts);
  // Milliseconds for the progress bar to fill. A missing time and a time of 0 both become 4000,
  // because of the || operator.
  const time = useGreedyGameStore(({ gameState }) => gameState?.config?.bidCancelTime || 4000);
  const [isOffered, setIsOffered] = useState(false);
  // Goes from open to sent on a tap, then to withdrawn if a disclaimer is due, or else back to
  // open.
  const [step, setStep] = useState<'open' | 'sent' | 'withdrawn'>('open');

  // A bid of the last moment may yet be refused.
  useEffect(() => {
    // Runs again when the bids change during the wait: if the only bid is refused, the count falls
    // from 1 to 0 and the offer goes. Outside the waiting phase it leaves the offer as it is.
    if (isWaiting) setIsOffered(Object.keys(bids.biddings).length > 0);
  }, [isWaiting, bids]);

  const withdraw = useOneAtATime(async () => {
    trackUserAction('Tap Cancel');
    // Set before the request, so that the button is disabled and shows a spinner, and the bar
    // stays even if the progress bar ends meanwhile.
    setStep('sent');
    const answer = await withdrawBids(store);
    // Asked after the await, because things may have changed while the answer was on its way.
    if (!isTheirs(store)) return;
    if (!answer.isWithdrawn) {
      // By now the bar may be gone, and the game as well.
      Toast.show(answer.message, Toast.LONG);
      // If the time has run out by now, this also removes the bar; otherwise the player can try
      // again.
      setStep('open');
    } else if (texts.showCancelDisclaimer) {
      setStep('withdrawn');
    } else {
      // Both are needed: with the offer left standing the bar would stay until its time is up, and
      // with the step left at sent it would stay with its spinner.
      setIsOffered(false);
      setStep('open');
    }
  });

  // Comes before the check of the offer, so the disclaimer remains after the time is up. It goes
  // when the next game's key replaces this component.
  if (step === 'withdrawn') {
    return (
      <View style={tw.style(BAR, 'items-center gap-1')}>
        <Text style={tw.style('body2Bold text-white text-center')}>
          {texts.cancelDisclaimerHeading}
        </Text>
        <Text style={tw.style('subHead text-white text-center')}>{texts.cancelDisclaimerText}</Text>
      </View>
    );
  }
  // The answer is waited for, however long it takes.
  if (!isOffered && step === 'open') return null;
  return (
    <View style={tw.style(BAR, 'gap-2')}>
      <View>
        <Text style={tw.style('body2Bold text-white')}>{texts.heading}</Text>
        <Text style={tw.style('subHead text-white')}>{texts.text}</Text>
      </View>
      <View style={tw.style('flex-row items-center gap-4')}>
        <View style={tw.style('flex-1')}>
          <ProgressBar
            startPercentage={0}
            percentage={100}
            duration={time}
            background={{ bgColor: 'purpleGreedy', style: 'h-[11px]' }}
            progress={{ url: ImageUrls.GREEDY_PROGRESS_BAR, style: 'h-[5px]' }}
            onEnd={() => setIsOffered(false)}
          />
        </View>
        <Button
          text={step === 'sent' ? '' : translate('cancel')}
          accessibilityLabel={translate('cancel')}
          disabled={step === 'sent'}
          bgColour="transparent"
          disabledBgColour="transparent"
          textColor="greedyGamePink"
          containerStyle="min-w-20 min-h-8 py-1 border border-greedyGamePink"
          onClick={withdraw}
        >
          {step === 'sent' && <ActivityIndicator color={theme.colors.greedyGamePink} />}
        </Button>
      </View>
    </View>
  );
}

const BAR = 'absolute inset-x-0 bottom-0 px-4 py-3 rounded-t-2xl bg-blueGreedy';
