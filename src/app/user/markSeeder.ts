type Marks = Record<string, boolean | undefined>;

/**
 * Makes what tells the follow buttons whom a page of the server marks as followed. Make it before the
 * page is asked for: whoever was tapped since then keeps the mark of the tap.
 */
export function markSeeder(read: () => Marks, write: (marks: Record<string, boolean>) => void) {
  const asked = read();
  return (marks: (readonly [userId: string, isFollowed: boolean])[]) => {
    const now = read();
    write(Object.fromEntries(marks.filter(([userId]) => now[userId] === asked[userId])));
  };
}
