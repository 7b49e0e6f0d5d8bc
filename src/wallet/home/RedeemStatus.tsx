/*
 * Draws a row with the state of the identity checks, using texts from the cash-out store. Until
 * the user is verified, a press sends an event, looks up the step through useCashoutRoad and opens
 * it. OutflowTab starts the request that fills the store, so this row asks for nothing until it is
 * pressed.
 */
import { Text, TouchableOpacity, View } from 'react-native';
import { useOneAtATime } from '../../app/hooks/useOneAtATime';
import { Icon } from '../../ui/Icon';
import { ImageUrls } from '../../ui/ImageUrls';
import { tw } from '../../ui/tw';
import { useCashoutStore } from '../kyc/store';
import { WalletEventsTracking } from '../WalletEventsTracking';
import { useCashoutRoad } from './useCashoutRoad';

/** How far the user has come with the identity checks. A press opens the next one. */
export function RedeemStatus() {
  // Missing after a failed first request. The row then stays away until a later request brings
  // texts.
  const texts = useCashoutStore((state) => state.redeemPillData);
  const kycVerified = useCashoutStore((state) => state.kycVerified);
  const { findStep, openStep } = useCashoutRoad();
  // The hooks stand above the early return below, because React needs them in the same order on
  // every render.
  const goOn = useOneAtATime(async () => {
    // Taken before findStep, which may ask the server and change the store: the event tells the
    // status at the time of the press.
    const { kycStatus } = useCashoutStore.getState();
    WalletEventsTracking.walletKycInitiateEvent(kycStatus ?? '', 'kyc_cta');
    const step = await findStep();
    if (step) openStep(step);
  });

  // A step that this version doesn't know has no texts.
  if (!texts?.primaryText) return null;
  // A verified user keeps the row as a plain statement that can't be pressed. The part with the
  // arrow is left out when secondaryText is an empty string.
  return (
    <TouchableOpacity
      accessibilityRole="button"
      disabled={kycVerified}
      onPress={goOn}
      style={tw.style('between-h mt-2 gap-2 rounded-2xl bg-surface px-4 py-3')}
    >
      <View style={tw.style('flex-row items-center shrink')}>
        <Icon
          iconUrl={kycVerified ? ImageUrls.VERIFIED : ImageUrls.VERIFICATION_PENDING}
          iconSize="5"
          rightMargin="2"
        />
        <Text
          testID="kyc-verification-modal-text"
          style={tw.style('subHead shrink', kycVerified ? 'text-success' : 'text-disabled')}
        >
          {texts.primaryText}
        </Text>
      </View>
      {texts.secondaryText !== '' && (
        <View style={tw.style('flex-row items-center')}>
          <Text style={tw.style('subHeadBold text-secondary')}>{texts.secondaryText}</Text>
          <Icon iconUrl={ImageUrls.CHEVRON_RIGHT} iconSize="4" leftMargin="1" />
        </View>
      )}
    </TouchableOpacity>
  );
}
