/*
 * A titled box for one span of time, either a countdown to a moment or a ready text; with neither
 * it draws nothing and takes no room in its row.
 */
import { Text, View } from 'react-native';
import { Expiry } from '../../../ui/Expiry';
import { tw } from '../../../ui/tw';

interface TimeLeftProps {
  title: string;
  /** Counts down to it. */
  expiresAt?: number;
  text?: string;
}

export function TimeLeft({ title, expiresAt, text }: TimeLeftProps) {
  if (!expiresAt && !text) return null;
  return (
    <View style={tw.style('flex-1 items-center py-2 rounded-xl bg-surface')}>
      <Text style={tw.style('caption text-disabled')}>{title}</Text>
      <Expiry expiresAt={expiresAt} text={text} textStyle="subHeadBold" />
    </View>
  );
}
