import { type ReactNode, useEffect, useState } from 'react';
import type { Location } from '../../app/router/history';
import { useLocation } from '../../app/router/Router';
import { getUserId } from '../../app/user/identity';
import type { KitServices } from './KitServices';

const openedBy = new WeakMap<Location, string>();

interface ForItsUserProps extends Pick<KitServices, 'useBackHandler'> {
  children: ReactNode;
}

/**
 * The router keeps its place when another user logs in, and with it what the last one's checks have
 * brought here: a photo, a name, a contract to sign. The next user has to begin with their own.
 */
export function ForItsUser({ useBackHandler, children }: ForItsUserProps) {
  const location = useLocation();
  const { closeOrBack } = useBackHandler({ registerBackHandler: false });
  const [userId] = useState(getUserId);
  const isTheirs = (openedBy.get(location) ?? userId) === userId;

  useEffect(() => {
    if (isTheirs) openedBy.set(location, userId);
    else closeOrBack();
  }, [isTheirs, location, userId, closeOrBack]);

  return isTheirs ? children : null;
}
