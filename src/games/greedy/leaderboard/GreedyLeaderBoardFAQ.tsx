/*
 * Shows the questions and answers about the leaderboards, read from an editors' document in the
 * JSON store. The hook's state decides what fills the panel: a loading screen, an error with a
 * retry, or the list. The panel itself is drawn in all of these, so it can be closed even while
 * nothing has loaded.
 */
import { ScrollView, Text, View } from 'react-native';
import { JSON_STORE_KEYS } from '../../../ui/documents/documentKeys';
import { useJsonStore } from '../../../ui/documents/useJsonStore';
import { ErrorScreen } from '../../../ui/ErrorScreen';
import { LoadingScreen } from '../../../ui/LoadingScreen';
import { tw } from '../../../ui/tw';
import { LeaderboardPanel } from './LeaderboardPanel';

interface Questions {
  /**
   * May be left out, and the list is then empty. Each question's text is also its key, so no two
   * may be alike.
   */
  faq?: { q: string; a: string }[];
}

/** How the boards work. */
export function GreedyLeaderBoardFAQ({ close }: { close: () => void }) {
  const { data, loading, error, reload } = useJsonStore<Questions>(JSON_STORE_KEYS.GREEDY_FAQ);
  return (
    <LeaderboardPanel title="Leaderboard FAQ" close={close}>
      {loading && <LoadingScreen bgColor="transparent" />}
      {error && <ErrorScreen bgColor="transparent" onRefresh={reload} />}
      {data && (
        <ScrollView contentContainerStyle={tw.style('px-4 pb-4 gap-4')}>
          {data.faq?.map(({ q, a }) => (
            <View key={q} style={tw.style('gap-1')}>
              <Text style={tw.style('body2Bold text-white')}>{q}</Text>
              <Text style={tw.style('subHead')}>{a}</Text>
            </View>
          ))}
        </ScrollView>
      )}
    </LeaderboardPanel>
  );
}
