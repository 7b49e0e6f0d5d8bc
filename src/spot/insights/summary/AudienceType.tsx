/*
 * Shows the audience's title and location as a summary row with an info icon.
 */
import { Icon } from '../../../ui/Icon';
import { ImageUrls } from '../../../ui/ImageUrls';
import type { Audience } from '../../types';
import { SummaryRow } from './SummaryRow';

interface AudienceTypeProps {
  audienceType: Audience;
  explain: () => void;
}

/** Who got to see the videos. */
export function AudienceType({ audienceType: { title, location }, explain }: AudienceTypeProps) {
  // Only the icon reacts to a press, not the row; the hitSlop makes its small area easier to hit.
  return (
    <SummaryRow title={title} text={location}>
      <Icon
        iconUrl={ImageUrls.INFO_ICON}
        iconSize="5"
        testID="audienceTypeModal"
        accessibilityLabel={title}
        hitSlop={12}
        onPress={explain}
      />
    </SummaryRow>
  );
}
