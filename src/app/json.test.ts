/*
 * Runs the two JSON readers side by side: they give the same values, and differ only in what a
 * report says about a text that can't be parsed.
 */
import { ErrorHandler } from './errors/ErrorHandler';
import { parseSecretJson, safeJsonParse } from './json';

const report = jest.spyOn(ErrorHandler, 'reportStringError').mockImplementation();
beforeEach(() => report.mockClear());

// Falsy input gives null without a report, while the text `false` is parsed and stays false. Null
// fields vanish at any depth, but a null inside an array keeps its place.
test.each([
  ['{"a":1}', { a: 1 }],
  ['false', false],
  [{ a: 1 }, { a: 1 }],
  ['', null],
  [undefined, null],
  [0, null],
  ['{"a":null,"b":[null,{"c":null,"d":0}]}', { b: [null, { d: 0 }] }],
])('reads %j as %j', (value, expected) => {
  expect(safeJsonParse(value)).toEqual(expected);
  expect(parseSecretJson(value)).toEqual(expected);
  expect(report).not.toHaveBeenCalled();
});

test('a broken text is reported with its words, unless they are secret', () => {
  expect(safeJsonParse('{"a":"b')).toBeNull();
  expect(report).toHaveBeenCalledWith(
    'Error while parsing data : "{\\"a\\":\\"b"',
    expect.any(SyntaxError),
  );
  // Without this, `calls[0]` below would still be the report of the first reader.
  report.mockClear();

  expect(parseSecretJson('token=hush')).toBeNull();
  const [message, error] = report.mock.calls[0] ?? [];
  expect(`${message} ${error}`).toBe('Error while parsing data Error: Not a JSON text');
});
