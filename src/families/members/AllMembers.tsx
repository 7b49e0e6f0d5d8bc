/** Everybody in the family, over its page. */
export function AllMembers() {
  return null;
}
