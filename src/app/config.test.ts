/*
 * Checks which servers and which iOS update key a launch gets for each pair of environment name
 * and debug flag.
 */
import settings from '../../settings.json';
import { config } from './config';

const { production, staging } = settings.environments;

test.each([
  ['production', false, production.apiUrl, production.iosCodePushDeploymentKey],
  ['production', true, production.apiUrl, staging.iosCodePushDeploymentKey],
  // Other truthy values mean a debug launch, but leave the updates alone.
  ['production', 1, production.apiUrl, production.iosCodePushDeploymentKey],
  ['staging', false, staging.apiUrl, staging.iosCodePushDeploymentKey],
  ['preview', false, production.apiUrl, production.iosCodePushDeploymentKey],
  [null, undefined, production.apiUrl, production.iosCodePushDeploymentKey],
])('the environment %p with debug %p', (environment, isDebug, apiUrl, key) => {
  // The environment comes first: setActiveEnv replaces activeConfig with a fresh copy, and would
  // wipe out the staging keys that setIsDebug(true) had put there.
  config.setActiveEnv(environment);
  config.setIsDebug(isDebug);
  expect(config.isDebug).toBe(Boolean(isDebug));
  expect(config.activeConfig).toMatchObject({ apiUrl, iosCodePushDeploymentKey: key });
});
