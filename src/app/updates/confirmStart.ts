import { ErrorHandler } from '../errors/ErrorHandler';
import { updateClient } from './updateClient';

let markConfirmed = () => {};

export const startConfirmed = new Promise<void>((resolve) => {
  markConfirmed = resolve;
});

/** Says that this script works. Without that word the next start takes a fresh update back. */
export async function confirmStart() {
  try {
    await updateClient?.notifyAppReady();
  } catch (error) {
    ErrorHandler.report(error);
  }
  // Also when the phone can't note it: the next update may be what mends that.
  markConfirmed();
}
