export const SPOT_CAMPAIGN_EVENT_ID = 933154601;

/** How a figure is drawn. */
export const DISPLAY_TYPE = { STRIP: 'strip', BOX: 'box' } as const;

export const EVENT_ACTIONS = {
  WHATSAPP_MESSAGES: 'whatsapp_messages',
  WEBSITE_VISITS: 'website_visits',
  LIKES_LIST: 'likes_list',
  PROFILE_VISIT_LIST: 'profile_visits_list',
  FOLLOW_LIST: 'follows_list',
  GOALS_INFO_CLICK: 'Goals_info_click',
} as const;

/** What events call a look at the users behind a figure, by the server's name for that figure. */
export const ENGAGEMENT_EVENT_ACTION_MAP: Record<string, string | undefined> = {
  profileVisits: EVENT_ACTIONS.PROFILE_VISIT_LIST,
  likes: EVENT_ACTIONS.LIKES_LIST,
  follows: EVENT_ACTIONS.FOLLOW_LIST,
  WHATSAPP: EVENT_ACTIONS.WHATSAPP_MESSAGES,
  WEBSITE: EVENT_ACTIONS.WEBSITE_VISITS,
};
