import type { StyleInput } from '../../ui/tw';

/** The dark behind a page's header. */
export const LevelsHeadingSVG = (_: { style?: StyleInput }) => null;
