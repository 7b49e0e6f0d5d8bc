import { useHistory, useLocation } from './Router';

/**
 * Opens another screen from the one that is shown, and only one. When the router has moved on already,
 * or was emptied, the call comes from a finger that was too quick, or from an answer that was waited
 * for too long.
 */
export function useOpenScreen(): (path: string, state?: unknown) => void {
  const history = useHistory();
  const shown = useLocation();
  return (path, state) => {
    if (history.entries.length && history.location === shown) history.push(path, state);
  };
}
