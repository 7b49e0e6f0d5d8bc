import { ScrollView, View } from 'react-native';
import { ChildFAQs } from '../../ui/faq/ChildFAQs';
import { Header } from '../../ui/Header';
import { tw } from '../../ui/tw';
import { useSpinWheelDocument } from './document';

/** What players ask about the wheel. The hardware back button is the screen's. */
export function SpinWheelFaq({ onClose }: { onClose: () => void }) {
  const { faqs } = useSpinWheelDocument();
  return (
    <View style={tw.style('absolute inset-0 bg-black')}>
      <Header title="FAQ" handleBackButton={onClose} registerBackHandler={false} />
      <ScrollView contentContainerStyle={tw.style('px-4 pb-6')}>
        <ChildFAQs data={faqs} />
      </ScrollView>
    </View>
  );
}
