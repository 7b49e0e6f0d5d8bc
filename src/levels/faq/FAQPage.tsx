/*
 * Shows one document of questions and answers, chosen by the route, under a header that stays in
 * every state. The key comes from the path or else from the navigation state, and useJsonStore
 * turns it into data, an error or neither yet.
 */
import { ScrollView, Text, View } from 'react-native';
import { useLocation, useParams } from '../../app/router/Router';
import { aboveHomeBar } from '../../ui/aboveHomeBar';
import { JSON_STORE_KEYS } from '../../ui/documents/documentKeys';
import { useJsonStore } from '../../ui/documents/useJsonStore';
import { ErrorScreen } from '../../ui/ErrorScreen';
import { Header } from '../../ui/Header';
import { LoadingScreen } from '../../ui/LoadingScreen';
import { BlackPage } from '../../ui/shells/BlackPage';
import { tw } from '../../ui/tw';

/** What the challenges hand over, so that their own questions are shown. */
export interface FaqState {
  /**
   * Travels in the navigation state and not in the address, so a screen opened by its path alone
   * gets the levels' questions.
   */
  cameFromChallenges?: boolean;
}

interface FaqDocument {
  header?: string;
  /**
   * Each question is also the key of its row, so no two in a document may be alike.
   */
  faq?: [question: string, answer: string][];
}

/** Questions and answers about levels and challenges. */
export function FAQPage() {
  const { faqId } = useParams<{ faqId?: string }>();
  const { state } = useLocation<FaqState | undefined>();
  const key = state?.cameFromChallenges
    ? JSON_STORE_KEYS.CHALLENGES_FAQ
    : JSON_STORE_KEYS.LEVELS_FAQ;
  // A faqId in the path wins over the state. '/creator/levels/creatorLevelsFAQ' asks for that
  // document, while '/user/levels/faq' falls back to the key above.
  const { data, error, reload } = useJsonStore<FaqDocument>(faqId || key);

  return (
    <BlackPage underHomeBar>
      <Header title={data?.header} titleStyle="text-white" backIconColor="white" />
      {data ? (
        <ScrollView
          {...aboveHomeBar}
          testID="faq-page"
          bounces={false}
          contentContainerStyle={tw.style('px-4 pt-2.5 pb-6 gap-5')}
        >
          {data.faq?.map(([question, answer]) => (
            <View key={question} testID="faq-page-item" style={tw.style('gap-2')}>
              <View style={tw.style('flex-row gap-2')}>
                <Text style={tw.style('body1 text-white')}>•</Text>
                <Text style={tw.style('body1 text-white shrink')}>{question}</Text>
              </View>
              <Text style={tw.style('body2light text-white')}>{answer}</Text>
            </View>
          ))}
        </ScrollView>
      ) : error ? (
        <ErrorScreen onRefresh={reload} />
      ) : (
        <LoadingScreen />
      )}
    </BlackPage>
  );
}
