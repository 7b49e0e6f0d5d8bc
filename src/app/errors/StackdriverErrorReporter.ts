import { parse } from 'stacktrace-parser';
import settings from '../../../settings.json';
import { address } from '../api/address';
import { codepushLabel } from '../config';
import { isAndroid } from '../constants';

const STACK_DEPTH = 25;

export interface ReporterConfig {
  key?: string;
  projectId?: string;
  /** A complete address in place of the one made from project and key. */
  targetUrl?: string;
  context?: { user?: string };
  version?: string;
  /** Prints the reports instead of sending them. */
  disabled?: boolean;
}

export interface ErrorData {
  error?: unknown;
  msg?: string;
  info?: unknown;
  options?: { skipFrames?: number };
}

/** A small client of the cloud service that collects error reports. */
export class StackdriverErrorReporter {
  private targetUrl?: string;
  private disabled = false;
  private context: { user?: string } = {};
  private serviceContext?: { service: string; version?: string };
  private isHooked = false;

  start({ key, projectId, targetUrl, context = {}, version, disabled = false }: ReporterConfig) {
    if (!disabled && !targetUrl) {
      if (!key) throw new Error('Cannot initialize: No API key or target url provided.');
      if (!projectId) throw new Error('Cannot initialize: No project ID or target url provided.');
    }
    this.targetUrl =
      targetUrl ||
      settings.errorReporting.url +
        address`/v1beta1/projects/${projectId}/events:report?key=${key}`;
    this.disabled = disabled;
    this.context = { ...context };
    this.serviceContext = { service: isAndroid ? 'zubi-rn-android' : 'zubi-rn-ios' };
    if (version) this.serviceContext.version = version;

    Error.stackTraceLimit = STACK_DEPTH;
    this.hookUncaughtErrors();
  }

  setUser(user: string) {
    if (this.serviceContext) this.context.user = user;
  }

  setVersion(version: string = codepushLabel) {
    if (this.serviceContext) this.serviceContext.version = version;
  }

  // Not an async function: its helpers would stand between the captured stack and the caller.
  report({ error, msg, info, options }: ErrorData): Promise<unknown> {
    if (!error && !msg && !info) return Promise.reject(new Error('no error to report'));

    const message = msg ?? messageOf(error);
    const hasStack = error instanceof Error && error.stack;
    const { stack } = hasStack ? error : new Error(message);
    const skipFrames = options?.skipFrames ?? (hasStack ? 0 : 1);
    return this.send(formatReport(message, stack, skipFrames));
  }

  private async send(message: string): Promise<unknown> {
    const { targetUrl, serviceContext, context } = this;
    if (this.disabled) {
      console.error(message);
      return;
    }
    if (!targetUrl) return;
    try {
      const answer = await fetch(targetUrl, {
        method: 'POST',
        headers: { 'Content-Type': 'application/json' },
        body: JSON.stringify({ serviceContext, context, message }),
      });
      return answer.ok ? await answer.json() : undefined;
    } catch {
      // Nobody could do anything about a lost report.
    }
  }

  /** Reports what nobody caught, then lets the platform react as it always does. */
  private hookUncaughtErrors() {
    if (this.isHooked) return;
    this.isHooked = true;
    const platformHandler = ErrorUtils.getGlobalHandler();
    ErrorUtils.setGlobalHandler((error, isFatal) => {
      this.report({ error }).catch(() => {});
      platformHandler(error, isFatal);
    });
  }
}

export function messageOf(error: unknown): string {
  if (typeof error === 'string') return error;
  return String((error as Error | undefined)?.message ?? 'No message');
}

function formatReport(message: string, stack: string | undefined, skipFrames: number): string {
  const firstLine = `Error: ${JSON.stringify(message)}`;
  try {
    // Compiled scripts say "(address at file:1:2)", which the parser takes for part of the name.
    const readable = (stack as string).replaceAll('(address at ', '(');
    const frames = parse(readable).slice(skipFrames, STACK_DEPTH);
    const lines = frames.map(({ methodName, file, lineNumber, column }) => {
      const name = methodName === '<unknown>' ? '<anonymous>' : methodName;
      return `    at ${name} (${file}:${lineNumber}:${column})`;
    });
    return [firstLine, ...lines].join('\n');
  } catch (failure) {
    return `Error extracting stack trace: ${failure}\n${firstLine}\n    (<anonymous>:0:0)`;
  }
}
