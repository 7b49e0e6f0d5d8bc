/** Makes one part of the gifting store. `Seen` are the parts that it reads, calls and changes. */
export type Slice<Own, Seen = Own> = (
  set: (change: Partial<Seen> | ((state: Seen) => Partial<Seen>)) => void,
  get: () => Seen,
) => Own;
