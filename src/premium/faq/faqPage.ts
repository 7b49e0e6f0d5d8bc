import { JSON_STORE_KEYS } from '../../ui/documents/documentKeys';
import { PlanType } from '../constants';
import { EVENTS_NAME } from '../events';

interface Opener {
  referrer: string;
  /** Any but Zubi Blue counts as Zubi Plus. */
  planType?: string;
}

interface FaqPage {
  isBenefits: boolean;
  title: string;
  documentKey: JSON_STORE_KEYS;
}

/** A plan's benefits, or the questions about it: where the user comes from decides. */
export function faqPage({ referrer, planType }: Opener): FaqPage {
  const isBlue = planType === PlanType.BLUE;
  const plan = isBlue ? 'Zubi Blue' : 'Zubi Plus';
  if (referrer === EVENTS_NAME.REFERRER) {
    return {
      isBenefits: true,
      title: `${plan} Benefits`,
      documentKey: isBlue
        ? JSON_STORE_KEYS.ZUBI_PREMIUM_BENEFIT
        : JSON_STORE_KEYS.ZUBI_PLUS_BENEFITS,
    };
  }
  return {
    isBenefits: false,
    title: `${plan} FAQ`,
    documentKey: isBlue ? JSON_STORE_KEYS.ZUBI_PREMIUM_FAQ : JSON_STORE_KEYS.ZUBI_PLUS_FAQ,
  };
}
