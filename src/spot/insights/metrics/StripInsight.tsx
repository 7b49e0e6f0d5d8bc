/*
 * Draws a figure as a full-width row, with count and title on one line and an optional description
 * below. What a press does is up to the caller.
 */
import { Text, TouchableOpacity, View } from 'react-native';
import { Icon } from '../../../ui/Icon';
import { ImageUrls } from '../../../ui/ImageUrls';
import { tw } from '../../../ui/tw';
import type { SpotMetric } from '../../types';

interface StripInsightProps {
  metric: SpotMetric;
  showUsers: () => void;
}

/** A figure with the users behind it. */
export function StripInsight({ metric, showUsers }: StripInsightProps) {
  // Without isClickable the row is disabled, so a figure for which the server leaves it out never
  // calls showUsers.
  const { icon, count, title, description, isClickable } = metric;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      disabled={!isClickable}
      style={tw.style('flex-row items-center gap-3 px-4 py-3 bg-surface')}
      onPress={showUsers}
    >
      <Icon iconUrl={icon} iconSize="8" />
      <View style={tw.style('flex-1')}>
        <Text style={tw.style('title text-white')}>
          {count} {title}
        </Text>
        {!!description && <Text style={tw.style('subHead text-disabled')}>{description}</Text>}
      </View>
      <Icon iconUrl={ImageUrls.WHITE_CHEVRON_RIGHT} iconSize="5" />
    </TouchableOpacity>
  );
}
