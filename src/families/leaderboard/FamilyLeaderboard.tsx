/*
 * Lays out the leaderboard screen from one family config, which brings both the background picture
 * and the categories. Each category becomes a tab, and FamilyLeaderboardTab loads the rows for it.
 * Loading, error and reload go to the ScreenWrapper, while useFaq supplies an icon for the header
 * and a section that stands last.
 */
import { Text, View } from 'react-native';
import { Header } from '../../ui/Header';
import { ImageUrls } from '../../ui/ImageUrls';
import { StyledImage } from '../../ui/StyledImage';
import { ScreenWrapper } from '../../ui/shells/ScreenWrapper';
import { GenericTabsContainer } from '../../ui/tabs/GenericTabsContainer';
import { tw } from '../../ui/tw';
import { useFaq } from '../faq/useFaq';
import type { FamilyCategory } from '../types';
import { useFamilyConfig } from '../useFamilyConfig';
import { FamilyLeaderboardTab } from './FamilyLeaderboardTab';

const TITLE = 'Families';
/**
 * One shared array, so the tabs get the same value on each render while there are no categories; a
 * literal in the JSX would be new every time.
 */
const NONE: FamilyCategory[] = [];

/** The best families. */
export function FamilyLeaderboard() {
  const { data, loading, error, reload } = useFamilyConfig();
  const { faqIcon, faqSection } = useFaq({ tintColor: 'white' });
  // Until the config is there, both names are undefined and the fallbacks below apply.
  const { backgroundImg, categories } = data?.familyLeaderBoardConfig ?? {};
  return (
    <ScreenWrapper
      underHomeBar
      loading={loading}
      error={error}
      onRefresh={reload}
      headerTxt={TITLE}
    >
      <StyledImage
        url={backgroundImg || ImageUrls.FAMILY_LEADERBOARD_BG_IMG}
        style="absolute top-0 inset-x-0 h-[216px]"
      />
      <Header title={TITLE} titleStyle="text-white" backIconColor="white">
        {faqIcon}
      </Header>
      {/* Here the picture shows. */}
      <View style={tw.style('h-[105px]')} />
      <GenericTabsContainer
        data={categories ?? NONE}
        headerStyle="bg-transparent border-b-0"
        renderHeader={renderTitle}
        renderTab={renderCategory}
      />
      {faqSection}
    </ScreenWrapper>
  );
}

const renderTitle = ({ title }: { title?: string }) => (
  <Text style={tw.style('body2Bold text-white')}>{title}</Text>
);

const renderCategory = ({ item }: { item: FamilyCategory }) => <FamilyLeaderboardTab tab={item} />;
