/*
 * Takes the e-sign form and the Aadhaar page behind it through a simulated phone, network and
 * server. `open` puts the screen on top of a profile and a wallet entry, `fillIn` enters a signer,
 * and `say` plays a message of the web page. The tests then compare what the servers were sent,
 * what was reported, the toast and the path. They change the network's condition only just before
 * the request that it is meant to hit, since the requests before it would suffer too.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import settings from '../../../../settings.json';
import { startServers } from '../../../../simulator/api/adapter';
import { esignTerms } from '../../../../simulator/api/esignTerms';
import { identities } from '../../../../simulator/api/identity';
import { network, traffic } from '../../../../simulator/api/network';
import { host } from '../../../../simulator/host/host';
import { settle } from '../../../../simulator/host/openScreen';
import { signIn } from '../../../../simulator/host/signIn';
import { startHost } from '../../../../simulator/host/startHost';
import { pressHardwareBack } from '../../../../simulator/native/backHandler';
import { ErrorHandler } from '../../../app/errors/ErrorHandler';
import type { MemoryHistory } from '../../../app/router/history';
import { RoutesList } from '../../../app/router/paths';
import { Router, useHistory, useLocation } from '../../../app/router/Router';
import { useCashoutStore } from '../../../wallet/kyc/store';
import { AadhaarWebView, ESign } from '../../kitSetup';

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use only outer variables whose
 * names begin with "mock". The object is read when a web view is drawn, by which time it exists.
 */
const mockWebView = { goBack: jest.fn() };

// A plain View takes the place of the web view and keeps its props, so that tests can read
// `source` and fire events at the handlers. The ref yields `mockWebView`, which makes calls of
// `goBack` countable.
jest.mock('react-native-webview', () => {
  const { createElement, useImperativeHandle } = require('react');
  const { View } = require('react-native');
  const WebView = ({ ref, ...props }: { ref: React.Ref<object> }) => {
    useImperativeHandle(ref, () => mockWebView);
    return createElement(View, { ...props, testID: 'page' });
  };
  return { __esModule: true, default: WebView };
});

const report = jest.spyOn(ErrorHandler, 'reportStringError').mockImplementation();

/**
 * Set while `Screens` renders, so it can be used only once `open` has rendered it.
 */
let history: MemoryHistory;

/**
 * The profile and the wallet draw nothing here; where the user has ended up is read from the
 * pathname.
 */
function Screens() {
  history = useHistory();
  const { pathname } = useLocation();
  if (pathname === RoutesList.FULLSCREEN_E_SIGN) return <ESign />;
  return pathname === RoutesList.FULLSCREEN_AADHAAR_VERIFICATION ? <AadhaarWebView /> : null;
}

/** From the profile to the wallet, and from there into the kit. */
async function open(path: string, state?: object) {
  render(<Screens />, { wrapper: Router });
  // Two entries lie beneath the screen: one step back ends on '/wallet', and a step too many would
  // show as '/profile'.
  act(() => history.push('/profile'));
  act(() => history.push('/wallet'));
  act(() => history.push(path, state));
  await settle();
}

const openForm = (isAdult = true) =>
  open(RoutesList.FULLSCREEN_E_SIGN, { signerName: 'Asha Rao', isAdult });

/**
 * Enters the page without the form, so that no contract request is among what `sent` lists.
 */
const openPage = () =>
  open(RoutesList.FULLSCREEN_AADHAAR_VERIFICATION, {
    requestId: 'esign-1',
    contractId: 'contract-1',
  });

function fillIn() {
  // Lower case and a space at the end still count as the signer's name. The contract is expected
  // to hold 'asha rao': trimmed, but otherwise as typed.
  fireEvent.changeText(screen.getByPlaceholderText('Signer name'), 'asha rao ');
  fireEvent.changeText(screen.getByPlaceholderText('Email-id'), 'asha@zubi.example');
  fireEvent.changeText(screen.getByPlaceholderText('Place'), 'Pune');
  fireEvent.press(screen.getByRole('checkbox'));
}

/**
 * The default address is that of the e-sign page; another `url` makes the message come from
 * elsewhere.
 */
