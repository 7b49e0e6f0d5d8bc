import { type ReactNode, useMemo, useState } from 'react';
import { LoadingScreen } from '../LoadingScreen';

export type RenderTab<Item> = (tab: { item: Item; i: number }) => ReactNode;

interface LazyTabProps<Item> {
  item: Item;
  i: number;
  isNear: boolean;
  renderTab: RenderTab<Item>;
}

/** Draws a tab once the user comes near it, and leaves it standing when they move on. */
export function LazyTab<Item>({ item, i, isNear, renderTab }: LazyTabProps<Item>): ReactNode {
  const [isDrawn, setIsDrawn] = useState(isNear);
  if (isNear && !isDrawn) setIsDrawn(true);
  return useMemo(
    () => (isDrawn ? renderTab({ item, i }) : <LoadingScreen />),
    [isDrawn, renderTab, item, i],
  );
}
