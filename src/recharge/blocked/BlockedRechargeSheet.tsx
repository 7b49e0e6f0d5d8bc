/*
 * Lays the reason over the page below as a bottom sheet, with title and text taken from the
 * route's state.
 */
import { useOneAtATime } from '../../app/hooks/useOneAtATime';
import { useLocation } from '../../app/router/Router';
import { useBackHandler } from '../../app/router/useBackHandler';
import { translate } from '../../app/texts';
import { BottomSheet } from '../../ui/BottomSheet';
import { ErrorScreen } from '../../ui/ErrorScreen';

/** Tells why a pack can't be bought. */
export function BlockedRechargeSheet() {
  // Without state both are undefined, and ErrorScreen chooses the words.
  const { state } = useLocation<{ title?: string; text?: string } | undefined>();
  // Shared by the button and the empty area, so tapping both leaves once.
  const leave = useOneAtATime(useBackHandler().closeOrBack);
  return (
    <BottomSheet handleEmptyArea={leave}>
      <ErrorScreen
        title={state?.title}
        subtitle={state?.text}
        btnText={translate('close')}
        onRefresh={leave}
      />
    </BottomSheet>
  );
}
