import { useLocation } from '../../app/router/Router';

/** Whoever opens the store says whether it is a page of its own; else it is a sheet. */
export function useIsFullScreenStore(): { isFullScreen: boolean } {
  const { state } = useLocation<{ isFullScreen?: boolean } | null | undefined>();
  return { isFullScreen: state?.isFullScreen ?? false };
}
