import type { Cursor, ListStorePage } from '../ui/lists/listStore';

/** The offset that a family's servers are asked with: a number, and 0 for the first page. */
export const offsetOf = (cursor?: Cursor) => Number(cursor ?? 0);

/** An answer as the list wants it. It ends with an offset of 0, a negative one or none. */
export const listPage = <Item>(rows: Item[] = [], offset = 0): ListStorePage<Item> => ({
  data: rows,
  offset: offset > 0 ? offset : undefined,
});
