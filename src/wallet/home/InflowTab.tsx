/*
 * Shows a coin balance with a button for adding more. The button leads to the shop when buying is
 * possible, and otherwise opens a modal filled with what the section brought along. The label is
 * worked out once and used both above the balance and on the button.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { numberWithCommas } from '../../app/format/numbers';
import { useCurrency } from '../../app/hooks/useCurrency';
import { storeBillingAvailable } from '../../app/host/capabilities';
import { RoutesList } from '../../app/router/paths';
import { addReferrer } from '../../app/router/referrer';
import { screenPath } from '../../app/router/screenPath';
import { useOpenScreen } from '../../app/router/useOpenScreen';
import { translate } from '../../app/texts';
import { Button } from '../../ui/Button';
import { ImageUrls } from '../../ui/ImageUrls';
import { GenericModal } from '../../ui/modals/GenericModal';
import { tw } from '../../ui/tw';
import type { InflowSection } from '../types';
import { currencyLabel } from './currencyLabel';
import { WalletPillContainer } from './WalletPillContainer';

/** The coins that the user can spend, and the way to more of them. */
export function InflowTab({ data }: { data: InflowSection }) {
  // The default covers a section without modal data, so the modal gets an empty object and not
  // undefined.
  const { currency, totalBalance, isInflowCurrencyEnabled, redeemModalData = {} } = data;
  const [isModalOpen, setIsModalOpen] = useState(false);
  const openScreen = useOpenScreen();
  const label = currencyLabel(currency, useCurrency());

  function handleAddCheersCTA() {
    // Both must hold: the section has the currency enabled, and the host can bill through its
    // store. A missing isInflowCurrencyEnabled counts as not enabled and leads to the modal.
    if (isInflowCurrencyEnabled && storeBillingAvailable) {
      openScreen(screenPath(RoutesList.FULLSCREEN_WALLET_CHEERS) + addReferrer('wallet_main'));
    } else {
      setIsModalOpen(true);
    }
  }

  // A missing balance is drawn as 0. The modal stands beside the pill, not inside it, so it takes
  // no part in the pill's layout.
  return (
    <>
      <WalletPillContainer imageIcon={ImageUrls.CHEERS_STACK_LG}>
        <View style={tw.style('shrink')}>
          <Text style={tw.style('subHead opacity-50')}>{label}</Text>
          <Text style={tw.style('title')}>{numberWithCommas(totalBalance ?? 0)}</Text>
        </View>
        <Button
          text={`${translate('add')} ${label}`}
          bgColour="success"
          textColor="white"
          onClick={handleAddCheersCTA}
          containerStyle="px-3 rounded-lg shrink"
        />
      </WalletPillContainer>
      <GenericModal
        visible={isModalOpen}
        closeModal={() => setIsModalOpen(false)}
        data={redeemModalData}
      />
    </>
  );
}
