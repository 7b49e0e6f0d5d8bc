/*
 * Draws a delete icon that ends the running goal at one press, without asking again, and closes
 * the sheet.
 */
import { useOneAtATime } from '../../../app/hooks/useOneAtATime';
import { LivestreamModule } from '../../../app/host/LivestreamModule';
import { useBackHandler } from '../../../app/router/useBackHandler';
import { Icon } from '../../../ui/Icon';
import { ImageUrls } from '../../../ui/ImageUrls';

export function EndGoalButton() {
  const { closeAction } = useBackHandler({ registerBackHandler: false });
  const endGoal = useOneAtATime(() => {
    // The host app is told first, while the sheet is still there.
    LivestreamModule.endLiveGoal();
    closeAction();
  });
  return (
    <Icon
      iconUrl={ImageUrls.DELETE}
      tintColor="white"
      accessibilityLabel="End the goal"
      onPress={endGoal}
      hitSlop={10}
    />
  );
}
