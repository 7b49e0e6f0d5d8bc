/*
 * Turns the tabs in the page data into a switch, and draws the section that belongs to the
 * selected one. A switch unmounts one section and mounts the other, so what a section keeps in its
 * own state is gone when the viewer returns. A single tab gets no switch.
 */
import { type ComponentType, useState } from 'react';
import { Switch } from '../../ui/forms/Switch';
import { LinearGradientBg } from '../../ui/LinearGradientBg';
import { theme } from '../../ui/theme';
import { tw } from '../../ui/tw';
import { MemberLeaderboardSection } from '../members/MemberLeaderboardSection';
import { RequestsSection } from '../requests/RequestsSection';
import { useFamily } from '../useFamily';

/**
 * Keyed by the server's tabKey. A key without an entry leaves the place below the switch empty.
 */
const SECTIONS: Record<string, ComponentType | undefined> = {
  familySection: MemberLeaderboardSection,
  requestsSection: RequestsSection,
};

const GREY = [theme.colors.disabledText];

/** What the server has for this viewer, one section at a time. */
export function FamilySections() {
  const { familyPageTabs, familyMeta } = useFamily().familyPageData ?? {};
  const tabs = familyPageTabs?.map(({ tabKey, tabName }) => ({ key: tabKey, name: tabName })) ?? [];
  // Only the tabs of the first render count as the start. FamilyPage mounts this when the data is
  // there, so the first tab is known by then.
  const [selected, setSelected] = useState(tabs[0]);
  const Section = selected && SECTIONS[selected.key];
  const colors = familyMeta?.themeColors;

  return (
    <>
      {selected && tabs.length > 1 && (
        <Switch
          switchOptions={tabs}
          selected={selected}
          onSelect={setSelected}
          containerStyle="bg-transparent h-[34px] mt-4"
          txtStyle="subHead text-white"
          selectedTxtStyle="subHeadBold text-white"
          renderActiveSwitchBg={() => (
            <LinearGradientBg
              gradientBgColor={colors?.length ? colors : GREY}
              style={tw.style('absolute inset-0')}
            />
          )}
        />
      )}
      {Section && <Section />}
    </>
  );
}
