/*
 * Draws a section's title, which screen readers announce as a header.
 */
import { Text } from 'react-native';
import { tw } from '../../ui/tw';

export const SectionTitle = ({ title }: { title: string }) => (
  <Text accessibilityRole="header" style={tw.style('title text-white')}>
    {title}
  </Text>
);
