import type { ReactNode } from 'react';
import type { StyleInput } from '../../../ui/tw';

/** The picture or the colours behind all that belongs to the game. */
export function GameBackground(_: { style?: StyleInput; children?: ReactNode }) {
  return null;
}
