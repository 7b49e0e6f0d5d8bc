/*
 * Loads the challenges and holds which tab is open. On success the tab named in the path is opened
 * through the same `openTab` that presses use, so it is told as an event like any other change.
 * Loaded tabs, loading and failure each have their own screen, all within one sheet, and the
 * popups for tasks and rewards lie beside them.
 */
import { useState } from 'react';
import { useFetchData } from '../../app/hooks/useFetchData';
import { LivestreamService } from '../../app/LivestreamService';
import { useParams } from '../../app/router/Router';
import { RewardPopup } from '../../items/rewards/RewardPopup';
import { LoadingScreen } from '../../ui/LoadingScreen';
import { MemberErrorScreen } from '../../ui/MemberErrorScreen';
import { BlackPage } from '../../ui/shells/BlackPage';
import { TaskDetailsPopUp } from '../tasks/TaskDetailsPopUp';
import { ChallengesSheet } from './ChallengesSheet';
import { ChallengeTabs } from './ChallengeTabs';
import { findTab, readTabs } from './readTabs';
import { trackChallenges } from './trackChallenges';
import type { ChallengesAnswer } from './types';

/** The user's challenges, one tab for each kind. The path names the first to be seen. */
export function Challenges() {
  const { tabId } = useParams<{ tabId: string }>();
  const [current, setCurrent] = useState(0);

  function openTab(index: number, key?: string) {
    // Keeps a press on the open tab from being told, and also the opening itself when the path
    // names the first tab or none that exists.
    if (index === current) return;
    setCurrent(index);
    trackChallenges('Tab', key, key);
  }

  const {
    data: tabs,
    loading,
    reload,
  } = useFetchData(LivestreamService.getUserChallengesData<ChallengesAnswer>, {
    transformData: (answer) => readTabs(answer),
    // The name told is the one from the path, which is the tab's own whenever the tab changes
    // here.
    onSuccessCall: ({ data }) => openTab(findTab(data.tabs, tabId), tabId),
  });

  // An empty list of tabs is still truthy, so it goes to `ChallengeTabs` with its hint and not to
  // the error screen.
  return (
    <ChallengesSheet>
      <BlackPage underHomeBar>
        {tabs ? (
          <ChallengeTabs tabs={tabs} current={current} openTab={openTab} />
        ) : loading ? (
          <LoadingScreen showHeader headerTxt="Challenges" />
        ) : (
          <MemberErrorScreen
            showHeader
            headerTxt="Challenges"
            loginReason="Log in to see your challenges"
            onRefresh={reload}
          />
        )}
      </BlackPage>
      <TaskDetailsPopUp isChallenges />
      <RewardPopup isChallenges />
    </ChallengesSheet>
  );
}
