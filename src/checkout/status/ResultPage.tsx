import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { SafeAreaViewWrapper } from '../../ui/SafeAreaViewWrapper';
import { tw } from '../../ui/tw';

interface ResultPageProps {
  children: ReactNode;
  /** The buttons that lead on. They stay in sight when the rest is too long for the screen. */
  footer?: ReactNode;
}

/** What has become of a payment, on the payment sheet. */
export const ResultPage = ({ children, footer }: ResultPageProps) => (
  <SafeAreaViewWrapper style="grow shrink">
    <ScrollView
      alwaysBounceVertical={false}
      contentContainerStyle={tw.style('grow items-center justify-center px-6 pt-6 pb-2')}
    >
      {children}
    </ScrollView>
    <View style={tw.style('px-4 py-4 gap-2')}>{footer}</View>
  </SafeAreaViewWrapper>
);
