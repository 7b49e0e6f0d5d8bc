import { Platform } from 'react-native';
import { askAboutPayments } from '../../checkout/askAboutPayments';
import { codepushLabel } from '../config';
import { ErrorHandler } from '../errors/ErrorHandler';
import { useExperimentStore } from '../experiments/experimentStore';
import { AuthModule } from '../host/AuthModule';
import { ConfigModule } from '../host/ConfigModule';
import { LivestreamModule } from '../host/LivestreamModule';
import { safeJsonParse } from '../json';
import { storesReady } from '../storage/persistentStore';
import { getCodePushData } from '../updates/runningScript';
import type {
  HostVgConfig,
  LiveStreakConfig,
  LivestreamScheduleConfig,
  PlatformLeaderboardConfig,
} from '../user/types';
import { useUserStore } from '../user/userStore';

let newestRun = 0;

/**
 * Learns from the host who uses the module and how it is configured. Runs when a root view opens
 * and after each login; nothing that fails here keeps the rest from being done.
 */
export async function bootstrap(): Promise<void> {
  newestRun += 1;
  const run = newestRun;
  const [codePushData, userData, currencies, inflow_enabled, outflow_enabled, leaderboard] =
    await Promise.all([
      getCodePushData(),
      AuthModule.getUserData(),
      readConfig('virtualGiftingCurrencyMeta'),
      readConfig('zubi_vg_inflow_currency_enabled'),
      readConfig('zubi_vg_outflow_currency_enabled'),
      readConfig('language_leaderboard_config'),
      storesReady(),
    ]);
  // A login came meanwhile, and what was read here is about the user before.
  if (run !== newestRun) return;

  const user = useUserStore.getState();
  user.setVgConfig({
    configParsed: safeJsonParse<HostVgConfig>(currencies),
    inflow_enabled,
    outflow_enabled,
    platformLeaderboardConfig: safeJsonParse<PlatformLeaderboardConfig>(leaderboard),
  });
  user.setCodePushData(codePushData);
  user.setUserData(userData);
  askAboutPayments();

  const { deviceId, userId, sessionId } = userData;
  useExperimentStore.getState().fetchVariantData(deviceId, userId, sessionId);

  readConfig('livestream_schedule_access').then((access) =>
    user.setLivestreamScheduleConfig(safeJsonParse<LivestreamScheduleConfig>(access)),
  );
  readConfig('live_streaks_configs', 'Error while getting live_streaks_configs').then((streaks) =>
    user.setLiveStreakConfig(safeJsonParse<LiveStreakConfig>(streaks)),
  );

  LivestreamModule.updateCodePushVersion(codePushData.label);
  ErrorHandler.setVersion(scriptVersion(codePushData.default));
  ErrorHandler.setUser(userId);
}

async function readConfig(key: string, failure = `Error while getting config for ${key}`) {
  try {
    return await ConfigModule.getConfig(key);
  } catch (error) {
    ErrorHandler.reportStringError(failure, error);
    return null;
  }
}

/** For error reports: the script, how it came to the phone, and the toolkit under it. */
function scriptVersion(isDefault: boolean): string {
  const { major, minor, patch } = Platform.constants.reactNativeVersion;
  const origin = isDefault ? 'nonCodePushed' : 'codePushed';
  return `${codepushLabel}--${origin}--${major}.${minor}.${patch}`;
}
