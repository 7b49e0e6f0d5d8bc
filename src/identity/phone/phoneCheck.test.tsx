/*
 * Plays the phone check through the rendered screens, from typing a number to leaving the result,
 * against a simulated network and host. Each test opens a screen, types and presses like a user,
 * and lets `settle` give the requests time to finish. What it then checks is the drawn text, the
 * requests kept in `traffic` or the calls that the host has got. `network.condition` decides how
 * requests fare, so a test sets it just before the step that it should hit.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { network, traffic } from '../../../simulator/api/network';
import { host } from '../../../simulator/host/host';
import { openScreen, settle } from '../../../simulator/host/openScreen';
import { pressHardwareBack } from '../../../simulator/native/backHandler';

const press = (text: string) => fireEvent.press(screen.getByText(text));
const pressBack = () => act(() => void pressHardwareBack());
const goOn = () => fireEvent.press(screen.getByLabelText('Next'));
const typeNumber = (text: string) =>
  fireEvent.changeText(screen.getByPlaceholderText('Mobile Number'), text);
const typeCode = (text: string) =>
  fireEvent.changeText(screen.getByPlaceholderText('Enter OTP...'), text);

/** What our servers were asked, in the words of the address. */
const asked = () =>
  traffic.flatMap(({ path }) => /(verify-phone|request-otp|verify-otp)/.exec(path)?.[1] ?? []);
/**
 * Each report becomes JSON text, so that a test can look for a piece of it at whatever depth it
 * stands.
 */
const reports = () =>
  traffic.filter(({ path }) => path.startsWith('/errors/')).map(({ sent }) => JSON.stringify(sent));
/**
 * While this is 0, a press has only moved within the app.
 */
const closings = () => host.argsOf('Launcher.closeScreen').length;

test('a wrong code, then the right one, which is sent once and leads back to the money', async () => {
  await openScreen('Phone check');
  // Ten digits that don't begin with 91 go by themselves, so the code is already requested when
  // the field for it is looked up.
  typeNumber('9800000001');
  await settle();
  typeCode('123455');
  await settle();
  expect(screen.getByText('This is not the code that we sent')).toBeOnTheScreen();
  typeCode('123456');
  // The sixth digit has already sent 123456. This press must add nothing: the two 'verify-otp'
  // below are for 123455 and 123456.
  goOn();
  await settle();
  expect(screen.getByText('Now you can start redeeming Diviv')).toBeOnTheScreen();
  expect(asked()).toEqual(['verify-phone', 'request-otp', 'verify-otp', 'verify-otp']);
  press('Done');
  await settle();
  expect(screen.queryByText('Done')).toBeNull();
  expect(closings()).toBe(0);
});

test('the screen that has asked for the check is come back to, not opened again', async () => {
  await openScreen('Redeem, phone check wanted');
  fireEvent.changeText(screen.getByLabelText('Amount'), '500');
  await settle(560);
  fireEvent.press(screen.getByRole('button', { name: 'Redeem' }));
  press('Verify');
  await settle();
  typeNumber('9800000001');
  await settle();
  typeCode('123456');
  await settle();
  press('Done');
  await settle();
  expect(screen.getByLabelText('Amount')).toBeOnTheScreen();
  pressBack();
  // One press back is enough to close. A second copy of the screen would have left the first one
  // beneath it.
  expect(closings()).toBe(1);
});

test.each([
  ['goes back', pressBack],
  ['edits the number', () => press('Edit')],
])('whoever %s is sent no code any more', async (_, leaveNumber) => {
  await openScreen('Phone check');
  network.condition = 'slow';
  network.slowBy = 100;
  typeNumber('9800000001');
  leaveNumber();
  // The wait of 200 outlasts the delay of 100, so the answer to the lookup does come. It must not
  // be followed by 'request-otp', either because the screen is closed or because "Edit" has
  // dropped the record that the answer is about.
  await settle(200);
  expect(asked()).toEqual(['verify-phone']);
});

