import { useReducer, useState } from 'react';
import type { checkout } from '../api/payments';
import { Choice } from './Choice';
import type { Phone } from './usePhone';

/** How the user and the host will react when the module asks them for something. */
export function Outcomes({ phone: { host, camera } }: { phone: Phone }) {
  const [, drawAgain] = useReducer((count: number) => count + 1, 0);
  const set = <Target extends object>(target: Target, change: Partial<Target>) => {
    Object.assign(target, change);
    drawAgain();
  };
  return (
    <section>
      <h2>How the next one ends</h2>
      <Choice
        label="Purchase"
        value={host.purchase}
        options={{
          SUCCESS: 'Works',
          PENDING: 'Pending',
          FAILURE: 'Declined',
          user_cancelled: 'Cancel',
          billing_error: 'Store fails',
          api_error: 'Server fails',
        }}
        onChange={(purchase) => set(host, { purchase })}
      />
      <Confirmation />
      <Choice
        label="Camera"
        value={camera.outcome}
        options={{
          picture: 'Picture',
          'no picture': 'No picture',
          cancelled: 'Cancel',
          failed: 'Fail',
        }}
        onChange={(outcome) => set(camera, { outcome })}
      />
      <Choice
        label="Upload"
        value={camera.uploadFails ? 'fails' : 'works'}
        options={{ works: 'Works', fails: 'Fails' }}
        onChange={(value) => set(camera, { uploadFails: value === 'fails' })}
      />
    </section>
  );
}

/** What our server says when it is asked whether an order was paid. */
function Confirmation() {
  const [confirmation, choose] = useState<(typeof checkout)['confirmation']>('true');
  return (
    <Choice
      label="Order"
      value={confirmation}
      options={{
        true: 'As paid',
        'pending first': 'Pending twice',
        pending: 'Pending',
        'lost first': 'Paid, answer lost',
        refused: 'Refused',
      }}
      onChange={(confirmation) => {
        choose(confirmation);
        fetch('/simulator/checkout', { method: 'POST', body: JSON.stringify({ confirmation }) });
      }}
    />
  );
}
