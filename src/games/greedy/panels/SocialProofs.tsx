import type { StyleInput } from '../../../ui/tw';

/** Other players’ luck, one message at a time. */
export function SocialProofs(_: { textStyle?: StyleInput }) {
  return null;
}