const say = (action: string, url = settings.aadhaarEsignUrl) =>
  fireEvent(screen.getByTestId('page'), 'message', {
    nativeEvent: { url, data: JSON.stringify({ action, payload: { id: 'signed' } }) },
  });

/** What has changed something on the servers. */
const sent = () => traffic.filter(({ method }) => method !== 'GET').map((request) => request.sent);

beforeEach(() => {
  startHost('android');
  startServers();
  signIn('asha');
  // All that is left to do is to sign.
  identities.asha.done = ['OCR', 'NUM', 'FACE'];
  // The store outlives the rendered screen. A `true` left by one test would let the next one pass
  // without a signature.
  useCashoutStore.setState({ kycVerified: false });
  report.mockClear();
  mockWebView.goBack.mockClear();
});

test.each([
  ['An adult', true, {}],
  ['A guardian', false, { userType: 'GUARDIAN' }],
])('%s who taps twice gets one contract, and its page', async (_, isAdult, more) => {
  await openForm(isAdult);
  // A tap on the empty form must send nothing: the list further down has room for one contract
  // only.
  fireEvent.press(screen.getByText('Proceed to e-sign'));
  fillIn();
  const button = screen.getByText('Proceed to e-sign');
  // Inside one `act` React puts off drawing until the end, so the second tap meets the same button
  // and handler as the first.
  act(() => {
    // Before the button is drawn as one that waits.
    fireEvent.press(button);
    fireEvent.press(button);
  });
  await settle();
  expect(sent()).toEqual([
    {
      info: 'Document e-sign',
      signerName: 'asha rao',
      signerEmail: 'asha@zubi.example',
      signerCity: 'Pune',
      purpose: 'e-sign',
      type: 'ZUBI_ONBOARDING',
      ...more,
    },
  ]);
  expect(screen.getByTestId('page').props.source.uri).toMatch(/requestId=esign-1&/);
  // No navigation event has been fired yet, and back still goes to the web view first instead of
  // leaving the screen.
  act(pressHardwareBack);
  expect(mockWebView.goBack).toHaveBeenCalledTimes(1);
});

test('a contract that comes late takes nobody into its page who has gone back', async () => {
  await openForm();
  fillIn();
  // The terms have loaded by now, so only the contract is late. Its answer comes after the user
  // has gone back, and the longer wait below gives it time to do harm.
  Object.assign(network, { condition: 'slow', slowBy: 20 });
  fireEvent.press(screen.getByText('Proceed to e-sign'));
  fireEvent.press(screen.getByLabelText('Back'));
  await settle(300);
  expect(sent()).toHaveLength(1);
  expect(history.location.pathname).toBe('/wallet');
});

test('a contract that fails keeps the form, and no report names the signer', async () => {
  await openForm();
  fillIn();
  network.condition = 'failing';
  fireEvent.press(screen.getByText('Proceed to e-sign'));
  await settle();
  expect(host.view.toast?.text).toBe('Error while esigning. Please try again.');
  // The whole call is compared, so a name or an email address added to the report would fail here.
  expect(report.mock.calls).toEqual([['Error while esigning.', 'code=500']]);
  expect(screen.getByDisplayValue('Pune')).toBeOnTheScreen();
});

test('terms that do not load can be asked for again, or left', async () => {
  network.condition = 'failing';
  await openForm();
  expect(report.mock.calls).toEqual([
    ['/payments-api-gateway/v1/contract/terms Error in API', 'status=500'],
  ]);
  network.condition = 'good';
  // `splice(0)` empties the shared array in place and returns what it held, so the server now
  // answers with no terms at all. They have to be pushed back into that same array, because later
  // tests read it too.
  const agreement = esignTerms.splice(0);
  fireEvent.press(screen.getByText('Refresh'));
  // Looked for before settling: the way out must be there while the terms are still being asked
  // for.
  expect(screen.getByLabelText('Back')).toBeOnTheScreen();
  await settle();
  // Nobody can agree to nothing.
  expect(screen.queryByText('Proceed to e-sign')).toBeNull();

  esignTerms.push(...agreement);
  fireEvent.press(screen.getByText('Refresh'));
  await settle();
  expect(screen.getByText('Proceed to e-sign')).toBeOnTheScreen();
  fireEvent.press(screen.getByLabelText('Back'));
  expect(history.location.pathname).toBe('/wallet');
});

