import { useCallback } from 'react';
import { Header } from '../ui/Header';
import { ImageUrls } from '../ui/ImageUrls';
import { PlanType } from './constants';
import { EVENTS_NAME, trackZubiPremiumClickEvents } from './events';
import { HeaderActions } from './HeaderActions';
import { usePremiumBack } from './usePremiumBack';

interface PremiumHeaderProps {
  /** Opens the question whether the user really wants to leave. Without it back leaves at once. */
  setWarningFlag?: (isOpen: boolean) => void;
  isBlue?: boolean;
  showTitle?: boolean;
  showIcon?: boolean;
  mints?: number;
  showMintsCount?: boolean;
  /** The menu icon stands there without it, too. */
  onMenuClick?: (menu: { show: boolean }) => void;
}

/** The top row of the premium screen's own pages. Takes the hardware back button. */
export function PremiumHeader({
  setWarningFlag,
  isBlue = false,
  showTitle = true,
  showIcon = true,
  ...actions
}: PremiumHeaderProps) {
  const askFirst = useCallback(() => {
    setWarningFlag?.(true);
    trackZubiPremiumClickEvents({
      ItemsClicked: EVENTS_NAME.BACK,
      referrer: EVENTS_NAME.ID_REFERRER,
      planType: isBlue ? PlanType.BLUE : PlanType.PLUS,
    });
    return true;
  }, [setWarningFlag, isBlue]);
  const onBackPressed = setWarningFlag && askFirst;
  const { closeOrBack } = usePremiumBack(onBackPressed);

  return (
    <Header
      registerBackHandler={false}
      handleBackButton={onBackPressed ?? closeOrBack}
      imageIconUrl={showIcon ? (isBlue ? ImageUrls.ZUBI_PREMIUM : ImageUrls.PLUS_ICON) : null}
      title={showTitle ? `Zubi ${isBlue ? 'Blue' : 'Plus'}` : null}
    >
      <HeaderActions {...actions} />
    </Header>
  );
}
