/**
 * Maps each screen's name to a function that imports its module, so a screen's code is asked for
 * only when its function is called.
 */
export const screens = {
  WalletScreen: () => import('./home/WalletScreen'),
  RedeemScreen: () => import('./redeem/RedeemScreen'),
  AddBankAccount: () => import('./bank/AddBankAccount'),
  InvoiceScreen: () => import('./invoice/InvoiceScreen'),
  TransactionHistory: () => import('./history/TransactionHistory'),
  FailedTransactionsHistory: () => import('./history/FailedTransactionsHistory'),
  VGFAQScreen: () => import('./faq/VGFAQScreen'),
  ManagePayments: () => import('./payments/ManagePayments'),
};
