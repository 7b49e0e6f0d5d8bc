import { Platform } from 'react-native';
import * as constants from '../../src/app/constants';
import { host } from './host';

/**
 * For unit tests: a fresh host on the given platform. Code that looks at the platform while it is
 * loading, as the capability flags do with the host, needs `jest.isolateModules` besides.
 */
export function startHost(
  platform: 'android' | 'ios',
  options?: Omit<NonNullable<Parameters<typeof host.start>[0]>, 'platform'>,
) {
  Platform.OS = platform;
  Object.assign(constants, { isAndroid: platform === 'android' });
  host.start({ ...options, platform });
}