test('what has failed can be sent again with the round button', async () => {
  await openScreen('Phone check');
  network.condition = 'failing';
  typeNumber('9800000001');
  await settle();
  expect(screen.getByText('Something went wrong.')).toBeOnTheScreen();
  network.condition = 'good';
  // A failed request leaves the number in place, and the button starts again with the lookup.
  goOn();
  await settle();
  network.condition = 'offline';
  typeCode('123456');
  await settle();
  expect(screen.getByText('Something went wrong.')).toBeOnTheScreen();
  network.condition = 'good';
  // A code whose request failed counts as neither refused nor under way, so the same six digits
  // may be sent once more.
  goOn();
  await settle();
  expect(screen.getByText('Linked successful')).toBeOnTheScreen();
});

test.each([
  ['answer lost', 'a cash-out learns that the number is verified', 'CASH_OUT', 'Linked successful'],
  ['failing late', 'a cash-out learns it, too', 'CASH_OUT', 'Linked successful'],
  ['answer lost', 'a purchase can’t, and sends it again', 'CASH_IN_IOS', 'Something went wrong.'],
] as const)('after a right code and "%s", %s', async (condition, _, flowScreen, text) => {
  await openScreen('Phone check', { routeState: { flowScreen } });
  typeNumber('9800000001');
  await settle();
  network.condition = condition;
  typeCode('123456');
  await settle();
  expect(screen.getByText(text)).toBeOnTheScreen();
  // The outcome stands on the screen itself, with no toast on top of it.
  expect(host.view.toast).toBeNull();
});

test('the words of a refusal are shown, but reports don’t tell the number', async () => {
  await openScreen('Phone check');
  // Ten digits without a leading 0 pass the app's own check, so this refusal comes from the
  // servers, and its words hold the whole number.
  typeNumber('1234567890');
  await settle();
  expect(screen.getByText('911234567890 is no phone number')).toBeOnTheScreen();
  expect(reports()).toEqual([expect.stringContaining('Error while validating number api call')]);
  // Five digits are enough to find a number that was cut or written without its calling code, too.
  expect(reports().join()).not.toContain('12345');
});

test('the wait for another code goes on while the phone is locked', async () => {
  await openScreen('Phone check');
  typeNumber('9800000001');
  await settle();
  expect(screen.getByText('Resend in')).toBeOnTheScreen();
  // Only the clock jumps, by a second more than the wait of 30. A countdown that counted its own
  // ticks would still be running after the 1700 below.
  const later = Date.now() + 31_000;
  const clock = jest.spyOn(Date, 'now').mockImplementation(() => later);
  await settle(1700);
  clock.mockRestore();
  press('Resend OTP');
  await settle();
  expect(asked()).toEqual(['verify-phone', 'request-otp', 'request-otp']);
  expect(screen.getByText('Resend in')).toBeOnTheScreen();
});

test('the hardware back button closes the list of countries first', async () => {
  await openScreen('Phone check');
  fireEvent.press(screen.getByLabelText('India +91'));
  fireEvent.changeText(screen.getByPlaceholderText('Search Country'), 'bang');
  expect(screen.queryByText('Indonesia')).toBeNull();
  press('Bangladesh');
  expect(screen.getByLabelText('Bangladesh +880')).toBeOnTheScreen();

  fireEvent.press(screen.getByLabelText('Bangladesh +880'));
  // The first press back only closes the list. The second one, with no list open, closes the
  // screen.
  pressBack();
  await settle();
  expect(screen.queryByPlaceholderText('Search Country')).toBeNull();
  expect(closings()).toBe(0);
  pressBack();
  expect(closings()).toBe(1);
});

test.each([
  ['SUCCESS', 'Done', 1],
  ['FAILURE', 'Retry', 0],
  ['PENDING', 'Retry', 0],
  ['constructor', 'Retry', 0],
])('the result "%s", opened from outside, can be left', async (status, button, reported) => {
  // The status is part of the address, so it can be any word. "constructor" is a name that plain
  // objects inherit: looked up carelessly it would be found, yet it has to end like a failure.
  await openScreen(`/cashout/verification/${status}`);
  press(button);
  await settle();
  expect(closings()).toBe(1);
  expect(reports()).toHaveLength(reported);
});
