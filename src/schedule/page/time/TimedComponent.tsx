import type { Ref } from 'react';
import { View, type ViewProps } from 'react-native';
import { LaunchType } from '../../../app/host/Launcher';
import { useBackHandler } from '../../../app/router/useBackHandler';
import { Button } from '../../../ui/Button';
import { useScheduleEventStore } from '../../store';
import { LiveNow } from './LiveNow';
import { LiveSoon } from './LiveSoon';
import { ScheduleCountdown } from './ScheduleCountdown';
import { shownTime, type Watcher } from './shownTime';
import { useTimeLeft } from './useTimeLeft';

interface TimedComponentProps extends Watcher {
  /** Milliseconds until the start, by the server's clock. Counts from the first drawing on. */
  timeLeft: number;
  /** How often a waiting viewer asks whether it has begun, in milliseconds. */
  refreshTimer: number;
  /** Hears where "Go Live" stands. */
  goLiveArea: ViewProps & { ref: Ref<View> };
}

/** How long it is until the live stream begins, and the host's way into it. */
export function TimedComponent({
  timeLeft,
  refreshTimer,
  goLiveArea,
  ...watcher
}: TimedComponentProps) {
  const askWhetherLive = useScheduleEventStore((state) => state.checkLiveStreamStatusPing);
  const { closeAndLaunch } = useBackHandler({ registerBackHandler: false });
  const left = useTimeLeft(timeLeft, askWhetherLive);
  const { part, canGoLive } = shownTime(left, watcher);

  const goLive = () =>
    closeAndLaunch({
      action: 'open_activity',
      type: LaunchType.openCreateLive,
      referrer: 'notification',
    });

  return (
    <>
      {part === 'live now' && <LiveNow />}
      {part === 'live soon' && (
        <LiveSoon refreshTimer={refreshTimer} askWhetherLive={askWhetherLive} />
      )}
      {part === 'countdown' && <ScheduleCountdown timeLeft={left} />}
      {canGoLive && (
        <View {...goLiveArea}>
          <Button
            text="Go Live"
            textSize="titleBold"
            bgColour={left > 0 ? 'surface' : 'primary'}
            textColor={left > 0 ? 'primary' : 'surface'}
            containerStyle="w-full py-3 rounded-lg"
            onClick={goLive}
          />
        </View>
      )}
    </>
  );
}
