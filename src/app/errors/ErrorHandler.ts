import settings from '../../../settings.json';
import { config } from '../config';
import { type ErrorData, messageOf, StackdriverErrorReporter } from './StackdriverErrorReporter';

const reporter = new StackdriverErrorReporter();

/** Whoever reports a failure goes on at once, whatever becomes of the report. */
function send(data: ErrorData) {
  reporter.report(data).catch(() => {});
}

/** The server's answer body, when the failure brings one. */
function answerOf(error: unknown): unknown {
  return (error as { response?: { data?: unknown } } | null | undefined)?.response?.data;
}

/** Where every failure is reported that the module notices. */
export const ErrorHandler = {
  errorHandler: reporter,

  startErrorHandling() {
    const { projectId, apiKey } = settings.errorReporting[config.isDebug ? 'debug' : 'production'];
    reporter.start({ projectId, key: apiKey, disabled: !projectId || !apiKey });
  },

  setUser(userId = '-1') {
    reporter.setUser(userId);
  },

  setVersion(version?: string) {
    reporter.setVersion(version);
  },

  reportStringError(message: string, error?: unknown) {
    const data = JSON.stringify(answerOf(error) || 'Null');
    const msg = ` **** Message: ${message} **** Error Data : ${data}  **** Error Message : ${messageOf(error)} ***`;
    // The stack begins at the caller: three frames are the reporting code's own.
    send({ msg, options: { skipFrames: 3 } });
  },

  report(error: unknown) {
    send({ error });
  },

  reportBoundaryError({ error }: { error: unknown; info?: unknown }) {
    send({ error });
  },
};
