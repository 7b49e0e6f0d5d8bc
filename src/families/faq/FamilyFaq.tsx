import { ScrollView, View } from 'react-native';
import { aboveHomeBar } from '../../ui/aboveHomeBar';
import { ErrorScreen } from '../../ui/ErrorScreen';
import { ChildFAQs } from '../../ui/faq/ChildFAQs';
import { Header } from '../../ui/Header';
import { LoadingScreen } from '../../ui/LoadingScreen';
import { tw } from '../../ui/tw';
import { useFamilyConfig } from '../useFamilyConfig';

/** What people ask about families, over whatever screen they ask it on. */
export function FamilyFaq({ closeFaq }: { closeFaq: () => void }) {
  const { data, loading, error, reload } = useFamilyConfig();
  return (
    <View style={tw.style('absolute inset-0 bg-black')}>
      {/* Whoever opened the questions also takes the hardware back button. */}
      <Header title="FAQ" handleBackButton={closeFaq} registerBackHandler={false} />
      {loading ? (
        <LoadingScreen />
      ) : error ? (
        <ErrorScreen onRefresh={reload} />
      ) : (
        <ScrollView {...aboveHomeBar}>
          <ChildFAQs data={data?.faqConfig?.faqs} />
        </ScrollView>
      )}
    </View>
  );
}
