import { useOneAtATime } from '../../app/hooks/useOneAtATime';
import { useHistory } from '../../app/router/Router';
import { useBackHandler } from '../../app/router/useBackHandler';

/** Leaves for the screen from which the user cashed out, or for another one in the summary's place. */
export function useLeaveSummary() {
  const history = useHistory();
  const { closeOrBack } = useBackHandler({ registerBackHandler: false });

  return useOneAtATime((path?: string) => {
    const { pathname } = history.location;
    // Quick thumbs open the summary twice, and the one below would offer to pay again.
    while (history.entries[history.index - 1]?.pathname === pathname) history.goBack();
    if (path) history.replace(path);
    else closeOrBack();
  });
}
