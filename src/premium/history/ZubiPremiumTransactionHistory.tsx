/*
 * Shows the payments for plans in the wallet's transaction list, adding only the page and its
 * title.
 */
import { Header } from '../../ui/Header';
import { BlackPage } from '../../ui/shells/BlackPage';
import { paymentPages } from '../../wallet/history/paymentPages';
import { TransactionList } from '../../wallet/history/TransactionList';
import { ZubiPremiumService } from '../service';

/**
 * Made once, outside the component, so each render hands the list the same object.
 */
const payments = paymentPages(ZubiPremiumService.fetchTransactionHistory);

/** What the user has paid for the plans. */
export const ZubiPremiumTransactionHistory = () => (
  <BlackPage underHomeBar>
    <Header title="Transaction History" />
    <TransactionList service={payments} isSpotTransactionHistory />
  </BlackPage>
);
