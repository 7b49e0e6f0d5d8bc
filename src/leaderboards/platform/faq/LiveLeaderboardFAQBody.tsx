/*
 * Loads one document of questions and shows its banners, heading and answers in a scrolling page.
 * Each tab of the FAQ screen mounts its own body, so one may fail and be retried while another
 * stays readable.
 */
import { ScrollView, Text, View } from 'react-native';
import { useCachedFetch } from '../../../app/hooks/useCachedFetch';
import { aboveHomeBar } from '../../../ui/aboveHomeBar';
import { ErrorScreen } from '../../../ui/ErrorScreen';
import { LoadingScreen } from '../../../ui/LoadingScreen';
import { tw } from '../../../ui/tw';
import { LiveLeaderboardService } from '../../service';
import { Banners } from '../Banners';

/**
 * Comes to 300,000, which is five minutes in milliseconds.
 */
const MAX_AGE = 5 * 60 * 1000;

export function LiveLeaderboardFAQBody({ leaderboardFaqKey }: { leaderboardFaqKey: string }) {
  // The key of the document is part of the cache key. Without it, all tabs would share one entry
  // and show the same answers.
  const { data, error, reload } = useCachedFetch(
    `leaderboard-faq-${leaderboardFaqKey}`,
    () => LiveLeaderboardService.fetchLiveLeaderboardFaqs(leaderboardFaqKey),
    { maxAge: MAX_AGE },
  );
  // Asked before the data: a failed load has none, and would otherwise look like one that is still
  // going on.
  if (error) return <ErrorScreen onRefresh={reload} />;
  if (!data) return <LoadingScreen />;

  const { carousel, title, description, faqs } = data;
  return (
    <ScrollView
      {...aboveHomeBar}
      bounces={false}
      style={tw.style('flex-1 bg-black')}
      contentContainerStyle={tw.style('py-4 gap-4')}
    >
      <Banners images={carousel} />
      <View style={tw.style('px-4 gap-4')}>
        <View style={tw.style('gap-1')}>
          <Text style={tw.style('title')}>{title}</Text>
          <Text style={tw.style('subHead text-disabled')}>{description}</Text>
        </View>
        {faqs?.map(({ question, answer }) => (
          <View key={question} style={tw.style('gap-1')}>
            <Text style={tw.style('body2Bold')}>{question}</Text>
            <Text style={tw.style('subHead')}>{answer}</Text>
          </View>
        ))}
      </View>
    </ScrollView>
  );
}
