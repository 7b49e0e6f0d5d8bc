/*
 * Sends a chosen event to the host with parameters that can be edited as JSON. Choosing an event
 * replaces the text with its sample, and the Send button stays disabled until there is a phone and
 * the text passes isJson.
 */
import { useState } from 'react';
import type { HostEventName } from '../../src/app/host/hostEvents';
import { eventSamples } from './eventSamples';
import type { Phone } from './usePhone';

/**
 * JSON.stringify gives undefined for a sample that is undefined, such as that of
 * APP_ROOT_SCREEN_CLOSE_SCREEN; the empty text then stands for no parameters.
 */
const sampleOf = (name: HostEventName) => JSON.stringify(eventSamples[name], null, 2) ?? '';

/**
 * Blank text passes, because it means no parameters. The parsed value must also be truthy, so an
 * object passes while a bare null or 0 does not.
 */
function isJson(text: string) {
  try {
    return !text.trim() || Boolean(JSON.parse(text));
  } catch {
    return false;
  }
}

/** Tells the module anything that a host may tell it. */
export function HostEvents({ phone }: { phone?: Phone }) {
  const [name, setName] = useState<HostEventName>('APP_ROOT_SCREEN_OPEN_SCREEN');
  const [params, setParams] = useState(sampleOf(name));

  // Both states change together, so edits made for the earlier event are dropped and never go out
  // under the new name.
  const choose = (chosen: HostEventName) => {
    setName(chosen);
    setParams(sampleOf(chosen));
  };
  // JSON.parse meets only text that isJson has accepted, since the button is disabled otherwise.
  // Blank text is sent as undefined.
  const send = () => phone?.host.send(name, params.trim() ? JSON.parse(params) : undefined);

  return (
    <section>
      <h2>Host events</h2>
      <div className="row">
        <select
          aria-label="Event"
          value={name}
          onChange={({ target }) => choose(target.value as HostEventName)}
        >
          {Object.keys(eventSamples).map((event) => (
            <option key={event}>{event}</option>
          ))}
        </select>
        <button type="button" disabled={!phone || !isJson(params)} onClick={send}>
          Send
        </button>
      </div>
      <textarea
        aria-label="Parameters"
        placeholder="No parameters"
        spellCheck={false}
        value={params}
        onChange={({ target }) => setParams(target.value)}
      />
    </section>
  );
}
