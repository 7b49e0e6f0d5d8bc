/*
 * Draws the first item of its card as a touchable picture, with shades, a battle background and
 * texts laid over it in that order, so that what comes later covers what comes before. A press
 * looks up the stream's link and passes through the tap of useCardTap, whose callback gives the
 * link to handOver together with the feed's state.
 */
import { memo } from 'react';
import { TouchableOpacity, View } from 'react-native';
import { Toast } from '../../app/host/Toast';
import { CardImage } from '../../ui/CardImage';
import { tw } from '../../ui/tw';
import { useLiveExploreStoreApi } from '../feed/feedStore';
import { CardBattleView, CreatorBattleBackground } from './CardBattleView';
import { CardBottomView } from './CardBottomView';
import { CardBottomGradient, CardTopGradient } from './CardShades';
import { type CardProps, cardFrame } from './cardFrame';
import { handOver } from './handOver';
import { LiveStreamTopView } from './LiveStreamTopView';
import { useCardTap } from './useCardTap';

/** One live stream that is on. */
export const LiveStreamCard = memo(function LiveStreamCard({ data, index }: CardProps) {
  // The store itself, not a value out of it: getState() runs inside the tap's callback, so
  // handOver gets the feed as it is then and not as it was when the card was drawn.
  const feed = useLiveExploreStoreApi();
  const tap = useCardTap({ data, index });
  const cardItem = data.cardItems?.[0];
  // Stands after the hooks, which React needs in the same order on each render. A card with an
  // absent or empty list draws nothing.
  if (!cardItem) return null;

  function navigateToLive() {
    // The check above doesn't reach into this hoisted function for TypeScript, hence the `?.`; a
    // link that is found narrows cardItem again for the tap.
    const link = cardItem?.itemMeta?.livestreamMeta?.deepLink;
    if (link) tap(cardItem, () => handOver(feed.getState(), link, data.cardId));
    else Toast.show('Livestream link not present', Toast.SHORT);
  }

  return (
    <TouchableOpacity
      accessibilityRole="button"
      testID={`livestream-card-${index}`}
      activeOpacity={0.8}
      onPress={navigateToLive}
      style={cardFrame(index)}
    >
      <CardImage url={cardItem.hostMeta?.profilePic} />
      <CardTopGradient />
      <CardBottomGradient />
      <CreatorBattleBackground cardItem={cardItem} />
      <View style={tw.style('absolute inset-0 justify-between')}>
        <LiveStreamTopView cardId={data.cardId} cardItem={cardItem} />
        <CardBattleView cardItem={cardItem} />
        <CardBottomView cardItem={cardItem} index={index} style="px-2 pb-2" />
      </View>
    </TouchableOpacity>
  );
});
