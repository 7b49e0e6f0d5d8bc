/** One row for two rewards, and two for more: the third begins a row of its own below the first. */
export function rowsOf<Reward>(rewards: readonly Reward[]): Reward[][] {
  const { length } = rewards;
  const columns = length < 3 ? length : length === 3 ? 1 : Math.ceil(length / 2);
  return [rewards.slice(0, columns), rewards.slice(columns)].filter((row) => row.length);
}
