/*
 * Chooses how the network behaves and lets the servers start over. The condition is kept by
 * useStored and passed on through a cookie, while the reset is a request of its own, after which
 * the parent is told through onReset.
 */
import { useEffect } from 'react';
import type { NetworkCondition } from '../api/network';
import { Choice } from './Choice';
import { setCookie } from './setCookie';
import { useStored } from './useStored';

/**
 * The Record type demands words for every NetworkCondition, so a new condition does not compile
 * until it is named here and explained in the meanings below.
 */
const conditions: Record<NetworkCondition, string> = {
  good: 'Good',
  slow: 'Slow',
  offline: 'Offline',
  failing: 'Failing',
  'failing late': 'Failing late',
  'answer lost': 'Answer lost',
  'login page': 'Login page',
};

const meanings: Record<NetworkCondition, string> = {
  good: 'Every answer comes at once.',
  slow: 'Every answer takes some seconds.',
  offline: 'Nothing reaches the servers.',
  failing: 'Every answer is an error of the server.',
  'failing late': 'Payments are made, but answered with an error.',
  'answer lost': 'Payments are made, but not confirmed.',
  'login page': 'A Wi-Fi answers everything with its own page.',
};

/** How well the phone reaches the servers, and what they remember. */
export function Network({ onReset }: { onReset: () => void }) {
  const [condition, setCondition] = useStored<NetworkCondition>('network', 'good');
  // The effect also runs after the first render, so a condition kept from an earlier visit reaches
  // the cookie without a click.
  useEffect(() => setCookie('network', condition), [condition]);
  // onReset waits for the answer, so that whatever it loads meets servers that have already been
  // reset. It is called without arguments, which keeps the Response from reaching a restart that
  // takes settings.
  const reset = () => fetch('/simulator/reset', { method: 'POST' }).then(() => onReset());
  return (
    <section>
      <h2>Servers</h2>
      <Choice label="Network" value={condition} options={conditions} onChange={setCondition} />
      <p className="hint">{meanings[condition]}</p>
      <button type="button" onClick={reset}>
        Begin the day anew
      </button>
    </section>
  );
}
