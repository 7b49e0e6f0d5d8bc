/** How a board writes its numbers. */
export enum LeaderboardMetricType {
  NUMBER = 'number',
  /** Minutes. */
  TIME = 'time',
  STRING = 'string',
}

export enum BadgerPriorityEnum {
  USER_LEVEL = 'userLevel',
  STREAKS = 'streaks',
  /** Known to the server, drawn nowhere. */
  CREATOR_LEVEL = 'creatorLevel',
}

export enum JqxCampaignVideoLeaderboardTab {
  TOP_GIFTED_VIDEO = 'TOP_GIFTED_VIDEO',
  TOP_GIFTER = 'TOP_GIFTER',
}

/** What stands above the board of a gifting campaign. */
export enum ComponentDataType {
  BANNER = 'banner',
  VIDEO = 'video',
  PARAGRAPH = 'paragraph',
  DIVIDER = 'divider',
  LEADERBOARD_TOP_SECTION = 'leaderboardTopSection',
}
