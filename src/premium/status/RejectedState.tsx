import { Text } from 'react-native';
import { tw } from '../../ui/tw';
import { BluePanel } from './BluePanel';

const LINES = [
  'Your money will be refunded to your account in 7-8 business days.',
  'You can reapply to Zubi Blue in 7 days.',
];

/** What comes next for a user whom the plan was refused. */
export const RejectedState = () => (
  <BluePanel>
    {LINES.map((line) => (
      <Text key={line} style={tw.style('body2Bold w-full mb-2 text-black')}>
        * {line}
      </Text>
    ))}
  </BluePanel>
);
