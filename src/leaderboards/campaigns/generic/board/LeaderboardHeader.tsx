/*
 * Draws a label for each board and turns a press on one into a move of the pager.
 */
import { View } from 'react-native';
import type { CustomTabsHeader } from '../../../../ui/tabs/GenericTabsContainer';
import { tw } from '../../../../ui/tw';
import type { TabBarLook } from '../campaignDocument';
import { RenderTabHeader } from './RenderTabHeader';

interface LeaderboardHeaderProps extends CustomTabsHeader<{ key: string; value: string }> {
  look: TabBarLook;
  /**
   * Set by `Leaderboard` when the pager reports a new index. The highlight follows this and not
   * the pager's shared value, so a press changes it only by way of that report.
   */
  selectedTab: number;
}

/** The tab bar. */
export function LeaderboardHeader({
  data,
  setCurrentTabAtom,
  scrollToPanel,
  look,
  selectedTab,
}: LeaderboardHeaderProps) {
  return (
    <View
      accessibilityRole="tablist"
      style={tw.style('h-[34px] flex-row rounded-full', look.headerContainerClasses)}
    >
      {data.map(({ key, value }, index) => (
        <RenderTabHeader
          key={key}
          label={value}
          isSelected={index === selectedTab}
          look={look}
          onPress={() => {
            setCurrentTabAtom(index);
            scrollToPanel(index);
          }}
        />
      ))}
    </View>
  );
}
