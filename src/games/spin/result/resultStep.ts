import type { SpinWheelGame, WonPack } from '../types';

/** What a press on the button under a prize leads to, as the server has chosen. */
export type ResultStep =
  | { kind: 'leave' }
  | { kind: 'recharge' }
  | { kind: 'buy'; pack: WonPack }
  | { kind: 'miss the pack' };

export function resultStep({ gameMeta }: SpinWheelGame): ResultStep {
  const pack = gameMeta?.rechargeOption;
  switch (gameMeta?.config?.btnCta) {
    case 'PURCHASE':
      return pack?.discountedAmount ? { kind: 'buy', pack } : { kind: 'miss the pack' };
    case 'RECHARGE':
      return { kind: 'recharge' };
    default:
      return { kind: 'leave' };
  }
}

/** How the button says it. */
export function resultLabel(step: ResultStep): { btnLabel?: string; lineThroughLabel?: string } {
  switch (step.kind) {
    case 'buy': {
      const { discountedAmount, originalAmount } = step.pack;
      return {
        btnLabel: `Recharge for ₹${discountedAmount}`,
        lineThroughLabel: originalAmount ? `₹${originalAmount}` : undefined,
      };
    }
    case 'leave':
      return {};
    default:
      return { btnLabel: 'Recharge Now' };
  }
}
