import { useLocation } from '../../app/router/Router';
import { getURLParams } from '../../app/urls';

/** Whether the path asks for the whole screen instead of a sheet. */
export function useIsFullScreen(): { isFullScreen: boolean } {
  const { search } = useLocation();
  return { isFullScreen: getURLParams(search).fullscreen === 'true' };
}
