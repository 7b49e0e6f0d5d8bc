/*
 * Draws one saved method with its icon, its texts and a button for more options. What the button
 * does is left to the parent.
 */
import { Text, View } from 'react-native';
import { Icon } from '../../ui/Icon';
import { ImageUrls } from '../../ui/ImageUrls';
import { tw } from '../../ui/tw';
import type { SavedMethod } from './savedMethods';

/**
 * The token stays with the parent, which binds it into `onMore`.
 */
type SavedItemProps = Omit<SavedMethod, 'token'> & { onMore: () => void };

/**
 * An empty subtitle or name leaves no line, and each keeps its key when the other is missing. The
 * button's label contains the title, so that the rows can be told apart.
 */
export function SavedItem({ title, subtitle, name, icon, onMore }: SavedItemProps) {
  return (
    <View style={tw.style('flex-row items-center gap-3 py-3')}>
      <View style={tw.style('w-12 h-12 rounded-full bg-surface center-v')}>
        <Icon iconUrl={icon} iconSize="6" resizeMode="contain" />
      </View>
      <View style={tw.style('flex-1')}>
        <Text numberOfLines={2} style={tw.style('body2')}>
          {title}
        </Text>
        {[subtitle, name].map(
          (line, place) =>
            !!line && (
              // biome-ignore lint/suspicious/noArrayIndexKey: a line is its place
              <Text key={place} style={tw.style('subHead text-disabled')}>
                {line}
              </Text>
            ),
        )}
      </View>
      <Icon
        iconUrl={ImageUrls.MORE_VERTICAL}
        accessibilityLabel={`More for ${title}`}
        hitSlop={{ top: 12, right: 12, bottom: 12, left: 12 }}
        onPress={onMore}
      />
    </View>
  );
}
