/**
 * Imports the payment screen's module only when its function is called.
 */
export const screens = {
  PaymentScreen: () => import('./screen/PaymentScreen'),
};
