/**
 * For what scrolls to the phone's lower edge: rows run on under an iPhone's home bar, and the last one
 * can be scrolled clear of it. Changes nothing where the list ends higher up, or there is no bar.
 */
export const aboveHomeBar = { contentInsetAdjustmentBehavior: 'automatic' } as const;
