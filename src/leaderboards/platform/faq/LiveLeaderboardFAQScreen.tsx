import { Text } from 'react-native';
import { useLocation } from '../../../app/router/Router';
import { translate } from '../../../app/texts';
import { Header } from '../../../ui/Header';
import { LivestreamRNWrapper } from '../../../ui/shells/LivestreamRNWrapper';
import { GenericTabsContainer } from '../../../ui/tabs/GenericTabsContainer';
import { tw } from '../../../ui/tw';
import { isLanguageLeaderBoardEnabled } from '../../isLanguageLeaderBoardEnabled';
import { LiveLeaderboardFAQBody } from './LiveLeaderboardFAQBody';

interface FaqTab {
  /** Of the document. */
  key: string;
  title: string;
}

/** Questions and answers about the platform's boards, a tab for each that the boards have. */
export function LiveLeaderboardFAQScreen() {
  // A link leads here without the tabs: they come from the boards alone.
  const { faqKeys = [] } = useLocation<{ faqKeys?: FaqTab[] } | undefined>().state ?? {};
  const { isEnabled } = isLanguageLeaderBoardEnabled();
  return (
    <LivestreamRNWrapper>
      <Header title={isEnabled ? 'Leaderboard FAQ' : translate('liveLeaderboardFAQTitle')} />
      <GenericTabsContainer data={faqKeys} renderHeader={renderTitle} renderTab={renderTab} />
    </LivestreamRNWrapper>
  );
}

const renderTitle = ({ title }: { title?: string }) => (
  <Text style={tw.style('body2Bold')}>{title}</Text>
);

const renderTab = ({ item }: { item: FaqTab }) => (
  <LiveLeaderboardFAQBody leaderboardFaqKey={item.key} />
);
