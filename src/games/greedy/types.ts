// Times are milliseconds on the server's clock.

export type BiddingPhase = 'BIDDING_PHASE' | 'WAITING_PHASE' | 'RESULT_PHASE';

/** One of the foods that players bid on. */
export interface GameItem {
  itemId: string;
  itemName?: string;
  itemIcon?: string;
  /** What a win pays, as a multiple of the bid. */
  multiplier?: number;
  multiplierIcon?: string;
  /** The most that one player may bid on it; none, or 0, is no limit. */
  maxBidAmount?: number;
}

export interface Bid {
  itemId: string;
  bidAmount: number;
}

/** Coins by item. An item without a bid has no entry. */
export type Bids = Record<string, number>;

/** The game that the server runs now, for all players. */
export interface GameRoundRecord {
  gameId: string;
  phaseStatus: BiddingPhase;
  /** Clockwise from the top left. */
  items?: GameItem[];
  /** The player's own. */
  bids?: Bid[];
  /** What the chips are worth. */
  bidAmount?: number[];
  /** When each of them ends. */
  phases: {
    biddingPhaseEndTimestamp: number;
    waitingPhaseEndTimestamp: number;
    resultPhaseEndTimestamp: number;
  };
  currentServerTimestamp: number;
  config?: {
    /** How long before the end of the waiting phase the result may be asked for. */
    prefetchResultTime?: number;
    /** How long bids may be withdrawn. */
    bidCancelTime?: number;
  };
  gameMeta?: {
    result?: GameResultRecord;
    previousGames?: { winnerItems?: GameItem[] };
  };
  socialProof?: SocialProof;
  totalEarnings?: number;
  todaysEarnings?: number;
}

/** Messages about other players' luck, and the pauses between them. */
export interface SocialProof {
  messages?: string[];
  messageDisplayTimerMs?: number;
  messageWaitTimerMs?: number;
  initialWaitTimeMs?: number;
}

export type ResultBidStatus = 'WINNER' | 'LOST' | 'NON_PARTICIPANT' | 'FAILURE';

export interface GameResultRecord {
  currentGame?: { item?: GameItem };
  selfRank?: {
    status?: ResultBidStatus;
    /** Why taking part has failed. */
    message?: string;
    inFlowCurrencyWon?: number;
  };
  winnersData?: {
    text?: string;
    /** Best first. */
    winners?: GameWinner[];
  };
}

export interface GameWinner {
  userId: string;
  userHandle?: string;
  profilePic?: string;
  /** From 1. */
  position: number;
  inFlowCurrencyWon?: number;
}

/** One thing that the demo shows a newcomer. */
export type OnboardingStep =
  | { type: 'AMOUNT'; text?: string; amount: number }
  | { type: 'ITEM'; text?: string; index: number }
  | { type: 'TIMER'; text?: string }
  /** `index`: the item that wins the draw. */
  | { type: 'ANIMATION'; index?: number }
  | {
      type: 'BANNER';
      imageUrl?: string;
      height?: string | number;
      width?: string | number;
      aspectRatio?: string | number;
    };
