/*
 * Checks that the toast needs both a receiver whose video is muted and a gift marked as a lens
 * gift. Each row gets its own jotai store with two people in it, and the gift is selected only
 * after the first render, as in the tray.
 */
import { act, render } from '@testing-library/react-native';
import { createStore, Provider } from 'jotai';
import { host } from '../../../simulator/host/host';
import { startHost } from '../../../simulator/host/startHost';
import {
  baseComponentDataAtom,
  hostParticipantsAtom,
  selectedCohostAtom,
} from '../../app/screenValues';
import type { SelectedGift } from '../data/types';
import { selectedGiftAtom } from '../trayValues';
import { LensGiftToast } from './LensGiftToast';

const sunglasses = { giftId: 'sunglasses', extraGiftMeta: { isLensGift: true } } as SelectedGift;
const rose = { giftId: 'rose' } as SelectedGift;

test.each([
  ['the host, whose camera is off', sunglasses, null, 1],
  ['a co-host, whose camera is on', sunglasses, 'ravi', 0],
  ['the host, who needs no camera for it', rose, null, 0],
])('a gift to %s', (_, gift, cohost, toasts) => {
  startHost('android');
  const values = createStore();
  values.set(baseComponentDataAtom, { liveStreamData: { liveStreamId: 'l1', hostId: 'meera' } });
  values.set(hostParticipantsAtom, [
    { memberId: 'meera', isVideoMute: true },
    { memberId: 'ravi' },
  ]);
  // With null the gift goes to the host, meera. With ravi it goes to somebody without an
  // isVideoMute field, which counts as a camera that is on.
  values.set(selectedCohostAtom, cohost);
  render(
    <Provider store={values}>
      <LensGiftToast />
    </Provider>,
  );
  act(() => values.set(selectedGiftAtom, gift));
  expect(host.argsOf('Toast.show')).toHaveLength(toasts);
});
