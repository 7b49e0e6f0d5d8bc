/*
 * Celebrates the purchase with the texts, pictures and button of the welcome back offer in the
 * gifting store. Without a congratulation section it falls back to the ordinary status of the
 * transaction. The wallet is asked to reload in both cases.
 */
import { Text, View } from 'react-native';
import { useVgStore } from '../../gifting/data/store';
import { WelcomeBackFrame } from '../../recharge/offers/WelcomeBackFrame';
import { StyledImage } from '../../ui/StyledImage';
import { tw } from '../../ui/tw';
import type { ResultProps } from '../status/PaymentTransactionFooter';
import { ResultPage } from '../status/ResultPage';
import { TransactionStatus } from '../status/TransactionStatus';
import { CongratsFooter } from './CongratsFooter';
import { useWalletReload } from './useWalletReload';

/** The returning user's pack is paid for. The sheet leaves the ground to it. */
export function WelcomeBackSuccess(props: ResultProps) {
  const offer = useVgStore(({ welcomeBack }) => welcomeBack);
  // Has to stay above the early return: the wallet is out of date with or without a section, and
  // React needs the same hooks in every render.
  useWalletReload();
  const section = offer?.congratsSection;
  // The fallback brings its own background and round corners, as the sheet draws none behind this
  // result.
  if (!section) {
    return (
      <View style={tw.style('grow shrink bg-background rounded-t-3xl')}>
        <TransactionStatus {...props} />
      </View>
    );
  }
  return (
    <WelcomeBackFrame colours={offer.backgroundGradient} badge={section.topImage}>
      <ResultPage
        footer={
          <CongratsFooter
            {...props}
            button={section.buttonMeta}
            referrer="Welcome Back Bottom Sheet"
            bgColour="success"
          />
        }
      >
        <Text style={tw.style('subHeadSemiBold text-darkPurpleBg text-center mt-8')}>
          {section.subtitle}
        </Text>
        <Text style={tw.style('title text-white text-center')}>{section.title}</Text>
        <StyledImage url={section.animationUrl} resizeMode="contain" style="w-30 h-30 my-3" />
        <Text style={tw.style('body2 text-white text-center')}>{section.descriptionText}</Text>
        <Text style={tw.style('body2 text-white text-center')}>{section.descriptionTextV2}</Text>
      </ResultPage>
    </WelcomeBackFrame>
  );
}
