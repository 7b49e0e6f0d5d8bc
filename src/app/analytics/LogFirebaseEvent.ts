/*
 * Hands an event to the analytics module, or only prints it while debugging.
 */
import { config } from '../config';
import { Analytics } from './Analytics';

export function LogFirebaseEvent(event: string, params: Record<string, unknown>) {
  if (config.isDebug) console.log(event, params);
  else Analytics.firebaseEventLogger(event, params);
}
