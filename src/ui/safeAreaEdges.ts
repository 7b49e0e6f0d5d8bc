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
/** Inside one that reaches under the home bar. */
export const AT_THE_HOME_BAR: Edges = ['bottom'];

const EVERYWHERE: Edges = [...AT_THE_TOP, 'bottom'];

/** For a screen that runs on under the home bar: what it clears itself, and what its content does. */
export const splitAtHomeBar = (edges = EVERYWHERE): [Edges, Edges] => [
  edges.filter((edge) => edge !== 'bottom'),
  edges.includes('bottom') ? AT_THE_HOME_BAR : NOWHERE,
];
