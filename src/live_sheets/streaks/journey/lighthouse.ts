/*
 * Gives each picture of the journey a name and the address that `upload` makes for it. `dayLook`
 * chooses by name, and the address is looked up only when a picture is drawn or preloaded.
 */
import { upload } from '../../../ui/ImageUrls';

/** The pictures of the journey. Each island has a second one for a day that brings rewards. */
export const lighthouse = {
  background: upload('streak-sea.webp'),
  previousDay: upload('streak-island-reached.png'),
  previousDayTreasure: upload('streak-island-reached-treasure.png'),
  upcomingDay: upload('streak-island-ahead.png'),
  upcomingDayTreasure: upload('streak-island-ahead-treasure.png'),
  currentDay: upload('streak-island-current.webp'),
  currentDayTreasure: upload('streak-island-current-treasure.webp'),
  isLandDim: upload('streak-island-dim.webp'),
  islandDimTreasure: upload('streak-island-dim-treasure.webp'),
  islandGlow: upload('streak-island-glow.webp'),
  islandGlowTreasure: upload('streak-island-glow-treasure.webp'),
  pathCompleted: upload('streak-path-completed.png'),
  pathIncompleted: upload('streak-path-ahead.png'),
  /** Moves. */
  onGoingPath: upload('streak-path-ongoing.webp'),
} as const;

/**
 * Comes from the keys above, so removing or renaming a picture fails the type check wherever its
 * old name is still used.
 */
export type Picture = keyof typeof lighthouse;
