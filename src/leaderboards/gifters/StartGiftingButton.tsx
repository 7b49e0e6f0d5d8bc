interface StartGiftingButtonProps {
  marginTop?: boolean;
  /** Tells the gift tray where it was opened. */
  referral: string;
}

export function StartGiftingButton(_: StartGiftingButtonProps) {
  return null;
}
