import { useEffect, useState } from 'react';
import { Text } from 'react-native';
import { timeSince } from '../../app/format/durations';
import { translate } from '../../app/texts';
import { tw } from '../../ui/tw';

const TICK = 15_000;

interface UpdatedAgoProps {
  label: string;
  /** Milliseconds since 1970. Nothing shows without it. */
  updatedAt?: number;
}

/** How old the standings are. Draws itself again while it is shown, and nothing around it. */
export function UpdatedAgo({ label, updatedAt }: UpdatedAgoProps) {
  const [, tick] = useState(0);
  useEffect(() => {
    const ticking = setInterval(() => tick((count) => count + 1), TICK);
    return () => clearInterval(ticking);
  }, []);

  if (!updatedAt) return null;
  return (
    <Text style={tw.style('caption text-disabled')}>
      {label} {timeSince(updatedAt)} {translate('ago')}
    </Text>
  );
}
