/*
 * Turns the route's state into a question, has useInvoice ask it and shows the outcome under a
 * header that stays throughout. A question with an invoiceId leads to a past invoice, one with an
 * amount to the summary of a new cash-out.
 */
import { useMemo } from 'react';
import { View } from 'react-native';
import { useLocation } from '../../app/router/Router';
import { ErrorScreen } from '../../ui/ErrorScreen';
import { LoadingScreen } from '../../ui/LoadingScreen';
import { MemberErrorScreen } from '../../ui/MemberErrorScreen';
import { SafeAreaViewWrapper } from '../../ui/SafeAreaViewWrapper';
import { tw } from '../../ui/tw';
import { CashoutSummary } from './CashoutSummary';
import { InvoiceHeader } from './InvoiceHeader';
import { type InvoiceLocationState, invoiceRequest } from './invoiceRequest';
import { PastInvoice } from './PastInvoice';
import { useInvoice } from './useInvoice';

/** The bill of a cash-out: before the money moves, or long after. */
export function InvoiceScreen() {
  const { state } = useLocation<InvoiceLocationState | undefined>();
  // Each new object is sent, and for a cash-out may make another invoice, so it changes only with
  // the route's state.
  const question = useMemo(() => invoiceRequest(state), [state]);
  const { loading, error, data: invoice, reload } = useInvoice(question);

  function content() {
    // Has to come first: without a question nothing is fetched, and the check for a missing
    // invoice would show the loading screen for good.
    if (!question) return <ErrorScreen />;
    if (error)
      return <MemberErrorScreen loginReason="Log in to see your invoices" onRefresh={reload} />;
    if (loading || !invoice) return <LoadingScreen />;
    if ('invoiceId' in question) return <PastInvoice invoice={invoice} />;
    return <CashoutSummary invoice={invoice} coins={question.totalAmount} />;
  }

  return (
    <SafeAreaViewWrapper>
      <View style={tw.style('flex-1 bg-black')}>
        <InvoiceHeader title={state?.title} />
        {content()}
      </View>
    </SafeAreaViewWrapper>
  );
}
