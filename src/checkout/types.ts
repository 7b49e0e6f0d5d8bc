/** An order as the payments server or the checkout page names it. */
export interface OrderDetails {
  /** The server confirms a payment by this id. */
  transactionId?: string;
  orderId?: string;
  [field: string]: unknown;
}

export interface CaptureDetails {
  status?: string;
  /** Shown under a success. */
  message?: string;
}

/** What the checkout page tells. Its own texts, so anything may be missing. */
export interface CheckoutPageMessage {
  /** A `PaymentMessageType` in capitals, or something that we don't know. */
  status: string;
  postMessageData?: Record<string, unknown> & {
    /** Added for a payment in a UPI app: lets the page offer its own choice again. */
    showBottomSheet?: () => void;
  };
}
