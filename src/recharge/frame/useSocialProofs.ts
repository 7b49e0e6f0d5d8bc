import { isAndroid } from '../../app/constants';
import { JSON_STORE_KEYS } from '../../ui/documents/documentKeys';
import { useJsonStore } from '../../ui/documents/useJsonStore';

interface PlatformProofs {
  /** By the pack's price in rupees. */
  highValuePacks?: Record<string, string>;
}

type SocialProofs = Partial<Record<'android' | 'ios', PlatformProofs>>;

const none = {};

/** Short praise for packs, and how much of the window's height the recharge sheet may take. */
export function useSocialProofs() {
  const { data } = useJsonStore<SocialProofs>(JSON_STORE_KEYS.SOCIAL_PROOFS_RECHARGES);
  const { highValuePacks = none } = data?.[isAndroid ? 'android' : 'ios'] ?? {};
  return { socialProofs: highValuePacks, variableHeight: 0.59 };
}
