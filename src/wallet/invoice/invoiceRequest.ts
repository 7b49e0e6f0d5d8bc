/** An invoice that stands, or one that is to be made for a cash-out. */
export type InvoiceQuestion = { invoiceId: string } | { accountId: string; totalAmount: number };

/** The route's state as anybody may have written it. */
export interface InvoiceLocationState {
  title?: string;
  invoiceId?: string;
  bankId?: string;
  amountToRedeem?: number | string;
}

/** Null when the screen was opened without saying what for: no invoice is made over nothing. */
export function invoiceRequest(state?: InvoiceLocationState | null): InvoiceQuestion | null {
  const { title, invoiceId, bankId, amountToRedeem } = state ?? {};
  if (invoiceId) return { invoiceId };
  const totalAmount = Number(amountToRedeem);
  if (title !== 'Summary' || !bankId || !(totalAmount > 0)) return null;
  return { accountId: bankId, totalAmount };
}
