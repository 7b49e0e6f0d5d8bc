import { useEffect } from 'react';
import type { NetworkCondition } from '../api/network';
import { Choice } from './Choice';
import { setCookie } from './setCookie';
import { useStored } from './useStored';

/** How well the phone reaches the servers, and what they remember. */
export function Network({ onReset }: { onReset: () => void }) {
  const [condition, setCondition] = useStored<NetworkCondition>('network', 'good');
  useEffect(() => setCookie('network', condition), [condition]);
  const reset = () => fetch('/simulator/reset', { method: 'POST' }).then(() => onReset());
  return (
    <section>
      <h2>Servers</h2>
      <Choice
        label="Network"
        value={condition}
        options={{ good: 'Good', slow: 'Slow', offline: 'Offline', failing: 'Failing' }}
        onChange={setCondition}
      />
      <button type="button" onClick={reset}>
        Begin the day anew
      </button>
    </section>
  );
}
