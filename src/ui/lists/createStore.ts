import { create } from 'zustand';

/** For a feature's store that lives in memory only; others are made by `configurePersistentStore`. */
export const createStore = <State>() => create<State>();
