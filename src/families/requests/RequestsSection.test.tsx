/*
 * Plays the owner of a family who answers join requests on the whole screen, with a simulated
 * server behind it. Each test opens the section, presses the buttons of one or more people, and
 * then looks at the toasts and at who is left.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { type NetworkCondition, network, traffic } from '../../../simulator/api/network';
import { host } from '../../../simulator/host/host';
import { openScreen, settle, trackedEvents } from '../../../simulator/host/openScreen';
import { ZubiFamilyService } from '../service';
import * as cta from './UserRequestCta';

async function openRequests() {
  await openScreen('Family, owner');
  fireEvent.press(screen.getByText('Requests'));
  await settle();
}

const toasts = () => host.argsOf('Toast.show').map(([text]) => text);

test('whoever waits on later pages shows when all others are answered', async () => {
  await openRequests();
  // 23 people wait, in pages of 10, 10 and 3. Answering a full page empties the list, and the desk
  // then fetches the next one without a scroll.
  for (const count of [10, 10, 3]) {
    const buttons = screen.getAllByText('Accept');
    expect(buttons).toHaveLength(count);
    for (const button of buttons) fireEvent.press(button);
    await settle(100);
  }
  expect(screen.getByText('No pending requests')).toBeOnTheScreen();
  expect(toasts()).toHaveLength(23);
});

test('two quick taps accept once, and the person leaves the others as they were', async () => {
  const drawn = jest.spyOn(cta, 'UserRequestCta');
  await openRequests();
  // Forgets the first drawing of the list, so that what is counted later comes from the answer
  // alone.
  drawn.mockClear();
  const accept = screen.getByLabelText('Accept zoya');
  fireEvent.press(accept);
  fireEvent.press(accept);
  // Accept and Decline share one guard, so this press is dropped while the accept is under way.
  fireEvent.press(screen.getByLabelText('Decline zoya'));
  await settle();
  expect(traffic.filter(({ method }) => method === 'PUT')).toHaveLength(1);
  expect(
    trackedEvents(8670282).flatMap(({ action }) => (/Request/.test(action) ? [action] : [])),
  ).toEqual(['Open Requests Section', 'Accept Request']);
  expect(toasts()).toEqual(['zoya is now one of you']);
  expect(screen.queryByText('@zoya')).toBeNull();
  // The buttons of zoya are drawn again for the spinner. The other rows are memoised and get the
  // same props, so they must not appear here.
  expect([...new Set(drawn.mock.calls.map(([{ name }]) => name))]).toEqual(['zoya']);
});

// The call throws in both rows. With a lost answer, a second look at the server finds the request
// gone, which counts as done. Offline that look fails too, and the person is taken to be still
// waiting.
test.each<[string, NetworkCondition, boolean, string]>([
  ['whose answer got lost is done', 'answer lost', false, 'Successful'],
  ['that never arrived leaves the person in the list', 'offline', true, 'Something went wrong.'],
])('a decline %s', async (_, condition, stays, toast) => {
  await openRequests();
  // Changed only now, because the list itself needs a working network to load.
  network.condition = condition;
  fireEvent.press(screen.getByLabelText('Decline zoya'));
  await settle();
  expect(toasts()).toEqual([toast]);
  expect(screen.queryAllByText('@zoya')).toHaveLength(stays ? 1 : 0);
});

test('a request that was answered on another phone can be pressed away', async () => {
  await openRequests();
  const [zoya] = (await ZubiFamilyService.fetchFamilyRequests({ familyId: 'lions' }))
    .userRequests as [{ requestId: string }];
  await ZubiFamilyService.performActionOnRequest({ familyId: 'lions', ...zoya });
  fireEvent.press(screen.getByLabelText('Accept zoya'));
  await settle();
  // The server's refusal is a clear outcome, so the toast doesn't claim success, yet the person
  // leaves because the server lists the request no more.
  expect(toasts()).toEqual(['Something went wrong.']);
  expect(screen.queryByText('@zoya')).toBeNull();
});
