/*
 * Covers the list with the details of one subscription and asks before it is cancelled. The only
 * state kept here is whether the question is open. "Yes" calls `onCancel`, and progress comes back
 * through `cancelling`, which the parent takes from the list. The page doesn't close itself: the
 * parent stops drawing it.
 */
import { useState } from 'react';
import { ActivityIndicator, ScrollView, Text, View } from 'react-native';
import { writeRupees } from '../../app/format/numbers';
import type { Subscription } from '../../checkout/serviceTypes';
import { aboveHomeBar } from '../../ui/aboveHomeBar';
import { Button } from '../../ui/Button';
import { Header } from '../../ui/Header';
import { Icon } from '../../ui/Icon';
import { GenericModal } from '../../ui/modals/GenericModal';
import { tw } from '../../ui/tw';
import { timestampSecToDate } from './subscriptionDate';

interface SubscriptionPageProps {
  /**
   * Taken from the parent's list at each render, not copied here.
   */
  subscription: Subscription;
  /** The id of the one that is being cancelled. */
  cancelling: string | null;
  /**
   * Nothing is awaited here; the parent decides whether the page closes afterwards.
   */
  onCancel: () => void;
}

export function SubscriptionPage({ subscription, cancelling, onCancel }: SubscriptionPageProps) {
  // Belongs to the mounted page, so an open question is gone once the page is left.
  const [isAsking, setIsAsking] = useState(false);
  const { id, name, description, icon, amount = 0, paymentMethod } = subscription;
  // Both dates are turned into text here, and a row whose text is empty is left out.
  const lastDate = timestampSecToDate(subscription.lastOrderDate);
  const nextDate = timestampSecToDate(subscription.nextOrderDate);
  // Tells this subscription's cancel from another's. If `cancelling` is "subscription-1" while
  // "subscription-2" is shown, the button keeps its text and has no spinner, but it is disabled
  // all the same, because any cancel under way blocks it.
  const isCancelling = cancelling === id;

  return (
    <View style={tw.style('absolute inset-0 bg-black')}>
      <Header />
      <ScrollView {...aboveHomeBar} contentContainerStyle={tw.style('px-4 pb-6 gap-3')}>
        <View style={tw.style('flex-row items-center gap-3 mb-2')}>
          {!!icon && <Icon iconUrl={icon} iconSize="12" resizeMode="contain" />}
          <View style={tw.style('flex-1')}>
            <Text style={tw.style('title')}>{name}</Text>
            {!!description && <Text style={tw.style('caption text-fadeBlack')}>{description}</Text>}
          </View>
        </View>

        <Text style={tw.style('body1')}>Payment</Text>
        <Row label="Subscription Amount:" value={writeRupees(amount)} />
        {!!lastDate && <Row label="Last deduction on:" value={lastDate} />}
        {!!nextDate && <Row label="Next deduction on:" value={nextDate} />}
        <View style={tw.style('border-b border-surface my-1')} />

        <Text style={tw.style('body1')}>Payment through</Text>
        {paymentMethod && <PaidThrough {...paymentMethod} />}

        <Button
          text={isCancelling ? '' : 'Cancel Subscription'}
          accessibilityLabel="Cancel Subscription"
          textColor="primaryWhite"
          bgColour="darkBackground"
          disabledBgColour="darkBackground"
          disabled={cancelling !== null}
          containerStyle="h-12 mt-3"
          onClick={() => setIsAsking(true)}
        >
          {isCancelling && <ActivityIndicator color="white" />}
        </Button>
      </ScrollView>

      <GenericModal
        visible={isAsking}
        closeModal={() => setIsAsking(false)}
        data={{
          heading: 'Cancel Subscription',
          description: `Do you want to cancel your ${name ?? ''} Subscription, You can still enjoy our services till ${nextDate}, post that your subscription will expire`,
          leftCtaText: 'No',
          ctaText: 'Yes',
        }}
        buttonStacked
        leftCtaClick={() => setIsAsking(false)}
        ctaClick={() => {
          // The question closes without waiting for the answer; from then on the spinner in the
          // button shows that the cancel is running.
          setIsAsking(false);
          onCancel();
        }}
        ctaProps={{ textColor: 'yellow' }}
      />
    </View>
  );
}

/**
 * The value is nested in the label's text, so the two wrap as one paragraph. The label is a
 * template because JSX would drop the space at the end of the line.
 */
function Row({ label, value }: { label: string; value: string }) {
  return (
    <Text style={tw.style('caption text-fadeBlack')}>
      {`${label} `}
      <Text style={tw.style('captionBold')}>{value}</Text>
    </Text>
  );
}

/**
 * The bank is added in brackets only when it is known, as in "XXXX XXXX XXXX 4242 (HDFC Bank)".
 * `shrink` lets a long identifier wrap beside the icon.
 */
function PaidThrough({ icon, identifier, bankName }: NonNullable<Subscription['paymentMethod']>) {
  return (
    <View style={tw.style('flex-row items-center gap-2')}>
      <Icon iconUrl={icon} resizeMode="contain" />
      <Text style={tw.style('subHeadBold shrink')}>
        {identifier}
        {!!bankName && <Text style={tw.style('subHead text-fadeBlack')}>{` (${bankName})`}</Text>}
      </Text>
    </View>
  );
}
