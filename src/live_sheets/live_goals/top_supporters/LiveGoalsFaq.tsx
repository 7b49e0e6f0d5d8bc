/*
 * Loads the FAQ as a stored document and draws it as a list of headings and paragraphs. The
 * document comes first in the choice of what to show, so once there it stays even if loading
 * starts again. Without it, the spinner shows while loading, and after that an error screen whose
 * refresh loads anew.
 */
import { ScrollView, Text, View } from 'react-native';
import { aboveHomeBar } from '../../../ui/aboveHomeBar';
import { JSON_STORE_KEYS } from '../../../ui/documents/documentKeys';
import { useJsonStore } from '../../../ui/documents/useJsonStore';
import { ErrorScreen } from '../../../ui/ErrorScreen';
import { Header } from '../../../ui/Header';
import { LoadingScreen } from '../../../ui/LoadingScreen';
import { tw } from '../../../ui/tw';

interface GoalsDocument {
  mainTitle?: string;
  /**
   * A type of "heading" gets the title style, and any other or none is drawn as body text.
   */
  content?: { type?: string; text?: string }[];
}

interface LiveGoalsFaqProps {
  /**
   * Called with false alone, by the back arrow.
   */
  setShowFaq: (showFaq: boolean) => void;
}

/** What live goals are. The back arrow leads to the goal, the phone's own button out of the sheet. */
export function LiveGoalsFaq({ setShowFaq }: LiveGoalsFaqProps) {
  const { data, loading, reload } = useJsonStore<GoalsDocument>(JSON_STORE_KEYS.LIVE_GOALS_FAQ);
  return (
    <View style={tw.style('flex-1 bg-black/50')}>
      <Header
        title={data?.mainTitle}
        titleStyle="title"
        handleBackButton={() => setShowFaq(false)}
      />
      {data ? (
        <ScrollView {...aboveHomeBar} contentContainerStyle={tw.style('px-4 pb-4 gap-2')}>
          {data.content?.map(({ type, text }, place) => (
            <Text
              // biome-ignore lint/suspicious/noArrayIndexKey: the document never changes its order
              key={place}
              style={tw.style(type === 'heading' ? 'title' : 'body2 text-white')}
            >
              {text}
            </Text>
          ))}
        </ScrollView>
      ) : loading ? (
        <LoadingScreen bgColor="transparent" />
      ) : (
        <ErrorScreen bgColor="transparent" onRefresh={reload} />
      )}
    </View>
  );
}
