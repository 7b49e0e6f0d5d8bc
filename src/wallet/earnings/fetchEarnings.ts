import { useVgStore } from '../../gifting/data/store';
import { WalletService } from '../service';
import { isLifeTime, type Period } from './period';

/** What came in during the period. A whole life's total is kept: cash-outs are checked against it. */
export async function fetchEarnings(period: Period) {
  // Taken now: the answer is about the user who asks.
  const { setTotalOutflowEarned } = useVgStore.getState();
  const { data } = await WalletService.getEarningChartData(period);
  if (data?.totalEarnings !== undefined && isLifeTime(period)) {
    setTotalOutflowEarned(data.totalEarnings);
  }
  return data;
}
