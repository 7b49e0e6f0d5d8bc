/*
 * Puts together the page on which a user proves a phone number: the form, and above it the sheet
 * with the countries. The state of the check comes from one hook, and both parts change it through
 * the same `act`. Once the check has ended, the hook's callback opens the status page with the
 * result in its path.
 */
import { useState } from 'react';
import { Keyboard, View } from 'react-native';
import { RoutesList } from '../../app/router/paths';
import { useHistory, useLocation } from '../../app/router/Router';
import { addReferrer, useReferrer } from '../../app/router/referrer';
import { screenPath } from '../../app/router/screenPath';
import { JSON_STORE_KEYS } from '../../ui/documents/documentKeys';
import { useJsonStore } from '../../ui/documents/useJsonStore';
import { Header } from '../../ui/Header';
import { useTapShield } from '../../ui/modals/ModalTapShield';
import { SafeAreaViewWrapper } from '../../ui/SafeAreaViewWrapper';
import { Status } from '../../ui/status/Status';
import { tw } from '../../ui/tw';
import type { UserVerificationFlowScreen } from '../../wallet/enums';
import { CashoutVerificationDescription } from './CashoutVerificationDescription';
import { CountrySheet } from './CountrySheet';
import type { CountryGroup } from './countries';
import { usePhoneCheck } from './usePhoneCheck';

/** Some money moves only for users whose phone number is verified. */
export function CashoutVerificationScreen() {
  const history = useHistory();
  const { referrer } = useReferrer();
  // Whoever opens this page may say what the check is for. Without that the flow is undefined, and
  // the check runs all the same.
  const { state } = useLocation<{ flowScreen?: UserVerificationFlowScreen } | undefined>();
  // Loaded by the page and not by the sheet, so the list can be there before the sheet is first
  // opened.
  const countries = useJsonStore<CountryGroup[]>(JSON_STORE_KEYS.COUNTRY_DATA);
  const [isSheetOpen, setIsSheetOpen] = useState(false);
  // Kept here because the sheet is unmounted on closing; the text is still there when it opens
  // again.
  const [searchText, setSearchText] = useState('');
  useTapShield(isSheetOpen);

  const { check, act } = usePhoneCheck(state?.flowScreen, (isVerified) => {
    const status = isVerified ? Status.SUCCESS : Status.FAILURE;
    const path =
      screenPath(RoutesList.CASHOUT_VERIFICATION_STATUS, { status }) + addReferrer(referrer);
    // Back from a failure the user tries again.
    const open = isVerified ? history.replace : history.push;
    // The state goes along so that the status page knows the flow, too. After a success this page
    // is replaced, so going back doesn't lead to a finished check.
    open(path, state);
  });

  return (
    <SafeAreaViewWrapper>
      <View style={tw.style('flex-1 bg-background')}>
        <Header />
        <CashoutVerificationDescription
          check={check}
          act={act}
          openBottomSheet={() => {
            // The number field may still have the keyboard open, which would take room from the
            // sheet.
            Keyboard.dismiss();
            setIsSheetOpen(true);
          }}
        />
        {isSheetOpen && (
          <CountrySheet
            document={countries}
            searchText={searchText}
            onSearch={setSearchText}
            onPick={(country) => {
              // The sheet only reports the choice, so closing it is up to this page.
              act({ type: 'pick country', country });
              setIsSheetOpen(false);
            }}
            onClose={() => setIsSheetOpen(false)}
          />
        )}
      </View>
    </SafeAreaViewWrapper>
  );
}
