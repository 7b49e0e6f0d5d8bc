/*
 * Shows the balance of earned coins with a Redeem button, and decides what a press on it leads to.
 * Where redeeming is off, the press explains why in a modal fed by the section. Where it is on,
 * the next step comes from useCashoutRoad: a verified user goes straight to its screen, others
 * first see KYCInfoModal. The cash-out store is shared with RedeemStatus and the road, and is
 * filled by the request made on mount.
 */
import { useEffect, useState } from 'react';
import { Text, TouchableOpacity, View } from 'react-native';
import { numberWithCommas, writeRupees } from '../../app/format/numbers';
import { useCurrency } from '../../app/hooks/useCurrency';
import { useOneAtATime } from '../../app/hooks/useOneAtATime';
import { cameraModuleAvailable } from '../../app/host/capabilities';
import { translate } from '../../app/texts';
import { Icon } from '../../ui/Icon';
import { ImageUrls } from '../../ui/ImageUrls';
import { GenericModal } from '../../ui/modals/GenericModal';
import { tw } from '../../ui/tw';
import { useCashoutStore } from '../kyc/store';
import type { OutflowSection } from '../types';
import { WalletEventsTracking } from '../WalletEventsTracking';
import { currencyLabel } from './currencyLabel';
import { KYCInfoModal } from './KYCInfoModal';
import { RedeemableSplit } from './RedeemableSplit';
import { RedeemStatus } from './RedeemStatus';
import { useCashoutRoad } from './useCashoutRoad';
import { WalletPillContainer } from './WalletPillContainer';

/** The coins that the user has earned, and the way to turn them into money. */
export function OutflowTab({ data }: { data: OutflowSection }) {
  // The modal below is mounted even while it is hidden, so a section without redeemModalData gives
  // it an empty object.
  const { currency, availableBalance, balanceINR, redeemModalData = {} } = data;
  // The identity checks need photos.
  const isRedeemEnabled = data.isRedeemEnabled === true && cameraModuleAvailable;
  // Read through the hook, so the status row follows a change in the store. The press handler uses
  // getState() instead, because it needs the values of that moment.
  const kycVerified = useCashoutStore((state) => state.kycVerified);
  // One state for both messages, so they can never be open together.
  const [message, setMessage] = useState<'kyc' | 'options' | null>(null);
  const { findStep, openStep } = useCashoutRoad();
  const label = currencyLabel(currency, useCurrency());

  // Asked once per mount. If this fails, findStep asks again on the next press.
  useEffect(() => {
    useCashoutStore.getState().getRedeemStatus();
  }, []);

  const handleRedeemCTA = useOneAtATime(async () => {
    if (!isRedeemEnabled) {
      const status = useCashoutStore.getState();
      // Whoever is verified already gets neither the event nor the explanation, so the press ends
      // here.
      if (status.kycVerified) return;
      WalletEventsTracking.trackWalletRedeemOptions(status.kycStatus);
      setMessage('options');
      return;
    }
    // This may wait for the server. A null leaves the page as it is, since findStep has dealt with
    // that case.
    const step = await findStep();
    if (step?.kycVerified) {
      openStep(step);
    } else if (step) {
      // Sent when the sheet opens, before the user decides for or against "Verify". A missing
      // status is sent as an empty string.
      WalletEventsTracking.walletKycInitiateEvent(step.kycStatus ?? '', 'redeem_cta');
      setMessage('kyc');
    }
  });

  return (
    // Above the next section, into which the explanation may hang.
    <View style={tw.style('z-10')}>
      <WalletPillContainer imageIcon={ImageUrls.ZODA_STACK_LG}>
        <View style={tw.style('shrink')}>
          <Text testID="outflow-currency" style={tw.style('subHead opacity-50')}>
            {label}
          </Text>
          <Text style={tw.style('title')}>{numberWithCommas(availableBalance ?? 0)}</Text>
          {isRedeemEnabled && (
            <Text style={tw.style('subHeadBold text-[#E6B22C]')}>
              {writeRupees(balanceINR ?? 0)}
            </Text>
          )}
        </View>
        <TouchableOpacity
          accessibilityRole="button"
          onPress={handleRedeemCTA}
          hitSlop={{ top: 12, right: 16, bottom: 12, left: 16 }}
          style={tw.style('flex-row items-center')}
        >
          <Text style={tw.style('body2Bold', isRedeemEnabled ? 'text-success' : 'text-disabled')}>
            {translate('redeem')}
          </Text>
          {!isRedeemEnabled && <Icon iconUrl={ImageUrls.I_ICON} iconSize="4" leftMargin="1" />}
        </TouchableOpacity>
      </WalletPillContainer>
      <RedeemableSplit data={data} />
      {(isRedeemEnabled || kycVerified) && <RedeemStatus />}
      {message === 'kyc' && <KYCInfoModal onRequestClose={() => setMessage(null)} />}
      <GenericModal
        visible={message === 'options'}
        closeModal={() => setMessage(null)}
        data={redeemModalData}
      />
    </View>
  );
}
