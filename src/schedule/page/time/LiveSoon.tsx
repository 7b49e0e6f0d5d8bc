import { useEffect } from 'react';
import { Text } from 'react-native';
import { tw } from '../../../ui/tw';

interface LiveSoonProps {
  /** In milliseconds. */
  refreshTimer: number;
  askWhetherLive: () => void;
}

/** For a viewer who is there before the creator. */
export function LiveSoon({ refreshTimer, askWhetherLive }: LiveSoonProps) {
  useEffect(() => {
    const asking = setInterval(askWhetherLive, refreshTimer);
    return () => clearInterval(asking);
  }, [refreshTimer, askWhetherLive]);

  return <Text style={tw.style('title text-center')}>Live will start soon</Text>;
}
