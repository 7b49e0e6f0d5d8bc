/** The server's clock minus the device's, in milliseconds, when an answer has just come. */
export const serverTimeOffset = (currentServerTimestamp?: number) =>
  currentServerTimestamp ? currentServerTimestamp - Date.now() : 0;

/** Milliseconds until a moment of the server's clock; below zero after it. */
export const timeUntil = (moment: number, offset: number) => moment - (Date.now() + offset);
