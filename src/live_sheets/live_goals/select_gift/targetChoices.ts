import type { ComponentData } from '../../../app/componentData';

const USUAL = [1, 11, 21, 51, 101];

/** How many gifts of a slab a goal may ask for. */
export function targetChoices(slab: string, config: ComponentData['slabQuantityConfig']): number[] {
  return (config?.[`slab${slab}`] ?? USUAL).map(Number);
}
