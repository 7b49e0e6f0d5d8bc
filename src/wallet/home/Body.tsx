/*
 * Loads the wallet and draws its sections one below the other, each through ComponentMapper. A
 * successful load also passes through keepBalances. The same reload serves the error screen and
 * both ways of noticing a payment, so the page is brought up to date by one path.
 */
import { useEffect } from 'react';
import { ScrollView } from 'react-native';
import { useFetchData } from '../../app/hooks/useFetchData';
import { onPayment } from '../../app/host/onPayment';
import { aboveHomeBar } from '../../ui/aboveHomeBar';
import { LoadingScreen } from '../../ui/LoadingScreen';
import { MemberErrorScreen } from '../../ui/MemberErrorScreen';
import { tw } from '../../ui/tw';
import { useReloadWhenPaid } from '../useReloadWhenPaid';
import { ComponentMapper } from './ComponentMapper';
import { keepBalances, loadWallet } from './loadWallet';
import { useOpeningEvents } from './useOpeningEvents';

/** The sections that the server wants shown, in its order. */
export function Body() {
  const { loading, error, data, reload } = useFetchData(loadWallet, {
    onSuccessCall: keepBalances,
    onMountCallWithResponse: useOpeningEvents(),
  });
  useReloadWhenPaid(reload);
  // What onPayment returns becomes the effect's cleanup, run before another reload is registered
  // and when the page goes away.
  useEffect(() => onPayment(reload), [reload]);

  // Asked before loading, so an error wins if both are set.
  if (error)
    return <MemberErrorScreen loginReason="Log in to see your wallet" onRefresh={reload} />;
  if (loading) return <LoadingScreen />;
  return (
    <ScrollView {...aboveHomeBar} contentContainerStyle={tw.style('gap-4 px-4 pb-6')}>
      {data?.sections.map((section, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: each load draws them all anew
        <ComponentMapper key={place} data={section} />
      ))}
    </ScrollView>
  );
}
