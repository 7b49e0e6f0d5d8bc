/*
 * Draws the page of challenges once they are loaded: header with the way to the FAQ, the titles of
 * the tabs, and the challenges of the current tab or a hint how to unlock some. Which tab is
 * current is kept by the parent; a press on a title only calls `openTab`, and the new index comes
 * back as a prop.
 */
import { ScrollView, Text, View } from 'react-native';
import { screenWidth } from '../../app/device';
import { RoutesList } from '../../app/router/paths';
import { useOpenScreen } from '../../app/router/useOpenScreen';
import { aboveHomeBar } from '../../ui/aboveHomeBar';
import { Header } from '../../ui/Header';
import { Icon } from '../../ui/Icon';
import { ImageUrls } from '../../ui/ImageUrls';
import { StyledImage } from '../../ui/StyledImage';
import { GenericTabsHeader } from '../../ui/tabs/GenericTabsHeader';
import { tw } from '../../ui/tw';
import type { FaqState } from '../faq/FAQPage';
import { ChallengesLanding } from './ChallengesLanding';
import type { ChallengeTab } from './types';

interface ChallengeTabsProps {
  /**
   * May be empty; the page then shows the header and the hint.
   */
  tabs: readonly ChallengeTab[];
  current: number;
  /**
   * `index` chooses the tab, for names may repeat; `key` is its name.
   */
  openTab: (index: number, key?: string) => void;
}

/**
 * The key of each challenge holds the tab's index as well, so going from tab 0 to tab 1 turns "0
 * 0" into "1 0" and mounts the challenge anew. With the index alone, the first challenge of one
 * tab would take over the state of the first of the other.
 */
export function ChallengeTabs({ tabs, current, openTab }: ChallengeTabsProps) {
  const openScreen = useOpenScreen();
  // With no tab at this index everything is undefined and the list empty, which leads to
  // `NoChallenges`.
  const { tabKey, uiConfig, challenges = [] } = tabs[current] ?? {};
  // A single title is neither underlined nor dimmed, as there is nothing to choose. With several,
  // each is at least its share of the screen less 40 wide: two tabs on a width of 360 give 140.
  const hasOthers = tabs.length > 1;

  return (
    <ScrollView {...aboveHomeBar} bounces={false} contentContainerStyle={tw.style('pb-6')}>
      <View>
        <StyledImage url={uiConfig?.backgroundUrl} resizeMode="stretch" style="absolute inset-0" />
        <Header title="Challenges" titleStyle="text-white" backIconColor="white">
          <Icon
            iconUrl={ImageUrls.FAQ_ICON}
            onPress={() =>
              openScreen(RoutesList.LEVELS_FAQ, { cameFromChallenges: true } satisfies FaqState)
            }
            accessibilityLabel="FAQ"
            hitSlop={8}
          />
        </Header>
        <GenericTabsHeader
          // The server may name two tabs alike.
          data={tabs.map((tab, index) => ({ key: String(index), title: tab.tabKey }))}
          current={current}
          setCurrentTabAtom={(index) => openTab(index, tabs[index]?.tabKey)}
          scrollToPanel={() => {}}
          headerStyle="bg-transparent border-b-0"
          renderHeader={({ i, title }) => (
            <Text
              style={tw.style(
                'body2Bold text-white text-center py-2',
                // Of the upright phone: beside a live stream on a turned one, all titles must be in
                // view, too.
                { minWidth: screenWidth / tabs.length - 40 },
                hasOthers && (i === current ? 'border-b border-white' : 'opacity-50'),
              )}
            >
              {title}
            </Text>
          )}
        />
        {challenges.length > 0 && (
          <Text style={tw.style('body2 text-white text-center px-4 py-4')}>{uiConfig?.title}</Text>
        )}
      </View>
      {challenges.length > 0 ? (
        challenges.map((challenge, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: they stay in order, and may be named alike
          <ChallengesLanding key={`${current} ${index}`} challenge={challenge} />
        ))
      ) : (
        <NoChallenges isDaily={tabKey === 'Daily'} />
      )}
    </ScrollView>
  );
}

/**
 * Only the exact name "Daily" leads to the first text. Any other, and also having no tab at all,
 * leads to the one about weekly challenges.
 */
const NoChallenges = ({ isDaily }: { isDaily: boolean }) => (
  <View style={tw.style('items-center px-8 pt-16')}>
    <StyledImage url={ImageUrls.NO_CHALLENGE} resizeMode="contain" style="w-40 h-40" />
    <Text style={tw.style('body2 text-white text-center mt-6')}>
      {isDaily
        ? 'Keep levelling up to unlock Daily Challenges at Level 5'
        : 'Keep levelling up to unlock Weekly Challenges at Level 10'}
    </Text>
  </View>
);
