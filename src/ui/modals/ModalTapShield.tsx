import { atom, useAtomValue } from 'jotai';
import { TapShield } from '../TapShield';

/** How many modals have closed in this root view. */
export const closedModalsAtom = atom(0);

/**
 * Covers the root view, as the modals did. For a modal is gone at its first tap, and the second would
 * press what it has covered until then: the back arrow stands where a video has its closing icon.
 */
export const ModalTapShield = () => <TapShield shown={useAtomValue(closedModalsAtom)} />;
