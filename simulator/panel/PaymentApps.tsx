import { Choice } from './Choice';
import type { Phone } from './usePhone';

/** Whether a payment link finds an app on the phone. */
export function PaymentApps({ phone: { host } }: { phone: Phone }) {
  return (
    <Choice
      label="UPI apps"
      value={host.hasPaymentApps ? 'yes' : 'no'}
      options={{ yes: 'Installed', no: 'None' }}
      onChange={(value) => {
        host.hasPaymentApps = value === 'yes';
        host.show({});
      }}
    />
  );
}
