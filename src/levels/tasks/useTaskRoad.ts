/*
 * Carries out what `taskRoad` decides. A press asks the server for a link if the task needs one,
 * works out the road from the answer, and then takes it through the host, the browser or the
 * router. The caller gets the press handler and a flag for the time of asking.
 */
import { useState } from 'react';
import { isAndroid } from '../../app/constants';
import { ErrorHandler } from '../../app/errors/ErrorHandler';
import { useIsOpen } from '../../app/hooks/useIsOpen';
import { useOneAtATime } from '../../app/hooks/useOneAtATime';
import { Launcher, LaunchType } from '../../app/host/Launcher';
import { LivestreamService } from '../../app/LivestreamService';
import { openChromeCustomTab, openUrl } from '../../app/links';
import { useHistory } from '../../app/router/Router';
import { useReferrer } from '../../app/router/referrer';
import { useBackHandler } from '../../app/router/useBackHandler';
import { isReferrerProfileOptions } from '../../ui/hooks/isReferrerProfileOptions';
import { openVarIzLiveScreen } from '../openVarIzLiveScreen';
import type { LevelTask } from '../types';
import { type TaskRoad, taskRoad } from './taskRoad';

/** Leads to where a task can be done, for as long as its caller is shown. */
export function useTaskRoad(task: LevelTask, isCreator: boolean) {
  const { referrer, currentScreen } = useReferrer();
  const history = useHistory();
  // Only the way to close is wanted here. The popup registers its own handler for back presses.
  const { closeAction } = useBackHandler({ registerBackHandler: false });
  const isOpen = useIsOpen();
  const [isAsking, setIsAsking] = useState(false);

  function take(road: TaskRoad) {
    switch (road.to) {
      case 'go live':
        return openVarIzLiveScreen();
      case 'live stream':
        return closeAction();
      case 'live feed':
        return Launcher.launch({
          action: 'open_activity',
          type: LaunchType.watchLivestream,
          referrer: currentScreen,
        });
      case 'web page':
        return openChromeCustomTab(road.url, currentScreen);
      case 'link':
        return openUrl(road.url);
      case 'screen':
        // Replaces the current entry, so the page with the tasks isn't left in the history behind
        // the new screen.
        return history.replace(road.path);
    }
  }

  // Further presses are ignored until the returned promise settles, so one task can't send two
  // questions at a time.
  const follow = useOneAtATime(async () => {
    let link: string | undefined;
    // For creators `taskRoad` never looks at the link, so asking would only delay them. Other
    // tasks without `actionRequired` go straight on with an undefined link.
    if (task.actionRequired && !isCreator) {
      setIsAsking(true);
      link = await askForLink(task);
      // Always reached, because `askForLink` catches its errors; a throw there would leave the
      // button spinning.
      setIsAsking(false);
      // Who has turned to something else by now isn't taken away from it.
      if (!isOpen.current) return;
    }
    const isFromProfile = isReferrerProfileOptions(referrer);
    return take(taskRoad(task, link, { isAndroid, isFromProfile, isCreator }));
  });

  return { follow, isAsking };
}

/** None when the server has none, or can't be asked: then any live stream will do. */
async function askForLink({ taskId, actionMeta }: LevelTask): Promise<string | undefined> {
  try {
    // The whole `actionMeta` goes along, including fields that its type doesn't name.
    const answer = await LivestreamService.getBattleLivestreamDeeplink(taskId, actionMeta);
    return answer.data?.deeplinkUrl;
  } catch (error) {
    ErrorHandler.reportStringError(
      'Error in calling LivestreamService.getBattleLivestreamDeeplink',
      error,
    );
  }
}
