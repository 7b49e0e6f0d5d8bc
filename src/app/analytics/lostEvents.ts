import { ErrorHandler } from '../errors/ErrorHandler';

export function reportLostEvent(eventId: unknown, reason: unknown) {
  ErrorHandler.reportStringError(`Analytics event ${String(eventId)} is lost`, reason);
}

/** Analytics go along with what people do, and must never stop it: an event that fails is lost. */
export function attempt<Result>(eventId: unknown, step: () => Result): Result | undefined {
  try {
    return step();
  } catch (error) {
    reportLostEvent(eventId, error);
  }
}
