/*
 * Collects the variants and the editors' documents that decide on the text under Buy, and leaves
 * the choice to `buySubText`, which needs no hooks and can be tested alone.
 */
import { isAndroid } from '../../app/constants';
import { LIVE_EXPERIMENTS } from '../../app/experiments/liveExperiments';
import { useVariant } from '../../app/experiments/useVariant';
import { JSON_STORE_KEYS } from '../../ui/documents/documentKeys';
import { useJsonStore } from '../../ui/documents/useJsonStore';
import { buySubText } from './buySubText';

const {
  ZUBI_RECHARGE_BUY_CTA_EXP,
  ZUBI_LIVE_ANDROID_UNVERIFIED_REDIRECTION,
  ZUBI_LIVE_IOS_UNVERIFIED_REDIRECTION,
} = LIVE_EXPERIMENTS;

export function useBuySubText(): string {
  const buyCta = useVariant({ expName: ZUBI_RECHARGE_BUY_CTA_EXP.name });
  // Either counts as met wherever the text could stand.
  const onAndroid = useVariant({ expName: ZUBI_LIVE_ANDROID_UNVERIFIED_REDIRECTION.name });
  // Whichever platform it comes from, this variant is compared with the Android experiment's name
  // for its second variant, so the two experiments have to share that name.
  const onIos = useVariant({ expName: ZUBI_LIVE_IOS_UNVERIFIED_REDIRECTION.name });
  const { data: website } = useJsonStore<{ ctaSubText?: string }>(
    JSON_STORE_KEYS.ZUBI_WEBSITE_REDIRECTION,
  );
  const { data: methods } = useJsonStore<{ rechargeSubTextV2?: string }>(
    JSON_STORE_KEYS.BUY_CTA_EXP_SUB_TEXT,
  );
  // A document that is missing gives undefined here, which `buySubText` turns into an empty text.
  return buySubText(
    { isAndroid, redirection: isAndroid ? onAndroid : onIos, buyCta },
    { website: website?.ctaSubText, methods: methods?.rechargeSubTextV2 },
  );
}
