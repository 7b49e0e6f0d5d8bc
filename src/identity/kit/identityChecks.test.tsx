/*
 * Takes the PAN card and selfie screens from the first photo to the e-sign step, with a simulated
 * camera, network and identity server. `open` pushes a screen on top of the profile, `fillIn` or
 * `take` brings what is to be checked, and `verify` sends it. The tests then look at the path, the
 * toast, the reports and the requests in `sent`. `phoneCamera`, `identityDesk` and `network` are
 * shared objects, set before the step that they are meant to affect.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { startServers } from '../../../simulator/api/adapter';
import { identities, identityDesk } from '../../../simulator/api/identity';
import { network, traffic } from '../../../simulator/api/network';
import { phoneCamera } from '../../../simulator/host/camera';
import { host } from '../../../simulator/host/host';
import { openScreen, settle, trackedEvents } from '../../../simulator/host/openScreen';
import { signIn } from '../../../simulator/host/signIn';
import { startHost } from '../../../simulator/host/startHost';
import { ErrorHandler } from '../../app/errors/ErrorHandler';
import { Upload } from '../../app/host/Upload';
import type { MemoryHistory } from '../../app/router/history';
import { Router, useHistory } from '../../app/router/Router';
import { CurrentScreen } from '../../app/shell/CurrentScreen';
import { useCashoutStore } from '../../wallet/kyc/store';
import { CashoutServiceWrapper } from '../kitSetup';

const report = jest.spyOn(ErrorHandler, 'reportStringError').mockImplementation();

const PAN = '/cashout/kyc-verification/SELF';
const SELFIE = '/cashout/face-verification/SELF';
const panImage = 'https://pictures.zubi.example/pan.png';

let history: MemoryHistory;

/**
 * At index 0 nothing has been pushed yet, and nothing is drawn.
 */
function Phone() {
  history = useHistory();
  return history.index ? <CurrentScreen /> : null;
}

/** As the wallet opens it. What is shown there counts for nothing here. */
async function open(path: string, state?: object) {
  render(<Phone />, { wrapper: Router });
  act(() => history.push('/profile'));
  act(() => history.push(path, state));
  // `Phone` reads `history.index` only while it renders, so it is rendered again once the pushes
  // are done.
  screen.rerender(<Phone />);
  await settle();
}

const take = async (button: string) => {
  fireEvent.press(screen.getByText(button));
  await settle(0);
};

async function fillIn({ number = 'ABCDE1234F', hasBirthday = true } = {}) {
  await take('Upload image');
  fireEvent.changeText(screen.getByPlaceholderText('PAN Number'), number);
  fireEvent.changeText(screen.getByPlaceholderText('Name as per PAN'), 'ASHA RAO');
  // The guardian's form has no date field, and looking for one would throw.
  if (!hasBirthday) return;
  fireEvent.press(screen.getByLabelText('Date of birth'));
  fireEvent.press(screen.getByText('Set'));
}

async function verify(wait = 350) {
  fireEvent.press(screen.getByText('Verify'));
  await settle(wait);
}

/** The cards and faces that were to be checked. */
const sent = () =>
  traffic.filter(({ path }) => /identity\/pan-/.test(path)).map((request) => request.sent);

beforeEach(() => {
  startHost('android');
  startServers();
  signIn('asha');
  report.mockClear();
});

test('card and selfie lead to the signature, and that leads back out', async () => {
  await open(`${PAN}?skipFace=0`);
  await fillIn();
  await verify();
  expect(history.location.pathname).toBe(SELFIE);
  await take('Take Selfie');
  await verify();
  // The photo sent along with the selfie must be the very one that was sent with the card; the
  // selfie screen gets it through the route's state.
  const [card, faces] = sent() as Record<string, string>[];
  expect(faces).toMatchObject({ relation: 'SELF', idFrontImage: card?.idFrontImage });
  expect(history.location).toMatchObject({
    pathname: '/cashout/e-sign',
    state: { signerName: 'ASHA RAO', isAdult: true },
  });
  // One press leads past the selfie and the card to the profile, so the finished steps leave no
  // entries in the history.
  fireEvent.press(screen.getByLabelText('Back'));
  expect(history.location.pathname).toBe('/profile');
});

