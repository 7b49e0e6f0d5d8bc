import { useScrollFade } from '../../ui/hooks/useScrollFade';

/**
 * The header turns black while the page scrolls under it: `onScroll` is for the page's
 * `Animated.ScrollView`, `opacity` for the `backdrop` of the `LeagueHeader`.
 */
export const useHeaderFade = () => useScrollFade({ from: 0, to: 250 });
