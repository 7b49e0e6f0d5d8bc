import { useFetchData } from '../../../app/hooks/useFetchData';
import { useIsBuying } from '../../../items/purchase';
import { StreakService } from '../service';
import type { Streak, StreakAnswer } from '../types';

/** The viewer's streak. There is none while it loads, also when it is loaded again. */
export function useStreakHistory() {
  // A revival may be paid whatever its answer says, and from another page that shows the same offer.
  // So each payment is followed by a new record, and none is loaded before it has ended.
  const isBuying = useIsBuying();
  const { loading, error, data, reload } = useFetchData(StreakService.getStreamHistory, {
    enabled: !isBuying,
    transformData: arrived,
  });
  return { streak: loading ? null : data, hasFailed: !!error, reload };
}

/** From here on the countdowns run by the device's clock, whatever it says. */
function arrived({ data }: StreakAnswer): Streak {
  const { historicalMeta, ...streak } = data?.streaks ?? {};
  return {
    ...streak,
    historicalMeta: historicalMeta?.map(({ expiresAt, serverTime, ...day }) => ({
      ...day,
      expiresAt: expiresAt && serverTime ? Date.now() + expiresAt - serverTime : expiresAt,
    })),
  };
}