test('a minor’s guardian brings a card and a face of their own', async () => {
  identityDesk.isMinor = true;
  // The minor has shown their face already; the guardian hasn't.
  await open(`${PAN}?skipFace=1`);
  await fillIn();
  await verify();
  expect(screen.getByText('Guardian Identity')).toBeOnTheScreen();
  expect(screen.getByText('Upload image')).toBeOnTheScreen();
  // The pattern matches any input that holds at least one character. The guardian's form must not
  // start with the minor's entries.
  expect(screen.queryByDisplayValue(/./)).toBeNull();

  await fillIn({ number: 'FGHIJ5678K', hasBirthday: false });
  await verify();
  // The minor's card was sent first, so the guardian's is the last in the list.
  expect(sent().at(-1)).toMatchObject({ relation: 'GUARDIAN', idNumber: 'FGHIJ5678K' });
  expect(history.location.pathname).toBe('/cashout/face-verification/GUARDIAN');
  await take('Take Selfie');
  await verify();
  expect(history.location).toMatchObject({
    pathname: '/cashout/e-sign',
    state: { isAdult: false },
  });
});

describe.each(['fails', 'no address'] as const)('an upload that ends with "%s"', (upload) => {
  test('sends no card', async () => {
    await open(PAN);
    await fillIn();
    // Set after the photo is taken, because the upload begins only with Verify.
    phoneCamera.upload = upload;
    await verify();
    expect(screen.getByText('Image Upload failed')).toBeOnTheScreen();
    expect(host.view.toast?.text).toBe('Error while uploading pan card. Please try again.');
    expect(trackedEvents(800)).toMatchObject([{ action: 'pan_verification', user_role: 'user' }]);
    expect(report.mock.calls).toEqual([['Failed to upload Pan Picture. Please try again.']]);
    expect(sent()).toEqual([]);
  });

  test('sends no face', async () => {
    await open('/cashout/face-verification/GUARDIAN', { panImage });
    await take('Take Selfie');
    phoneCamera.upload = upload;
    await verify();
    expect(host.view.toast?.text).toBe('Error while uploading image. Please try again.');
    expect(trackedEvents(800)).toMatchObject([
      { action: 'selfie_verification', user_role: 'guardian' },
    ]);
    expect(report.mock.calls).toEqual([['Error while uploading selfie GUARDIAN']]);
    expect(sent()).toEqual([]);
  });
});

test.each([
  ['card', PAN, 'Upload image'],
  ['face', SELFIE, 'Take Selfie'],
])('only a camera that fails is reported, and not who takes no photo of a %s', async (...row) => {
  const [, path, button] = row;
  await open(path, { panImage });
  // Closing the camera is the user's choice and must leave no report. The count of one at the end
  // therefore belongs to the failure alone.
  phoneCamera.outcome = 'cancelled';
  await take(button);
  expect(report).not.toHaveBeenCalled();
  phoneCamera.outcome = 'failed';
  await settle(350);
  await take(button);
  expect(report).toHaveBeenCalledTimes(1);
});

/**
 * The shape of an axios error for a 400 answer; `isAxiosError` is the flag by which axios knows
 * its own errors.
 */
const refusal = (error: object) => ({
  isAxiosError: true,
  response: { status: 400, data: { error } },
});

// An error tied to a field is shown there and not reported. One from the card check is shown and
// reported by its code, 7. Any other leads to the general toast and a report with the status, 400;
// its text, here a name, must appear in no report.
test.each([
  ['a field', { cause: { idName: 'Another name' } }, 'Another name', null],
  [
    'the card',
    { code: 7, cause: { externalServiceError: 'No such card' } },
    'No such card',
    'Problem in pan verification, can not fetch PAN details, code=7',
  ],
  ['something', { message: 'ASHA RAO?' }, null, 'Problem in pan verification, code=400'],
])('a refusal of %s is told, and reported without what is on the card', async (...row) => {
  const [, error, message, reported] = row;
  jest.spyOn(CashoutServiceWrapper, 'checkPanKyc').mockRejectedValueOnce(refusal(error));
  await open(PAN);
  await fillIn();
  await verify();
  if (message) expect(screen.getByText(message)).toBeOnTheScreen();
  else expect(host.view.toast?.text).toMatch('There is a problem with the service.');
  expect(report.mock.calls).toEqual(reported ? [[reported]] : []);
  expect(history.location.pathname).toBe(PAN);
});

test('a guardian is told what is wrong with a birth date that the form doesn’t ask for', async () => {
  // This form has no date input to show the error under, so the text has to appear somewhere else
  // on the screen.
  const error = { cause: { idDob: 'Too young to sign' } };
  jest.spyOn(CashoutServiceWrapper, 'checkPanKyc').mockRejectedValueOnce(refusal(error));
  await open('/cashout/kyc-verification/GUARDIAN');
  await fillIn({ hasBirthday: false });
  await verify();
  expect(screen.getByText('Too young to sign')).toBeOnTheScreen();
});

