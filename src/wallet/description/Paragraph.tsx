import { Text, View } from 'react-native';
import { tw } from '../../ui/tw';
import type { WalletDescription } from '../types';

type ParagraphProps = NonNullable<WalletDescription['paragraphs']>[number] & {
  headingStyle: string;
  textStyle: string;
  /** Shows the rest. Without it the paragraph is shown whole. */
  onMore?: () => void;
};

export function Paragraph({ headingStyle, textStyle, onMore, ...paragraph }: ParagraphProps) {
  const style = tw.style(textStyle, 'text-disabled mb-2');
  const more = onMore && (
    <Text accessibilityRole="button" style={tw.style(textStyle, 'text-white')} onPress={onMore}>
      {' More'}
    </Text>
  );
  const body = (text = '') => (
    <Text style={style}>
      {onMore ? withDots(text) : text}
      {more}
    </Text>
  );

  switch (paragraph.type) {
    case 'paragraph':
      return body(paragraph.text);
    case 'qna':
      return (
        <View>
          <Text style={tw.style(headingStyle)}>{paragraph.question}</Text>
          {body(paragraph.answer)}
        </View>
      );
    case 'points':
      return (onMore ? paragraph.points.slice(0, 1) : paragraph.points).map((point, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the list never changes its order
        <Text key={place} style={style}>
          {`${place + 1}. ${point}${onMore ? '..' : ''}`}
          {more}
        </Text>
      ));
  }
}

/** Three in all, with the full stop that may stand there. */
const withDots = (text: string) => text + (text.endsWith('.') ? '..' : '...');
