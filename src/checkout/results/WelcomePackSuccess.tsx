/*
 * Congratulates with the title, picture and button of the welcome offer in the gifting store, or
 * shows the ordinary status if the offer has no congratulation section. The wallet reload is asked
 * for before that choice, so it happens either way.
 */
import { Text } from 'react-native';
import { useVgStore } from '../../gifting/data/store';
import { StyledImage } from '../../ui/StyledImage';
import { tw } from '../../ui/tw';
import type { ResultProps } from '../status/PaymentTransactionFooter';
import { ResultPage } from '../status/ResultPage';
import { TransactionStatus } from '../status/TransactionStatus';
import { CongratsFooter } from './CongratsFooter';
import { congratsLines } from './congratsLines';
import { useWalletReload } from './useWalletReload';

/** The new user's first pack is paid for. */
export function WelcomePackSuccess(props: ResultProps) {
  const offer = useVgStore(({ welcomePack }) => welcomePack);
  useWalletReload();
  const section = offer?.congratsSection;
  if (!section) return <TransactionStatus {...props} />;
  // With 500 coins, a rewardValue of 80 and the texts "_ coins" and "_ extra", congratsLines gives
  // "500 coins + \n10 extra". A rewardValue below 8 rounds down to 0 and leaves out the second
  // part.
  return (
    <ResultPage
      footer={
        <CongratsFooter
          {...props}
          button={section.buttonMeta}
          referrer="Welcome Pack Bottom Sheet"
          bgColour="yellow"
        />
      }
    >
      <Text style={tw.style('title text-yellow text-center')}>{section.title}</Text>
      <StyledImage url={section.animationUrl} resizeMode="stretch" style="w-40 h-40 my-4" />
      <Text style={tw.style('body1 text-white text-center')}>{congratsLines(offer)}</Text>
    </ResultPage>
  );
}
