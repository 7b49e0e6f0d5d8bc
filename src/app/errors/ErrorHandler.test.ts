/*
 * Follows failures from ErrorHandler through the real reporter up to a replaced fetch, and checks
 * the text, stack frames, project and context that would go out. The reporter is one object shared
 * by all tests, so each test starts it anew, which resets its address, user and version. Its hook
 * for uncaught errors is set at the first start and stays. Tests can look at the request right
 * after reporting, because fetch is called before the reporter first waits.
 */
import settings from '../../../settings.json';
import { startHost } from '../../../simulator/host/startHost';
import { config } from '../config';
import { ErrorHandler } from './ErrorHandler';

const { url, debug, production } = settings.errorReporting;
const sendReport = jest.fn();
const platformHandler = jest.fn();
const print = jest.spyOn(console, 'error').mockImplementation();
const originalFetch = globalThis.fetch;

/** What the cloud service was sent last. */
function sent() {
  const [address, { body }] = sendReport.mock.lastCall;
  const report = JSON.parse(body);
  const [firstLine, ...frames]: string[] = report.message.split('\n');
  // The reporter writes the message as JSON, so line breaks in it stay escaped and the first line
  // holds it whole: 'Error: "Lost"' becomes Lost.
  return { address, ...report, text: JSON.parse(`${firstLine}`.replace('Error: ', '')), frames };
}

beforeAll(() => {
  globalThis.fetch = sendReport;
  // Has to be in place before the first start, when the reporter remembers the current handler to
  // pass errors on to.
  ErrorUtils.setGlobalHandler(platformHandler);
});
afterAll(() => {
  globalThis.fetch = originalFetch;
});

beforeEach(() => {
  startHost('ios');
  config.setIsDebug(false);
  // mockReset drops the answer along with the recorded calls, so it is set again.
  sendReport.mockReset().mockResolvedValue({ ok: true, json: async () => ({}) });
  ErrorHandler.startErrorHandling();
});

test('a failure of the API client, with what the server said', () => {
  const failure = Object.assign(new Error('Refused'), { response: { data: { code: 'F"1' } } });
  ErrorHandler.reportStringError('Error Following User', failure);
  expect(sent().text).toBe(
    ' **** Message: Error Following User **** Error Data : {"code":"F\\"1"}  **** Error Message : Refused ***',
  );
});

test.each([
  [new Error('Lost'), 'Lost'],
  ['Lost', 'Lost'],
  [undefined, 'No message'],
  [{ response: { data: '' } }, 'No message'],
])('a failure without an answer: %p', (failure, message) => {
  // An empty answer body is falsy and ends up as "Null", just like a missing one.
  ErrorHandler.reportStringError('Oops', failure);
  expect(sent().text).toBe(
    ` **** Message: Oops **** Error Data : "Null"  **** Error Message : ${message} ***`,
  );
});

test('the stack begins at the code that reports', () => {
  function followUser() {
    ErrorHandler.reportStringError('Oops', new Error('Refused'));
  }
  followUser();
  // The call in there and the call of it, then the test runner.
  const isRunner = (frame: string) => !frame.includes('ErrorHandler.test.ts');
  // The reporter builds this stack itself and skips report, send and reportStringError. Frame 0 is
  // then followUser, frame 1 this test, and frame 2 the runner.
  expect(sent().frames.findIndex(isRunner)).toBe(2);
});

test('a stack of the compiled script names functions and places', () => {
  const stack = 'Error: Lost\n    at followUser (address at index.android.bundle:1:1234)';
  ErrorHandler.report(Object.assign(new Error('Lost'), { stack }));
  // The error brings its own stack, so no frame is skipped; only "address at" goes.
  expect(sent().frames).toEqual(['    at followUser (index.android.bundle:1:1234)']);
});

test('a deep stack is cut', () => {
  const fail = (depth: number): Error => (depth ? fail(depth - 1) : new Error('deep'));
  ErrorHandler.report(fail(40));
  expect(sent().frames).toHaveLength(25);
});

test.each([
  ['ios', false, production],
  ['android', true, debug],
] as const)('%s with debug %p has its own name and project', (platform, isDebug, project) => {
  startHost(platform);
  config.setIsDebug(isDebug);
  // The start picks project and service name, so platform and debug flag must be set before it.
  ErrorHandler.startErrorHandling();
  ErrorHandler.report(new Error('first'));
  const { projectId, apiKey } = project;
  expect(sent()).toMatchObject({
    address: `${url}/v1beta1/projects/${projectId}/events:report?key=${apiKey}`,
    serviceContext: { service: `zubi-rn-${platform}` },
    context: {},
  });

  // Without an argument the user becomes "-1", where the context was empty before.
  ErrorHandler.setUser();
  ErrorHandler.setVersion('1--codePushed');
  ErrorHandler.report(new Error('second'));
  expect(sent()).toMatchObject({ serviceContext: { version: '1--codePushed' } });
  expect(sent().context).toEqual({ user: '-1' });
});

test('a build without a key starts all the same, and prints', () => {
  const key = production.apiKey;
  production.apiKey = '';
  ErrorHandler.startErrorHandling();
  // The key can be put back before the report, since the start has already decided to print.
  production.apiKey = key;
  ErrorHandler.report(new Error('Lost'));
  expect(sendReport).not.toHaveBeenCalled();
  expect(print).toHaveBeenLastCalledWith(expect.stringMatching(/^Error: "Lost"\n {4}at /));
});

test('a report that gets lost, or says nothing, stops nobody', async () => {
  sendReport.mockRejectedValue(new Error('offline'));
  const reports = [{ msg: 'Lost' }, { error: 'Lost' }];
  for (const report of reports) {
    await expect(ErrorHandler.errorHandler.report(report)).resolves.toBeUndefined();
  }
  // The reporter rejects an empty report, and ErrorHandler swallows that.
  expect(() => ErrorHandler.report(undefined)).not.toThrow();
});

test('what nobody caught is reported once and still reaches the platform', () => {
  const failure = new Error('uncaught');
  ErrorUtils.getGlobalHandler()(failure, true);
  // Many starts have gone before, yet the handler was wrapped once; a second wrapping would report
  // twice.
  expect(sendReport).toHaveBeenCalledTimes(1);
  expect(sent().text).toBe('uncaught');
  expect(platformHandler.mock.calls).toEqual([[failure, true]]);
});
