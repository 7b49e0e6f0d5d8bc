export function ManagePayments() {
  return null;
}
