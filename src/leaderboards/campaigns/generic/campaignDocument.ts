// A campaign's page as its editors have written it. Every "…Classes" is a text for the style function,
// laid over the look that a block has by itself.

export enum CampaignLayoutTypes {
  BACK_BUTTON = 'backButton',
  IMAGE = 'image',
  CAROUSEL = 'carousel',
  LEADERBOARD = 'leaderboard',
  PARAGRAPH = 'paragraph',
}

export interface CampaignImageRecord {
  id?: string;
  url?: string;
  /** Only the proportion of these two counts. */
  width?: number;
  height?: number;
}

export type CampaignImages = Record<string, CampaignImageRecord | undefined>;

interface BackButtonBlock {
  type: CampaignLayoutTypes.BACK_BUTTON;
  classes?: string;
}

interface ImageBlock {
  type: CampaignLayoutTypes.IMAGE;
  /** Of `ALL_IMAGES`. */
  id: string;
  classes?: string;
}

export interface CarouselBlock {
  type: CampaignLayoutTypes.CAROUSEL;
  /** Ids of `ALL_IMAGES`. */
  images?: string[];
  /** In points. */
  frameWidth?: number;
  frameHeight?: number;
  carouselClasses?: string;
  containerClasses?: string;
}

export interface TabBarLook {
  headerContainerClasses?: string;
  normalTypeClasses?: string;
  selectedTypeClasses?: string;
  /** From top to bottom. */
  selectedTabHeaderGradientColors?: string[];
}

export interface LeaderboardBlock extends TabBarLook {
  type: CampaignLayoutTypes.LEADERBOARD;
  /** Leads to the rest of the users. */
  seeAllButton?: boolean;
  leaderboardName?: string;
  /** The tabs: the server's name of each, and ours. */
  types?: { key: string; value: string }[];
  /** Behind the first, the second and the third. */
  top3rankColors?: string[];
  containerClasses?: string;
}

export interface ParagraphBlock {
  type: CampaignLayoutTypes.PARAGRAPH;
  heading?: string;
  subTexts?: string[];
  containerClasses?: string;
  headingClasses?: string;
  subTextClasses?: string;
}

export type CampaignLayoutBlock =
  BackButtonBlock | ImageBlock | CarouselBlock | LeaderboardBlock | ParagraphBlock;

export interface CampaignPageDocument {
  ALL_IMAGES?: CampaignImages;
  layout?: CampaignLayoutBlock[];
  theme?: { pageBackground?: string };
}

/** Its first block of a type: all leaderboards of a page are drawn as that one says. */
export function firstBlock<Type extends CampaignLayoutTypes>(
  { layout }: CampaignPageDocument,
  type: Type,
) {
  return layout?.find(
    (block): block is Extract<CampaignLayoutBlock, { type: Type }> => block.type === type,
  );
}
