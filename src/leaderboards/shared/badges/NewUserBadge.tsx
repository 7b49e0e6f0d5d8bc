/*
 * Has newUserLook decide on words and colours, and draws them as a small tag, or nothing when it
 * returns null. The ground is a layer of its own behind the text, so its opacity doesn't fade the
 * words.
 */
import { memo } from 'react';
import { Text, View } from 'react-native';
import type { AdditionalUserBadges } from '../../../app/user/badges';
import { type StyleInput, tw } from '../../../ui/tw';
import { newUserLook } from './newUserLook';

interface NewUserBadgeProps {
  data?: AdditionalUserBadges;
  containerStyle?: StyleInput;
  /** Keeps what stands below clear of the tag. */
  showBottomSeparator?: boolean;
}

/** A tag in the upper left corner of a new user's row. */
export const NewUserBadge = memo(function NewUserBadge({
  data,
  containerStyle,
  showBottomSeparator = false,
}: NewUserBadgeProps) {
  const look = newUserLook(data);
  // Leaves before the separator, too, so a row without a tag gets no extra space whatever
  // `showBottomSeparator` says.
  if (!look) return null;
  return (
    <>
      <View
        style={tw.style(
          'absolute left-0 top-0 z-10 w-14 px-1 rounded-br-lg overflow-hidden',
          containerStyle,
        )}
      >
        <View
          style={tw.style('absolute inset-0', {
            backgroundColor: look.ground,
            opacity: look.opacity,
          })}
        />
        <Text
          numberOfLines={1}
          adjustsFontSizeToFit
          style={tw.style('overline text-center', { color: look.color })}
        >
          {look.label}
        </Text>
      </View>
      {showBottomSeparator && <View style={tw.style('h-2')} />}
    </>
  );
});
