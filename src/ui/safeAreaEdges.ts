import { createContext } from 'react';
import type { Edge } from 'react-native-safe-area-context';

type Edges = readonly Edge[];

/**
 * Where the container around a screen reaches the edge of the phone: only there can the notch or a
 * bar cover its content. Without a container, everywhere.
 */
export const SafeAreaEdges = createContext<Edges | undefined>(undefined);

export const AT_THE_TOP: Edges = ['left', 'right', 'top'];
export const AT_THE_BOTTOM: Edges = ['left', 'right', 'bottom'];
export const AT_THE_RIGHT: Edges = ['top', 'right', 'bottom'];
/** Inside a safe area, which has kept its distance already. */
export const NOWHERE: Edges = [];
