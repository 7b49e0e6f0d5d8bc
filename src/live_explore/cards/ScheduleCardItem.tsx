/*
 * Draws one announced stream: a picture with shades, its date and time, the bottom view, and a
 * reminder button. The picture and texts form one touchable that calls onPress, while the button
 * lies beside it and calls toggleReminder through useOneAtATime. Whether the reminder is set is
 * read from the item and not kept here, so a change shows once the item itself changes.
 */
import { Text, TouchableOpacity, View } from 'react-native';
import { formatToDateTime } from '../../app/format/dates';
import { useOneAtATime } from '../../app/hooks/useOneAtATime';
import { Button } from '../../ui/Button';
import { CardImage } from '../../ui/CardImage';
import { tw } from '../../ui/tw';
import { textShadow } from '../constants';
import type { ExploreCardItem } from '../types';
import { CardBottomView } from './CardBottomView';
import { CardBottomGradient, ScheduleTopGradient } from './CardShades';

interface ScheduleCardItemProps {
  cardItem: ExploreCardItem;
  /**
   * The place of the card in its list, not of this story in the card; it goes on to
   * CardBottomView.
   */
  cardIndex: number;
  /** Then there are no bars along the top. */
  isSingleScheduleItem: boolean;
  onPress: () => void;
  /**
   * The promise settles when the change is done, which lets useOneAtATime tell whether one is
   * still under way.
   */
  toggleReminder: () => Promise<void>;
}

export function ScheduleCardItem({
  cardItem,
  cardIndex,
  isSingleScheduleItem,
  onPress,
  toggleReminder,
}: ScheduleCardItemProps) {
  const { scheduleMeta, subscriptionMeta } = cardItem.itemMeta ?? {};
  const toggle = useOneAtATime(toggleReminder);
  // Any other status, or none at all, counts as not reminded and offers 'Remind Me'.
  const isReminded = subscriptionMeta?.status === 'SUBSCRIBE_CURRENT';
  // Shared by the date and the button, to keep them level. The bars of StoryBars begin 8 points
  // down and are 2.6 high, so they end at 10.6, and 22 clears them. A single story has no bars and
  // can begin at 8.
  const top = isSingleScheduleItem ? 'top-2' : 'top-[22px]';
  const caption = tw.style('caption text-white', textShadow);
  return (
    <View style={tw.style('flex-1')}>
      <TouchableOpacity
        accessibilityRole="button"
        activeOpacity={0.8}
        onPress={onPress}
        style={tw.style('flex-1')}
      >
        <CardImage url={cardItem.hostMeta?.profilePic} />
        <ScheduleTopGradient />
        <CardBottomGradient />
        {!!scheduleMeta?.scheduleTs && (
          <View style={tw.style('absolute left-2', top)}>
            <Text style={caption}>{formatToDateTime(scheduleMeta.scheduleTs, 'D MMM')}</Text>
            <Text style={caption}>{formatToDateTime(scheduleMeta.scheduleTs, 'hh:mm A')}</Text>
          </View>
        )}
        <CardBottomView cardItem={cardItem} index={cardIndex} style="absolute inset-x-2 bottom-2" />
      </TouchableOpacity>
      {/* Beside the rest of the card: screen readers find no button inside another. */}
      <Button
        text={isReminded ? 'Reminder Set' : 'Remind Me'}
        textSize="caption"
        textColor={isReminded ? 'white' : 'black'}
        bgColour={isReminded ? 'primary/50' : 'white'}
        textStyle={textShadow}
        containerStyle={['absolute right-2 px-1.5', top]}
        onClick={toggle}
      />
    </View>
  );
}
