/** The benefits of a plan, or the questions about it. */
export function ZubiFAQ() {
  return null;
}
