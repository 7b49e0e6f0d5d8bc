/*
 * Plays the way into a family through the real screen, against a simulated network and host. The
 * tests press buttons by their labels, then look at the dialogs shown, the join requests recorded,
 * the toasts and the calls to the host. Lost answers, failures and late first answers are set up
 * through the network's condition or a spy on the service.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { network, traffic } from '../../../simulator/api/network';
import { host } from '../../../simulator/host/host';
import { openScreen, settle } from '../../../simulator/host/openScreen';
import { pressHardwareBack } from '../../../simulator/native/backHandler';
import { setDataAsyncStorage } from '../../app/storage/deviceStorage';
import { ZubiFamilyService } from '../service';
import type { MemberStatus } from '../types';

const WRONG = 'Something went wrong.';
/** The finger then rests, as every guard wants it to. */
const REST = 450;

const toasts = () => host.argsOf('Toast.show').map(([text]) => text);
const requests = () => traffic.filter(({ path }) => path.endsWith('/join'));

async function press(label: string) {
  // Several elements can bear one label; the last in the tree is taken, which is the one drawn
  // later.
  fireEvent.press(screen.getAllByLabelText(label).at(-1) as never);
  await settle(REST);
}

/** As far as the question whether the visitor really wants to. */
async function askToJoin(name = 'Family') {
  await openScreen(name);
  await press('Request to join');
}

// Nobody reaches the door before the onboarding is closed.
beforeAll(() => setDataAsyncStorage(true, 'family_onboarding_shown'));
// Takes the spies off the shared service, or they would reach into the next test.
afterEach(() => jest.restoreAllMocks());

test('a visitor thinks twice, asks to join, and is told to wait for the owner', async () => {
  await askToJoin();
  expect(screen.getByText('Leave your family?')).toBeOnTheScreen();
  await press('Cancel');
  // Cancel leaves before anything is sent, so the later count starts from zero.
  expect(requests()).toEqual([]);

  await press('Request to join');
  await press('Send');
  expect(requests()).toMatchObject([
    { path: expect.stringContaining('/family/lions/'), sent: { removeFromOtherFamilies: true } },
  ]);
  expect(screen.getByText('Review Pending')).toBeOnTheScreen();
  act(() => void pressHardwareBack());
  expect(screen.queryByText('Review Pending')).toBeNull();
  expect(screen.getByLabelText('In Review')).toBeDisabled();
  // The back press was spent on the notice and did not close the page below it.
  expect(host.argsOf('Launcher.closeScreen')).toEqual([]);
});

test('a double tap asks once where nobody has to think twice', async () => {
  await openScreen('Family, joins at once');
  const button = screen.getByLabelText('Request to join');
  // Both presses fall into one act, before a new render could disable the button, so the guard in
  // the handler has to stop the second.
  act(() => {
    fireEvent.press(button);
    fireEvent.press(button);
  });
  await settle();
  expect(requests()).toHaveLength(1);
  expect(screen.getByText('Review Pending')).toBeOnTheScreen();
});

test('a request that arrived is not called a failure because its answer got lost', async () => {
  await askToJoin();
  network.condition = 'answer lost';
  await press('Send');
  // The send fails here, but the family's record then shows the request in review, so no error
  // reaches the visitor.
  expect(toasts()).toEqual([]);
  expect(screen.getByText('Review Pending')).toBeOnTheScreen();
});

test('after a failure it looks for the first request before it sends another', async () => {
  await askToJoin();
  network.condition = 'answer lost';
  // Only the first look at the record fails. That leaves it open whether the request arrived,
  // which makes the next Send look again before asking.
  jest.spyOn(ZubiFamilyService, 'fetchFamilyPage').mockRejectedValueOnce(new Error('lost, too'));
  await press('Send');
  expect(toasts()).toEqual([WRONG]);

  network.condition = 'good';
  await press('Send');
  // Still one: the second Send found the first request in the record and returned without sending.
  expect(requests()).toHaveLength(1);
  expect(screen.getByText('Review Pending')).toBeOnTheScreen();
});

test('a request that never left can be sent again', async () => {
  await askToJoin();
  network.condition = 'failing';
  await press('Send');
  expect(toasts()).toEqual([WRONG]);
  network.condition = 'good';
  await press('Send');
  expect(screen.getByText('Review Pending')).toBeOnTheScreen();
});

/** The first answer comes when the test wants it. */
async function askAndWait() {
  await openScreen('Family');
  let answer = (_: MemberStatus) => {};
  jest.spyOn(ZubiFamilyService, 'checkMemberStatus').mockReturnValueOnce(
    new Promise((resolve) => {
      // The promise runs this at once, so the placeholder is replaced before anyone can call it.
      answer = resolve;
    }),
  );
  await press('Request to join');
  return async (status: MemberStatus) => {
    answer(status);
    await settle();
  };
}

test('who has left before the first answer joins nothing', async () => {
  const answer = await askAndWait();
  await press('Back');
  // Without a question the request would go out directly, so an empty list shows that leaving
  // stopped it.
  await answer({ showConfirmation: false });
  expect([requests(), toasts()]).toEqual([[], []]);
});

test('who reads the questions meanwhile finds the first answer below them', async () => {
  const answer = await askAndWait();
  await press('FAQ');
  await answer({ showConfirmation: true });
  // The first back press closes the questions about families, the second the join question; the
  // page stays open through both.
  act(() => void pressHardwareBack());
  await settle(REST);
  expect(screen.queryByText('What is a family?')).toBeNull();
  expect(screen.getByText('Send Join Request?')).toBeOnTheScreen();
  act(() => void pressHardwareBack());
  expect(screen.queryByText('Send Join Request?')).toBeNull();
  expect(host.argsOf('Launcher.closeScreen')).toEqual([]);
});

test('who is not logged in is led to the login', async () => {
  await openScreen('Family', { phone: { user: 'nobody' } });
  await press('Request to join');
  expect(host.argsOf('Auth.launchLoginV2')).toHaveLength(1);
  // The check ends before any call to the service, so there is no failure to report.
  expect(toasts()).toEqual([]);
});
