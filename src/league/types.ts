import type { LeaderboardLook, LeaderboardRecord } from '../leaderboards/types';
import type { Slide } from '../ui/OnboardingSlides';
import type { Side } from './sides';

// Any field may be missing where a page can do without it.

export type Tier = 'bottom' | 'mid' | 'top';

/** Milliseconds since 1970, or a text that holds a date. */
export type Instant = number | string;

type BySide<Value> = { [Name in Side]?: Value };

export interface LeagueConfig {
  tournamentsPageTitle?: string;
  leaguePageTitle?: string;
  tierColors: Partial<Record<Tier, string>>;
  /** Addresses of pictures. */
  tierBadges: Partial<Record<Tier, string>>;
  /** Three colours for each. */
  tierCardColors: Partial<Record<Tier, string[]>>;
  onboardingConfig?: OnboardingConfig;
}

export interface OnboardingConfig extends BySide<Slide[]> {
  /** How often it may be closed before it stays away. */
  showTimes?: number;
  prevCtaText?: string;
  nextCtaText?: string;
  startCtaText?: string;
}

/** What the list of tournaments and the page of one have in common. */
interface Tournament {
  name?: string;
  tier?: Tier;
  startDate?: Instant;
  endDate?: Instant;
  participants?: number;
  rewards?: number;
  /** Takes the place of `rewards`. */
  totalCashback?: BySide<number>;
  isFree?: boolean;
  cheersRequired?: number;
  /** Creators take part by going live. */
  creatorAccess?: boolean;
  progressBar?: BySide<LeagueProgressEntry[]>;
  badge?: string;
  backgroundColor?: string;
}

export interface LeagueTournament extends Tournament {
  id: string;
  /** In rupees. */
  poolPrize?: number;
  /** Three. */
  cardColors?: string[];
}

export interface LeagueProgressEntry {
  rank?: number | string;
  score?: number;
  /** The address of a portrait. */
  img?: string;
}

export interface LeagueExplorePage {
  currTournaments?: LeagueTournament[];
  upcomingTournaments?: LeagueTournament[];
  banners?: LeagueBanner[];
  leaderboard?: BySide<LeagueWinnersEntry[]>;
}

export interface LeagueBanner {
  url: string;
  /** "RN" marks a path of this module. */
  deepLinkInfo?: { type?: string; url?: string };
}

/** Ranked users, and how their scores are written. */
export interface LeagueBoard extends LeaderboardLook {
  users?: LeaderboardRecord[];
}

/** Who has won a past tournament. */
export interface LeagueWinnersEntry extends LeagueBoard {
  id?: string;
  leagueName?: string;
  badge?: string;
}

export interface TournamentDetails extends Tournament {
  isTournamentLive?: boolean;
  banner?: string;
  /** In rupees. */
  prizePool?: number;
  messageStrip?: BySide<{ icon?: string; desc?: string }>;
  rewardsDetail?: BySide<{ title?: string; desc?: string }[]>;
  leaderboard?: BySide<LeagueBoard>;
  rules?: { img?: string; title?: string; desc?: string }[];
  tnc?: string[];
}

export interface LeagueFaqBlock {
  heading?: string;
  description?: string;
  list?: string[];
}

export type LeagueFaqs = BySide<LeagueFaqBlock[]>;
