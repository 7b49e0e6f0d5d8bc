import { UnreadableAnswer } from '../app/api/facade';

/** What the answer brings. An answer that names an error is a failure, however it was sent. */
export async function dataOf<Data>(
  request: Promise<{ data?: Data; error?: unknown }>,
): Promise<Data> {
  const { data, error } = await request;
  if (error || !data) throw new UnreadableAnswer();
  return data;
}
