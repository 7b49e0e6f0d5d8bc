import { useEffect, useRef, useState } from 'react';
import { isAndroid } from '../constants';
import { ConfigModule } from '../host/ConfigModule';
import { hostHas } from '../host/callHost';
import { useHostEvents } from '../host/useHostEvents';
import { safeJsonParse } from '../json';
import { useLocation } from '../router/Router';
import { ScreenTimer } from './ScreenTimer';

interface TimeSpentConfig {
  enabled?: boolean;
  /** Milliseconds. */
  reportInterval?: number;
}

/** Only the Android host wants these reports, and only while its configuration says so. */
async function readConfig() {
  if (!isAndroid || !hostHas('LiveStream', 'trackTimeSpent')) return null;
  try {
    const text = await ConfigModule.getConfig('timespent_calculation_config');
    return safeJsonParse<TimeSpentConfig>(text);
  } catch {
    return null;
  }
}

/** The live explorer counts its time itself. */
const isCounted = (path: string) => path !== '/' && !path.includes('live-explorer');

/** Tells the host how long the user stays on each screen. Draws nothing. */
export function TimeSpentCalculation() {
  const { pathname } = useLocation();
  const [config, setConfig] = useState<TimeSpentConfig | null>(null);
  const timer = useRef<ScreenTimer | null>(null);

  useEffect(() => {
    readConfig().then(setConfig);
  }, []);

  useEffect(() => {
    if (!config?.enabled || !isCounted(pathname)) return;
    const ofScreen = new ScreenTimer(pathname, config.reportInterval || 5000);
    timer.current = ofScreen;
    ofScreen.start();
    return () => {
      ofScreen.stop();
      timer.current = null;
    };
  }, [config, pathname]);

  useHostEvents({
    rnJourneyStateChanged: (params) => {
      if (params?.rnJourneyState === 'resume') timer.current?.start();
      else timer.current?.stop();
    },
  });

  return null;
}
