/*
 * Walks through the sheet as a host would: a gift without targets, a change of gift, a refused
 * Done and an accepted one. Then it checks what reached the host app and in which order.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { host } from '../../../../simulator/host/host';
import { openScreen, settle, trackedEvents } from '../../../../simulator/host/openScreen';
import { REST } from '../../../app/hooks/useOneAtATime';

type Found = ReturnType<typeof screen.getByText>;
/**
 * Takes the last match, as the same text may stand on the screen more than once.
 */
const press = (text: string) => fireEvent.press(screen.getAllByText(text).at(-1) as Found);

test('a host picks a gift and a number; the host app gets them once, at today’s price', async () => {
  await openScreen('Live goal, choose gift');
  press('Golden Ticket');
  // This gift brings up no footer, as one without a slab does.
  expect(screen.queryByText('Select the Target')).toBeNull();

  press('Rose');
  // The usual list has no 50, so this number comes from the host app's own list.
  press('50');
  press('Fireworks');
  // What was chosen for the other gift doesn't count for this one.
  press('Done');
  expect(host.argsOf('Toast.show')).toEqual([['Please select target quantity', 0]]);
  // The refused press set the guard as well, so Done must rest before it works again.
  await settle(REST + 50);
  press('21');
  const done = screen.getByText('Done');
  act(() => {
    fireEvent.press(done);
    fireEvent.press(done);
  });

  const thumb = expect.stringContaining('fireworks');
  expect(host.argsOf('LiveStream.setLivestreamLiveGoalsGift')).toEqual([
    ['fireworks', thumb, 'Fireworks', 21, 199],
  ]);
  expect(trackedEvents(1306199849)).toMatchObject([
    { action: 'Choose Gift', referrerComponent: 'pre_go_live' },
  ]);
  // The root view may be gone once the host app has been asked to close it.
  const names = host.calls.map(({ name }) => name);
  const close = names.indexOf('Launcher.closeScreen');
  // The two calls right before the close must be the event and then the goal.
  expect(names.slice(close - 2, close)).toEqual([
    'LiveStream.trackEvent',
    'LiveStream.setLivestreamLiveGoalsGift',
  ]);
});
