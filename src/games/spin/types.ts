// Times are milliseconds on the server's clock.

/** The first two belong to the wheel; after all others the player sees what they have won. */
export type SpinWheelPhase =
  | 'BIDDING_PHASE'
  | 'SPINNING_PHASE'
  | 'REWARD_CLAIM_PHASE'
  | 'PROCESSING_PHASE'
  | 'REWARD_EXPIRED_PHASE'
  | 'REWARD_ASSIGNED_PHASE';

/** One of the prizes on the wheel. */
export interface SpinWheelItem {
  itemId: string;
  itemIcon?: string;
  /** The picture that tells of this result. */
  itemMeta?: { resultConfetti?: string };
}

/** The player's game in the window of time that runs now. The server may leave out anything. */
export interface SpinWheelGame {
  gameId?: string;
  phaseStatus?: SpinWheelPhase;
  currentServerTimestamp?: number;
  /** In the order of the wheel. */
  items?: SpinWheelItem[];
  gameMeta?: {
    config?: {
      /** The end of this window, and the begin of the next one. */
      gameEndTimestamp?: number;
      /** When a prize that nobody has claimed is gone. */
      rewardClaimExpirationTimestamp?: number;
      /** What the button under a result does. */
      btnCta?: 'CLOSE' | 'RECHARGE' | 'PURCHASE';
    };
    /** None before the spin. */
    result?: {
      resultType?: 'WINNER' | 'LOSER';
      winningItem?: SpinWheelItem;
      rewards?: SpinWheelPrize[];
    };
    messages?: { title?: string; subTitle?: string };
    rechargeOption?: WonPack;
  };
}

export interface SpinWheelPrize {
  rewardId: string;
  rewardIcon?: string;
  rewardTitle?: string;
  /** Coins, or something that is the player's for a time. */
  rewardType?: 'RECHARGE_CHEERS' | 'FREE_CHEERS' | (string & {});
  /** Milliseconds. */
  rewardDuration?: number;
  /** Coins. */
  inflowCurrency?: number;
}

/** A pack of coins that may be bought for less. */
export interface WonPack {
  /** Rupees. */
  originalAmount?: number;
  discountedAmount: number;
  /** Coins. */
  inFlowCurrency: number;
  gPayProductId?: string;
  rzPayProductId?: string;
  appleStoreId?: string;
}
