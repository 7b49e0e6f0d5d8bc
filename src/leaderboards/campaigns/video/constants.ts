import { ImageUrls } from '../../../ui/ImageUrls';
import { LeaderboardMetricType } from '../../constants';
import type { LeaderboardLook } from '../../types';

/** What analytics and the host call this page. */
export const REFERRER = 'jqx_campaign_leaderboard';

/** The look of the podium. */
export const LEADERBOARD_HEADER_DATA: LeaderboardLook = {
  icon: ImageUrls.CHEERS_LG,
  metricType: LeaderboardMetricType.NUMBER,
  ringIcon: [ImageUrls.JQX_RING_1, ImageUrls.JQX_RING_2, ImageUrls.JQX_RING_3],
};
