import { useVgStore } from '../../gifting/data/store';
import { WalletService } from '../service';

/** The sections of the page, with the purse of the user who has asked for them. */
export async function loadWallet() {
  // Taken first: the answer may come when somebody else has logged in.
  const purse = useVgStore.getState();
  const { data } = await WalletService.getWalletInfo();
  return { purse, sections: data?.walletInfoList ?? [] };
}

export type Wallet = Awaited<ReturnType<typeof loadWallet>>;

export const inflowOf = ({ sections }: Wallet) =>
  sections.find((section) => section.tabType === 'INFLOW_CURRENCY_TAB');

export const outflowOf = ({ sections }: Wallet) =>
  sections.find((section) => section.tabType === 'OUTFLOW_CURRENCY_TAB');

/** For the rest of the module, which spends and cashes out these coins. */
export function keepBalances(wallet: Wallet) {
  const { purse } = wallet;
  const inflow = inflowOf(wallet);
  const outflow = outflowOf(wallet);
  if (inflow?.availableBalance !== undefined) purse.setInflowBalance(inflow.availableBalance);
  if (outflow?.availableBalance !== undefined) purse.setOutflowBalance(outflow.availableBalance);
  if (outflow) purse.setNonRedeemableBalance(outflow.nonRedeemableBalance ?? 0);
}
