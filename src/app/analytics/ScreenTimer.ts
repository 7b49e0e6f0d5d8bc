/*
 * Measures a screen's time as a chain of pieces: a report covers the span since `lastReportAt` and
 * then moves that mark to now. `stop` closes the chain and `start` opens a new one, so a pause
 * between them is counted nowhere.
 */
import { callHost } from '../host/callHost';
import { attempt } from './lostEvents';

const TIME_SPENT_EVENT = 1290245139;
const MINUTE = 60_000;

/** Reports the time on one screen to the host, piece by piece, while it runs. */
export class ScreenTimer {
  private openedAt = Date.now();
  private lastReportAt = 0;
  private interval?: ReturnType<typeof setInterval>;

  constructor(
    private screenName: string,
    private reportInterval: number,
  ) {}

  start() {
    // A second start would move the mark and lose the first interval's handle.
    if (this.interval) return;
    this.lastReportAt = Date.now();
    this.interval = setInterval(() => this.report(), this.reportInterval);
  }

  /** Reports the piece since the last report, too. */
  stop() {
    if (!this.interval) return;
    clearInterval(this.interval);
    this.interval = undefined;
    this.report();
  }

  private report() {
    const now = Date.now();
    const record = {
      eventType: 3,
      eventId: TIME_SPENT_EVENT,
      screenName: this.screenName,
      screenType: 'RN',
      initialCounterStartTimeLocal: this.openedAt,
      ntpInitialCounterStartTime: this.openedAt - new Date().getTimezoneOffset() * MINUTE,
      currentTimestamp: now,
      timespentMilliSeconds: now - this.lastReportAt,
    };
    attempt(TIME_SPENT_EVENT, () =>
      callHost('LiveStream', 'trackTimeSpent', JSON.stringify(record), TIME_SPENT_EVENT),
    );
    // Moves on after a failed report too, since `attempt` swallows the error: that piece is not
    // added to the next.
    this.lastReportAt = now;
  }
}