test('a signature is told once, with the balances, and leads back to the wallet', async () => {
  await openPage();
  // Only the first message counts. The repeated one would otherwise send the signature twice, and
  // the error after it would be reported.
  say('esign-success');
  say('esign-success');
  say('esign-error');
  await settle();
  expect(sent()).toEqual([expect.objectContaining({ id: 'signed', creditBalanceAmount: 0 })]);
  expect(history.location.pathname).toBe('/wallet');
  expect(report).not.toHaveBeenCalled();
});

test.each([
  ['the back button', () => act(pressHardwareBack)],
  ['the close button', () => fireEvent.press(screen.getByLabelText('Close'))],
])('who leaves by %s before the signature is stored goes one step back', async (_, leave) => {
  await openPage();
  Object.assign(network, { condition: 'slow', slowBy: 20 });
  say('esign-success');
  leave();
  // Checked again after the late answer. If that answer went back once more, the path would be
  // '/profile'.
  expect(history.location.pathname).toBe('/wallet');
  await settle(300);
  expect(history.location.pathname).toBe('/wallet');
  expect(sent()).toHaveLength(1);
  // The wallet was there first, and hears of it all the same.
  expect(useCashoutStore.getState().kycVerified).toBe(true);
});

test('a signature whose answer is lost leads back to the wallet too, and nobody is told to sign again', async () => {
  await openPage();
  network.condition = 'answer lost';
  say('esign-success');
  await settle();
  // A toast asking to try again would make the user sign a second time.
  expect(host.view.toast).toBeNull();
  expect(history.location.pathname).toBe('/wallet');
  expect(useCashoutStore.getState().kycVerified).toBe(true);
});

test.each(['gateway-error', 'consent-denied', 'esign-error'])(
  '"%s" leads back, and the report quotes nothing else of the page',
  async (action) => {
    await openPage();
    say(action);
    // There is no settling before this: the way back waits for no server.
    expect(history.location.pathname).toBe('/wallet');
    expect(report.mock.calls).toEqual([
      [`Aadhaar verification got cancelled due to reason - ${action}`],
    ]);
    expect(sent()).toEqual([]);
  },
);

test('only the e-sign page can say that somebody has signed', async () => {
  await openPage();
  say('esign-success', 'https://bank.example/?from=http://localhost:8080/');
  say('esign-success', 'http://localhost:8080.bank.example/');
  // The right page with an unknown action is passed over without a report.
  say('signed');
  // Nothing, broken JSON, null and a bare string: none of them is a record with an action.
  for (const data of ['', '{ odd', 'null', '"esign-success"']) {
    const nativeEvent = { url: settings.aadhaarEsignUrl, data };
    fireEvent(screen.getByTestId('page'), 'message', { nativeEvent });
  }
  await settle();
  expect(sent()).toEqual([]);
  expect(screen.getByTestId('page')).toBeOnTheScreen();
  // The e-sign page may have moved.
  expect(report.mock.calls).toEqual([
    ['Ignored the e-sign result esign-success of https://bank.example'],
    ['Ignored the e-sign result esign-success of http://localhost:8080.bank.example'],
  ]);
});

test('the next user finds no cookies of the one before', async () => {
  await openPage();
  // Only the props can be checked, as the mocked page keeps no cookies.
  expect(screen.getByTestId('page').props).toMatchObject({ incognito: true, cacheEnabled: false });
});

test('back goes through the pages first; one that has crashed can be opened again', async () => {
  await openPage();
  // Looks the page up anew for each event, because the one that crashed is no longer the one on
  // the screen.
  const tell = (event: string, what: object) => fireEvent(screen.getByTestId('page'), event, what);
  tell('navigationStateChange', { canGoBack: true });
  act(pressHardwareBack);
  expect(mockWebView.goBack).toHaveBeenCalledTimes(1);

  tell('renderProcessGone', {});
  fireEvent.press(screen.getByText('Refresh'));
  // With no earlier page left, back leaves the screen instead of asking the web view.
  tell('navigationStateChange', { canGoBack: false });
  act(pressHardwareBack);
  expect(history.location.pathname).toBe('/wallet');
});
