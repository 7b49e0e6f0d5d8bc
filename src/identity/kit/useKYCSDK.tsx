import type { ComponentType } from 'react';
import { type ThemeName, ThemeProvider } from '../../ui/themed/ThemeProvider';
import { AadhaarWebView } from './esign/AadhaarWebView';
import { ESign } from './esign/ESign';
import type { KitServices } from './KitServices';
import { KYCVerification } from './pan/KYCVerification';
import { FaceVerification } from './selfie/FaceVerification';
import { TranslationProvider } from './useTranslation';

interface KitOptions extends KitServices {
  theme?: ThemeName;
  /** Gives the text of a key. Without it each text shows its key. */
  translate?: (key: string) => string;
}

/**
 * Makes the screens that check who a person is: the PAN card, a selfie, and the signature by
 * Aadhaar. They lead on to each other, and each takes the place of the one before. Not a hook,
 * whatever its name: call it once, outside of any component.
 */
export function useKYCSDK({ theme = 'dark', translate, ...services }: KitOptions) {
  const inKit = (Screen: ComponentType<KitServices>) => () => (
    <ThemeProvider theme={theme}>
      <TranslationProvider translate={translate}>
        <Screen {...services} />
      </TranslationProvider>
    </ThemeProvider>
  );
  return {
    KYCVerification: inKit(KYCVerification),
    FaceVerification: inKit(FaceVerification),
    AadhaarWebView: inKit(AadhaarWebView),
    ESign: inKit(ESign),
  };
}
