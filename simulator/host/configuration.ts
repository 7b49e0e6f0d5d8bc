/** The remote configuration that the host hands on, by key. */
export const configuration: Record<string, unknown> = {
  virtualGiftingCurrencyMeta: {
    inFlowCurrency: { currencyName: 'DORUZ', displayName: 'Ririro' },
    outFlowCurrency: { currencyName: 'ZODA', displayName: 'Diviv' },
  },
  zubi_vg_inflow_currency_enabled: 'true',
  zubi_vg_outflow_currency_enabled: 'true',
  language_leaderboard_config: {
    isEnabled: true,
    tooltipDuration: 7,
    toolTipText: 'Check out top leaders across [Language] Livestreams',
  },
  livestream_schedule_access: {
    creator: { enabled: true, schedule_teaser_access: true },
    viewer: { enabled: true, schedule_teaser_access: true },
  },
  live_streaks_configs: { timespent_enabled: true },
  timespent_calculation_config: { enabled: true, reportInterval: 5000 },
  live_league_config: { entry_touchpoints: { gifting_tray: true }, gifting_tray_config: {} },
  livestream_explore_feed: {
    explore_feed_refresh: { timespent: 60, number_of_swipes: 5, operation: 'OR' },
    explore_battle_configs: {
      show_battle_text: true,
      show_battle_icon: true,
      show_battle_ui: true,
    },
  },
  explore_feed_refresh: {},
};
