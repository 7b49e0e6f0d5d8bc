/** Leads whoever has too few coins to more. */
export function RechargeBar() {
  return null;
}
