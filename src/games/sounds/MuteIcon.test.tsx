/*
 * Mutes the spin wheel, restarts the app and unmutes it, comparing the players' volumes at each
 * stage with the stored choice.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { fireEvent, screen } from '@testing-library/react-native';
import { openScreen, settle, trackedEvents } from '../../../simulator/host/openScreen';
import { restart } from '../../../simulator/host/restart';
import { players } from '../../../simulator/host/sound';

const press = (label: string) => fireEvent.press(screen.getByLabelText(label));
/**
 * A set holds one number when all players agree, however many there are. Without players it is
 * empty, so a screen that loaded no sound can't pass.
 */
const volumes = () => new Set([...players.values()].map(({ volume }) => volume));

test('the phone remembers who wants silence', async () => {
  await openScreen('Spin wheel');
  await settle();
  expect(volumes()).toEqual(new Set([0.2]));
  press('Mute');
  expect(volumes()).toEqual(new Set([0]));
  expect(trackedEvents(1303135410)).toMatchObject([{ action: 'mute' }]);
  // The host app knows this entry, too.
  expect(await AsyncStorage.getItem('mute-unmute-state')).toBe('{"state":true}');

  await restart('Spin wheel');
  await settle();
  expect(volumes()).toEqual(new Set([0]));
  press('Unmute');
  expect(volumes()).toEqual(new Set([0.2]));
});
