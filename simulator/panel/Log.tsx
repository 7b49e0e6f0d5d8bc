/*
 * Shows the log entries of the phone, each as a line that unfolds to its full detail. The entries
 * belong to useLog; the chosen kind lives here and only filters what is drawn, so switching kinds
 * loses nothing.
 */
import { useState } from 'react';
import { Choice } from './Choice';
import type { LogKind } from './logEntries';
import { useLog } from './useLog';
import type { Phone } from './usePhone';

/**
 * The keys are the values that the filter compares with the kind of an entry, apart from "all",
 * which lets everything through.
 */
const kinds = { all: 'All', host: 'Host', event: 'Analytics', error: 'Errors', server: 'Servers' };

/**
 * Cuts after 200 characters to keep the summary short. JSON.stringify gives undefined when there
 * is no detail, hence the optional call.
 */
function inOneLine(detail: unknown) {
  const text = typeof detail === 'string' ? detail : JSON.stringify(detail);
  return text?.slice(0, 200);
}

/**
 * Strings are shown as they are, since JSON.stringify would add quotes and escape their line
 * breaks.
 */
function inFull(detail: unknown) {
  return typeof detail === 'string' ? detail : JSON.stringify(detail, null, 2);
}

export function Log({ phone }: { phone?: Phone }) {
  const { entries, clear } = useLog(phone);
  const [kind, setKind] = useState<LogKind | 'all'>('all');
  // Filtered anew on each render, so fresh entries obey the present choice. Trouble is marked by
  // its class alone: with "error" chosen, an entry of another kind stays hidden even if isTrouble
  // is set.
  const shown = entries.filter((entry) => kind === 'all' || entry.kind === kind);
  return (
    <section className="log" aria-label="Log">
      <header>
        <Choice label="Log" value={kind} options={kinds} onChange={setKind} />
        <button type="button" onClick={clear}>
          Clear
        </button>
      </header>
      <ol>
        {shown.map(({ number, kind: entryKind, title, detail, isTrouble }) => (
          <li key={number}>
            <details>
              <summary className={isTrouble ? 'trouble' : entryKind}>
                <b>{title}</b> <span>{inOneLine(detail)}</span>
              </summary>
              <pre>{inFull(detail)}</pre>
            </details>
          </li>
        ))}
      </ol>
    </section>
  );
}
