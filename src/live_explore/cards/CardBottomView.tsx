/*
 * Writes the host's handle, with a badge if verified, and below it the stream's title if there is
 * one. All of it comes from the card item, and missing parts are left out or replaced by defaults.
 */
import { Text, View } from 'react-native';
import { Icon } from '../../ui/Icon';
import { ImageUrls } from '../../ui/ImageUrls';
import { type StyleInput, tw } from '../../ui/tw';
import { textShadow } from '../constants';
import type { ExploreCardItem } from '../types';

interface CardBottomViewProps {
  cardItem: ExploreCardItem;
  /** Of the card. */
  index: number;
  style?: StyleInput;
}

/** Who is on air, and with what. */
export function CardBottomView({ cardItem, index, style }: CardBottomViewProps) {
  // Without hostMeta the handle is empty, so the line holds just the "@", and no badge follows.
  const { handle = '', verifiedProfile } = cardItem.hostMeta ?? {};
  // An empty title is treated like a missing one, so no blank line is kept for it.
  const title = cardItem.itemMeta?.livestreamMeta?.title;
  return (
    <View style={tw.style(style)}>
      <View style={tw.style('flex-row items-center')}>
        <Text
          testID={`livestream-card-profile-name-${index}`}
          numberOfLines={1}
          style={tw.style('subHeadBold text-white shrink', textShadow)}
        >
          @{handle}
        </Text>
        {verifiedProfile && (
          <Icon iconUrl={ImageUrls.VERIFIED_BLUE_ICON} iconSize="4" leftMargin="1" />
        )}
      </View>
      {!!title && (
        <Text numberOfLines={2} style={tw.style('subHead text-white', textShadow)}>
          {title}
        </Text>
      )}
    </View>
  );
}
