/*
 * Lists the saved methods under a heading for each type and lets the user remove them. The hook
 * owns the list and the removal; this component holds only the step of the dialog. A row's button
 * sets that step, and `RemovalDialog` moves it on, clears it and calls `remove`.
 */
import { useState } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { ErrorHandler } from '../../app/errors/ErrorHandler';
import { Toast } from '../../app/host/Toast';
import { aboveHomeBar } from '../../ui/aboveHomeBar';
import { LoadingScreen } from '../../ui/LoadingScreen';
import { MemberErrorScreen } from '../../ui/MemberErrorScreen';
import { tw } from '../../ui/tw';
import { GENERIC_ERROR } from '../constants';
import { NothingThere } from './NothingThere';
import { RemovalDialog, type RemovalStep } from './RemovalDialog';
import { SavedItem } from './SavedItem';
import { type SavedToken, TokenType } from './savedMethods';
import { useSavedMethods } from './useSavedMethods';

/**
 * The order here is the order on screen. A method whose type is missing here would not be shown.
 */
const sections = [
  { type: TokenType.CARD, heading: 'Cards' },
  { type: TokenType.UPI, heading: 'UPI' },
  { type: TokenType.WALLET, heading: 'Wallet' },
];

/** What the user has paid with, and can have forgotten. */
export function ManagePaymentsBody() {
  const { methods, loading, error, reload, remove } = useSavedMethods();
  // Null means no dialog; `isAsked` then tells the offer from the question.
  const [step, setStep] = useState<RemovalStep | null>(null);

  function openOptions(token: SavedToken) {
    // A token without an id never reaches the dialog, since the id is what a removal goes by. The
    // user gets a toast instead, and the error is reported.
    if (token.tokenId) return setStep({ token, isAsked: false });
    Toast.show(GENERIC_ERROR, Toast.SHORT);
    ErrorHandler.reportStringError(
      'Error while deleting saved payment methods, token is not present for the saved item',
    );
  }

  // The error comes first, so it is shown even if a list is there; an empty list is judged only
  // once loading has ended.
  if (error)
    return <MemberErrorScreen loginReason="Log in to see what you pay with" onRefresh={reload} />;
  if (loading || !methods) return <LoadingScreen />;
  if (!methods.length) return <NothingThere text="No Saved Payment Method" />;
  return (
    <>
      <ScrollView {...aboveHomeBar} contentContainerStyle={tw.style('px-4 pb-6')}>
        {sections.map(({ type, heading }) => {
          const rows = methods.filter(({ token }) => token.tokenType === type);
          // A type without rows loses its heading too.
          if (!rows.length) return null;
          return (
            <View key={type}>
              <Text style={tw.style('body1 mt-6 mb-1')}>{heading}</Text>
              {rows.map(({ token, ...row }) => (
                <SavedItem key={token.tokenId} {...row} onMore={() => openOptions(token)} />
              ))}
            </View>
          );
        })}
      </ScrollView>
      <RemovalDialog step={step} setStep={setStep} remove={remove} />
    </>
  );
}