test('another face is told once, and then another photo can be taken', async () => {
  identityDesk.facesMatch = false;
  await open(SELFIE, { panImage });
  await take('Take Selfie');
  await verify();
  expect(screen.getByText('This face is not the one on the PAN card')).toBeOnTheScreen();
  // Closes the message and sends nothing: the count stays at one.
  fireEvent.press(screen.getByText('Retry'));
  expect(screen.queryByText('Retry')).toBeNull();
  expect(sent()).toHaveLength(1);

  // The camera now ends without a picture. The rejected photo must be gone by then, or Verify
  // could send it again.
  phoneCamera.outcome = 'no picture';
  await settle(350);
  await take('Retake');
  expect(screen.getByText('Take Selfie')).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Verify' })).toBeDisabled();
});

// Each row gives the screen, the way to bring its photo, and the path that must follow although
// the check itself gives no usable answer.
describe.each([
  ['a card', PAN, fillIn, SELFIE],
  ['a face', SELFIE, () => take('Take Selfie'), '/cashout/e-sign'],
])('the answer about %s gets lost', (...row) => {
  const [, path, bring, next] = row;

  test('and the server’s record leads on', async () => {
    await open(path, { panImage });
    await bring();
    network.condition = 'answer lost';
    await verify();
    expect(history.location.pathname).toBe(next);
    expect(host.view.toast).toBeNull();
  });

  test('and what was passed isn’t checked again, but leads on as well', async () => {
    // All three checks are on record before the screen opens, so Verify has to lead on from what
    // is already done.
    identities.asha.done = ['OCR', 'NUM', 'FACE'];
    identityDesk.checksOnce = true;
    await open(path, { panImage });
    await bring();
    await verify();
    expect(history.location.pathname).toBe(next);
  });
});

test('without a record nobody is taken for a minor', async () => {
  // A network's login page can arrive in place of the record. It has no `isAdult`, and `nextStep`
  // takes a missing one for a minor's, so an adult would land on the guardian's PAN form.
  const page = '<html>Log in to this network</html>' as unknown;
  jest.spyOn(CashoutServiceWrapper, 'getUserRedeemData').mockResolvedValueOnce(page as never);
  await open(SELFIE, { panImage });
  await take('Take Selfie');
  await verify();
  expect(host.view.toast?.text).toMatch('There is a problem with the service.');
  expect(history.location.pathname).toBe(SELFIE);
});

test('an answer takes nobody to the next step who has gone back', async () => {
  await open(PAN);
  await fillIn();
  Object.assign(network, { condition: 'slow', slowBy: 100 });
  // Returns while the answer, slowed by 100, is still on its way, so that the press on Back comes
  // first.
  await verify(10);
  fireEvent.press(screen.getByLabelText('Back'));
  await settle(300);
  expect(history.location.pathname).toBe('/profile');
  // The wallet there has asked before the card was accepted, and would ask for it again.
  expect(useCashoutStore.getState().kycStatus).toBe('FACE');
});

test.each([
  [PAN, 'Upload image'],
  [SELFIE, 'Take Selfie'],
])('on %s two quick taps open the camera once', async (path, text) => {
  await open(path);
  const button = screen.getByText(text);
  // Both taps fall before the next drawing, so a button that is merely drawn as disabled could not
  // stop the second.
  act(() => {
    fireEvent.press(button);
    fireEvent.press(button);
  });
  await settle();
  expect(host.argsOf('Camera.openCamera')).toHaveLength(1);
});

describe('the next user', () => {
  test('sends no photo of the one before', async () => {
    // Replaced by the promise's own `resolve` below, which lets the test decide when the upload
    // ends.
    let finish = (_address: string) => {};
    await openScreen('PAN form');
    jest.spyOn(Upload, 'uploadImage').mockReturnValueOnce(
      new Promise((resolve) => {
        finish = resolve;
      }),
    );
    await fillIn();
    // Starts the upload and leaves it hanging while the user changes.
    await verify(0);
    act(() => host.logIn('ravi'));
    await settle();
    // The first user's photo gets its address only now, with the second user logged in. A card
    // sent at this point would go out under the wrong account.
    finish(panImage);
    await settle();
    expect(sent()).toEqual([]);
    expect(screen.queryByDisplayValue('ASHA RAO')).toBeNull();
  });

  test('is not compared with the card of the one before', async () => {
    await openScreen('PAN form');
    await fillIn();
    await verify();
    expect(screen.getByText('Take Selfie')).toBeOnTheScreen();
    act(() => host.logIn('ravi'));
    await settle();
    // The second user has to start with a card of their own. Staying on the selfie would compare
    // their face with the first user's card.
    expect(screen.getByPlaceholderText('PAN Number')).toBeOnTheScreen();
  });
});
