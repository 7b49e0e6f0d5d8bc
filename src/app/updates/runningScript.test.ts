/*
 * Restarts the app with slowed storage reads while an update reports its first run, then expects
 * exactly one event, which still names the signed-in user.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import codePush, { type LocalPackage } from '@revopush/react-native-code-push';
import { openScreen, trackedEvents } from '../../../simulator/host/openScreen';
import { restart } from '../../../simulator/host/restart';
import { users } from '../../../simulator/host/users';

test('the first run of a new script counts for the user whom a slow disk still holds', async () => {
  await openScreen('/nowhere');
  // Taken before the spy goes in: the mock needs the earlier function, as calling
  // AsyncStorage.getItem inside it would recurse without end.
  const { getItem } = AsyncStorage;
  jest.spyOn(AsyncStorage, 'getItem').mockImplementation(async (key) => {
    await new Promise((resolve) => setTimeout(resolve, 10));
    return getItem(key);
  });
  const update = { isFirstRun: true, label: 'v9' } as LocalPackage;
  jest.spyOn(codePush, 'getUpdateMetadata').mockResolvedValueOnce(update);
  await restart('/nowhere');
  expect(trackedEvents(1397824909)).toMatchObject([
    { action: 'SUCCESSFUL_FIRST_RUN', newCodepushLabel: 'v9', memberId: users.asha.userId },
  ]);
});
