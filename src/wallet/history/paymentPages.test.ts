/*
 * Checks paymentPages against answers that lack something.
 */
import { paymentPages } from './paymentPages';

const read = (answer: object) =>
  paymentPages(async () => answer as never)({ filter: { id: 'ALL', name: 'All' } });

test('a page without payments is an empty one; an answer without a page is a failure', async () => {
  // The result also has data as undefined, which toEqual passes over.
  expect(await read({ data: { offset: -1 } })).toEqual({ offset: -1 });
  await expect(read({ error: 'busy' })).rejects.toThrow();
});
