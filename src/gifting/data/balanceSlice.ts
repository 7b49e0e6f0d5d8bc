import axios, { type CancelTokenSource } from 'axios';
import { UnreadableAnswer } from '../../app/api/facade';
import { ErrorHandler } from '../../app/errors/ErrorHandler';
import { getUserId } from '../../app/user/identity';
import { useUserStore } from '../../app/user/userStore';
import { coinDoubt, endDoubtIfAllThere } from './coinDoubt';
import { VgService } from './service';
import type { Slice } from './slice';

export interface BalanceSlice {
  /** The coins that the user can spend on gifts, and the part of them that can't be redeemed. */
  inflowBalance: number;
  /** False until the server has told it, and again while a newer answer is wanted. */
  isInflowBalanceKnown: boolean;
  nonRedeemableBalance: number;
  /** The coins earned from gifts: what is left, and all there ever were. Null until asked for. */
  outflowBalance: number | null;
  totalOutflowEarned: number | null;
  /** Cancels the running request for the inflow balance. */
  inflowFetchCancelToken: CancelTokenSource | null;

  /** A newer call takes the place of a running one, which then yields the balance as stored. */
  getInflowBalance: () => Promise<{ balance: number }>;
  getOutflowBalance: () => Promise<{ balance: number }>;
  setInflowBalance: (inflowBalance: number) => void;
  setOutflowBalance: (outflowBalance: number | null) => void;
  setNonRedeemableBalance: (nonRedeemableBalance: number) => void;
  setTotalOutflowEarned: (totalOutflowEarned: number | null) => void;
}

async function fetchBalance(
  currency: 'inFlowCurrency' | 'outFlowCurrency',
  handle?: CancelTokenSource,
) {
  const { currencyName } = useUserStore.getState().vgConfigData[currency];
  const { availableBalance } = (await VgService.getBalance(currencyName, handle?.token)).data;
  // Half an answer says nothing about the coins, least of all that there are none.
  if (typeof availableBalance !== 'number') throw new UnreadableAnswer();
  return availableBalance;
}

/** What the user can spend, where the server has told it and nothing has moved it since. */
export const knownBalance = ({ isInflowBalanceKnown, inflowBalance }: BalanceSlice) =>
  isInflowBalanceKnown ? inflowBalance : undefined;

/** What the server has told last. */
const told = (inflowBalance: number) => ({ inflowBalance, isInflowBalanceKnown: true });

export const balanceSlice: Slice<BalanceSlice> = (set, get) => ({
  inflowBalance: 0,
  isInflowBalanceKnown: false,
  nonRedeemableBalance: 0,
  outflowBalance: null,
  totalOutflowEarned: null,
  inflowFetchCancelToken: null,

  async getInflowBalance() {
    get().inflowFetchCancelToken?.cancel();
    const handle = axios.CancelToken.source();
    const owner = getUserId();
    set({ inflowFetchCancelToken: handle, isInflowBalanceKnown: false });
    try {
      const balance = await fetchBalance('inFlowCurrency', handle);
      set(told(balance));
      endDoubtIfAllThere(balance, owner);
    } catch (error) {
      if (!axios.isCancel(error)) {
        ErrorHandler.reportStringError('Error fetching balance', error);
        throw error;
      }
    } finally {
      if (get().inflowFetchCancelToken === handle) set({ inflowFetchCancelToken: null });
    }
    return { balance: get().inflowBalance };
  },

  async getOutflowBalance() {
    try {
      set({ outflowBalance: await fetchBalance('outFlowCurrency') });
    } catch (error) {
      ErrorHandler.reportStringError('Error fetching balance', error);
      throw error;
    }
    return { balance: get().outflowBalance ?? 0 };
  },

  setInflowBalance(inflowBalance) {
    set(told(inflowBalance));
    // The wallet shows it to its owner.
    coinDoubt.write(undefined);
  },
  setOutflowBalance: (outflowBalance) => set({ outflowBalance }),
  setNonRedeemableBalance: (nonRedeemableBalance) => set({ nonRedeemableBalance }),
  setTotalOutflowEarned: (totalOutflowEarned) => set({ totalOutflowEarned }),
});
