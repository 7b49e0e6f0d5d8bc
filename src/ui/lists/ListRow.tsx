import { memo, type ReactNode } from 'react';

export type RenderRow<Item> = (row: { item: Item; index: number }) => ReactNode;

interface ListRowProps<Item> {
  item: Item;
  index: number;
  renderItem: RenderRow<Item>;
}

/** The platform's list asks for all its rows whenever one changes: only that one is drawn again. */
export const ListRow = memo(function ListRow<Item>({
  item,
  index,
  renderItem,
}: ListRowProps<Item>) {
  return renderItem({ item, index });
}) as <Item>(props: ListRowProps<Item>) => ReactNode;
