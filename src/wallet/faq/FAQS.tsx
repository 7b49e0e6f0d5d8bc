/*
 * Lists the subjects of one currency and keeps at most one of them open.
 */
import { ScrollView } from 'react-native';
import { aboveHomeBar } from '../../ui/aboveHomeBar';
import { useOneOpen } from '../../ui/faq/useOneOpen';
import type { WalletQuestion } from '../types';
import { FAQ } from './FAQ';

export function FAQS({ data }: { data: WalletQuestion[] }) {
  // Held here and not in the rows: opening one subject thereby closes the other, and a second
  // press closes it again.
  const [openId, handleFAQClick] = useOneOpen();
  return (
    <ScrollView {...aboveHomeBar}>
      {data.map(({ faqId, question, subQuestions }) => (
        <FAQ
          key={faqId}
          id={faqId}
          primaryText={question}
          childData={subQuestions}
          selected={faqId === openId}
          handleFAQClick={handleFAQClick}
        />
      ))}
    </ScrollView>
  );
}
