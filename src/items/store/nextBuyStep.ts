/** What holds when "Buy" is pressed. */
export interface BuyAttempt {
  price: number;
  isLoggedIn: boolean;
  coins: number;
  /** The server has told the coins, and nothing has moved them since. */
  areCoinsKnown: boolean;
  /** It was asked for them because of this press. */
  wereCoinsAsked: boolean;
}

export type BuyStep = 'log in' | 'ask for coins' | 'recharge' | 'confirm';

/** What a press on "Buy" leads to. Where the coins stay unknown, the server decides about the sale. */
export function nextBuyStep({
  price,
  isLoggedIn,
  coins,
  areCoinsKnown,
  wereCoinsAsked,
}: BuyAttempt): BuyStep {
  if (!isLoggedIn) return 'log in';
  if (price <= coins) return 'confirm';
  if (areCoinsKnown) return 'recharge';
  return wereCoinsAsked ? 'confirm' : 'ask for coins';
}
