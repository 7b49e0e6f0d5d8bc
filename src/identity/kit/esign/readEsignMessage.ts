import { isRecord } from '../../../app/json';
import { safeJsonParse } from '../../../ui/themed/safeJsonParse';

const ends = ['esign-success', 'gateway-error', 'consent-denied', 'esign-error'] as const;

interface EsignMessage {
  action: (typeof ends)[number];
  /** What the server wants to know of a signature. */
  payload: object;
}

/** How the signature ended, when the text says so. Any script of any page can send texts too. */
export function readEsignMessage(text: string): EsignMessage | undefined {
  const message = safeJsonParse(text);
  if (!isRecord(message)) return undefined;
  const action = ends.find((end) => end === message.action);
  return action && { action, payload: isRecord(message.payload) ? message.payload : {} };
}
