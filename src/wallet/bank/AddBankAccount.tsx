export function AddBankAccount() {
  return null;
}
