import AsyncStorage from '@react-native-async-storage/async-storage';
import { cleanup } from '@testing-library/react-native';
import { getAllGenericPasswordServices, resetGenericPassword } from 'react-native-keychain';
import { holdAnswers, startServers } from '../api/adapter';
import { type ScreenChanges, showScreen } from './openScreen';

/** What outlives a run of the module, and what the test shares with all of them. */
const lasting = {
  '@react-native-async-storage/async-storage': require('@react-native-async-storage/async-storage'),
  'react-native-keychain': require('react-native-keychain'),
  './host': require('./host'),
  axios: require('axios'),
  react: require('react'),
  '@testing-library/react-native': require('@testing-library/react-native'),
};

function moment() {
  let come = () => {};
  const hasCome = new Promise<void>((resolve) => {
    come = resolve;
  });
  return { come, hasCome };
}

let testEnd = moment();
let leaveRun = async () => {};

async function endRun() {
  cleanup();
  // A dead module hears nothing. The one that the test file shares lives on after the test.
  holdAnswers(testEnd.hasCome);
  await leaveRun();
}

beforeEach(startServers);

afterEach(async () => {
  await endRun();
  testEnd.come();
  testEnd = moment();
  await new Promise((resolve) => setImmediate(resolve));
  await AsyncStorage.clear();
  for (const service of await getAllGenericPasswordServices()) {
    await resetGenericPassword({ service });
  }
});

/**
 * For unit tests: the phone kills the module, and the host opens a screen in a new run of it, by
 * the same user or another one:
 *
 *   await openScreen('Gift tray');
 *   await restart('Gift tray', { phone: { user: 'ravi' }, condition: 'offline' });
 *
 * Disk, keychain and servers go on. Every file of the module is loaded anew, so what a test has
 * imported from `src` belongs to the run before: look at the screen, the host and the servers.
 */
export async function restart(nameOrPath: string, changes?: ScreenChanges) {
  await endRun();
  for (const [name, module] of Object.entries(lasting)) jest.doMock(name, () => module);
  const runEnd = moment();
  // Whatever is loaded until then is this run's own.
  const run = jest.isolateModulesAsync(() => runEnd.hasCome);
  leaveRun = async () => {
    runEnd.come();
    await run;
  };
  await showScreen(nameOrPath, changes);
}
