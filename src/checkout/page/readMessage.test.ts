/*
 * Checks which texts from a web page readMessage accepts, and from which addresses. The settings
 * are replaced by two made-up environments with production active, so the table can name exact
 * hosts and ports. Each address is tried with an ordinary status and with a handshake, because
 * maySay asks a different question for each.
 */
import { config } from '../../app/config';
import { ErrorHandler } from '../../app/errors/ErrorHandler';
import { readMessage } from './readMessage';

jest.mock('../../../settings.json', () => {
  const actual = jest.requireActual('../../../settings.json');
  const servers = (name: string) => ({
    paymentUrl: `https://pay.${name}.com/`,
    apiUrl: `https://api.${name}.com:8443/v2/`,
  });
  return {
    ...actual,
    environments: { production: servers('zubi'), staging: servers('zubi-staging') },
  };
});

beforeEach(() => config.setActiveEnv('production'));

/**
 * The status goes in as lower case and comes out as upper case, so a hit also proves the
 * conversion. A refused message gives undefined.
 */
const says = (status: string, address: string) =>
  readMessage(JSON.stringify({ status }), address)?.status;

test.each([
  ['our checkout page', 'https://pay.zubi.com/?', 'SUCCESS', 'HANDSHAKE'],
  ['a page named by its host alone', 'https://pay.zubi.com', 'SUCCESS', 'HANDSHAKE'],
  ["the gateway's page on our API host", 'https://api.zubi.com:8443/v2/x', 'SUCCESS', undefined],
  ['the payments host of staging', 'https://pay.zubi-staging.com/', undefined, 'HANDSHAKE'],
  ['a bank', 'https://bank.com/otp', undefined, undefined],
  ['a bank that names us', 'https://bank.com/?from=https://pay.zubi.com/', undefined, undefined],
  ['a longer host', 'https://pay.zubi.com.bank.com/', undefined, undefined],
  ['a host behind our name', 'https://pay.zubi.com@bank.com/', undefined, undefined],
  ['another port', 'https://api.zubi.com/v2/x', undefined, undefined],
  ['a page that anybody on the way could write', 'http://pay.zubi.com/', undefined, undefined],
  ['a page without an address', 'about:blank', undefined, undefined],
])('%s', (_, address, success, handshake) => {
  expect([says('success', address), says('handshake', address)]).toEqual([success, handshake]);
});

// The first two texts are no JSON. The others parse, but lack a record with a string as its
// status.
test.each(['{ odd', '', 'null', '"SUCCESS"', '[{"status":"SUCCESS"}]', '{"status":1}'])(
  'a script that says %j ends no payment, and no report quotes it',
  (text) => {
    const report = jest.spyOn(ErrorHandler, 'reportStringError').mockImplementation();
    expect(readMessage(text, 'https://pay.zubi.com/')).toBeUndefined();
    expect(report).not.toHaveBeenCalled();
  },
);
