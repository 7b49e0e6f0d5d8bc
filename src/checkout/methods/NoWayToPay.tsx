import { translate } from '../../app/texts';
import { ErrorScreen } from '../../ui/ErrorScreen';

/** For a user to whom no way to pay is open. */
export const NoWayToPay = ({ leave }: { leave: () => void }) => (
  <ErrorScreen
    subtitle="There is no way to pay right now. Please try again later"
    btnText={translate('close')}
    onRefresh={leave}
  />
);
