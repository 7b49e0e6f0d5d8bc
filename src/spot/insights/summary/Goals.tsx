/*
 * Shows the goal as a summary row that can be pressed as a whole to open its details.
 */
import { TouchableOpacity } from 'react-native';
import { Icon } from '../../../ui/Icon';
import { ImageUrls } from '../../../ui/ImageUrls';
import type { SpotGoal } from '../../types';
import { SummaryRow } from './SummaryRow';

interface GoalsProps {
  goalsInsights: SpotGoal;
  showGoals: () => void;
}

/** What the spot is to achieve. */
export function Goals({ goalsInsights: { title, text, isClickable }, showGoals }: GoalsProps) {
  return (
    <TouchableOpacity accessibilityRole="button" disabled={!isClickable} onPress={showGoals}>
      <SummaryRow title={title} text={text}>
        {isClickable && <Icon iconUrl={ImageUrls.WHITE_CHEVRON_RIGHT} iconSize="5" />}
      </SummaryRow>
    </TouchableOpacity>
  );
}
