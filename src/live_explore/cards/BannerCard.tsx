/*
 * Shows banners in a StoryCard and follows the tapped one to wherever the server's action name
 * leads. A tap goes through useCardTap, which hands on an isWanted check, then to follow, which
 * looks the action up in a table. Opening a schedule reports back through isOpening, which the
 * card receives.
 */
import { memo } from 'react';
import { TouchableOpacity } from 'react-native';
import { LIVE_EXPLORE_REFERRAL } from '../../app/constants';
import { openChromeCustomTab, openProfile, openUrl } from '../../app/links';
import { CardImage } from '../../ui/CardImage';
import { tw } from '../../ui/tw';
import { useLiveExploreStoreApi } from '../feed/feedStore';
import type { BannerMeta, ExploreCardItem } from '../types';
import { CardTopGradient } from './CardShades';
import type { CardProps } from './cardFrame';
import { openLiveStreamFromBanner } from './handOver';
import { StoryCard } from './StoryCard';
import type { IsWanted } from './stage';
import { useCardTap } from './useCardTap';
import { useOpenSchedule } from './useOpenSchedule';

/** Where a banner can lead to, by the server's name for it. */
type BannerActions = Record<string, (banner: BannerMeta, isWanted: IsWanted) => void>;

/** Banners that take turns. */
export const BannerCard = memo(function BannerCard(props: CardProps) {
  // The store itself and not a value from it: its state is read at the moment of a tap.
  const feed = useLiveExploreStoreApi();
  const tap = useCardTap(props);
  const { openSchedule, isOpening } = useOpenSchedule();

  const actions: BannerActions = {
    LIVESTREAM_OPEN: ({ actionUrl }) => openLiveStreamFromBanner(feed.getState(), actionUrl),
    // The only action that takes isWanted along; the others are called without it.
    SCHEDULE_LANDING_PAGE: ({ actionId }, isWanted) => openSchedule(isWanted, actionId),
    PROFILE_OPEN: ({ actionId }) => openProfile(actionId, LIVE_EXPLORE_REFERRAL),
    CUSTOM_CHROME_TAB: ({ actionUrl }) => openChromeCustomTab(actionUrl, LIVE_EXPLORE_REFERRAL),
    OPEN_LINK: ({ actionUrl }) => openUrl(actionUrl),
  };

  // Without an action the name is an empty string, which the table doesn't hold, so the tap leads
  // nowhere.
  function follow({ action = '', ...banner }: BannerMeta, isWanted: IsWanted) {
    // The name comes from the server. Looking at own keys only keeps one such as "toString" from
    // finding a method that each object inherits.
    if (Object.hasOwn(actions, action)) actions[action]?.(banner, isWanted);
  }

  return (
    <StoryCard
      {...props}
      isOpening={isOpening}
      renderItem={(item) => (
        <BannerCardItem
          cardItem={item}
          onPress={() => tap(item, (isWanted) => follow(item.itemMeta?.bannerMeta ?? {}, isWanted))}
        />
      )}
    />
  );
});

const BannerCardItem = ({
  cardItem,
  onPress,
}: {
  /**
   * Its picture may be missing, as each step down to imgUrl is optional.
   */
  cardItem: ExploreCardItem;
  onPress: () => void;
}) => (
  <TouchableOpacity
    accessibilityRole="button"
    activeOpacity={0.8}
    onPress={onPress}
    style={tw.style('flex-1')}
  >
    <CardImage url={cardItem.itemMeta?.bannerMeta?.imgUrl} />
    <CardTopGradient />
  </TouchableOpacity>
);
