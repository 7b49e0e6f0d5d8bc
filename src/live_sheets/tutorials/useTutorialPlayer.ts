/*
 * Starts a tutorial and passes on its progress through markStatus. A press is tracked and marked
 * STARTED; then Android launches the host's player, while other platforms put the tutorial in
 * playing for the caller to show. The end comes back by two ways, a host event on Android or the
 * caller's own video, and both lead to complete.
 */
import { useRef, useState } from 'react';
import { EventModule } from '../../app/analytics/EventModule';
import { isAndroid } from '../../app/constants';
import { ErrorHandler } from '../../app/errors/ErrorHandler';
import { useOneAtATime } from '../../app/hooks/useOneAtATime';
import { Launcher, LaunchType } from '../../app/host/Launcher';
import { useHostEvents } from '../../app/host/useHostEvents';
import { useReferrer } from '../../app/router/referrer';
import { isVideoPlayerAvailable } from '../../ui/hostViews/hostVideo';
import type { TutorialResource, WatchStatus } from './types';

/** Plays a tutorial in the Android host's own player, elsewhere over the page. */
export function useTutorialPlayer(markStatus: (id: string, status: WatchStatus) => void) {
  const { referrer } = useReferrer();
  const [playing, setPlaying] = useState<TutorialResource | null>(null);
  /** The host names a tutorial by its place, where another may stand by the time the video ends. */
  const launchedIds = useRef<Record<number, string>>({});

  const complete = (id: string) => markStatus(id, 'COMPLETED');
  useHostEvents(
    {
      // Looks up who was launched at that index: 0 gives the id stored for place 0, even after the
      // list has changed. An index without a launch is reported as an error.
      LIVE_VIDEO_PLAYER_WATCH_COMPLETED(params) {
        const id = launchedIds.current[params?.index];
        if (id) complete(id);
        else ErrorHandler.reportStringError('Error in mark Resource status');
      },
    },
    { fromAnyRootView: true },
  );

  function start(tutorial: TutorialResource, index: number) {
    const { id, resourceMeta: { title, url, thumbUrl, length } = {} } = tutorial;
    EventModule.trackLivestreamEvents({
      eventId: 1291,
      action: 'Video Started',
      referrerComponent: referrer,
      videoId: id,
      videoName: title,
      duration: length,
    });
    markStatus(id, 'STARTED');

    if (isAndroid) {
      // Stored before the launch, so the id is there when the host reports the end. A later launch
      // from the same place replaces it.
      launchedIds.current[index] = id;
      Launcher.launch({
        action: 'open_activity',
        type: LaunchType.liveVideoPlayer,
        playerData: { title, url, thumbUrl, id, index },
        referrer: 'Creator Tutorial Page',
      });
    } else if (isVideoPlayerAvailable) {
      setPlaying(tutorial);
    }
  }

  return {
    playing,
    // A frame later, when the tile has shown the press.
    play: useOneAtATime((tutorial: TutorialResource, index: number) => {
      requestAnimationFrame(() => start(tutorial, index));
    }),
    complete,
    close: () => setPlaying(null),
  };
}
