/**
 * Names the two plans and holds what is shown or tracked for each, from the tab and its badge to
 * the gradient and the benefits. The tables typed as Record need an entry for every PlanType, so a
 * new plan doesn't compile until they have one. PLANS is a plain list, and a plan that is
 * forgotten there goes unnoticed by the compiler.
 */
export enum PlanType {
  BLUE = 'BLUE',
  PLUS = 'PLUS',
}

interface Plan {
  text: string;
  type: PlanType;
  /** A badge beside the name. */
  meta?: { text: string };
}

/** In the order of their tabs. */
export const PLANS: readonly Plan[] = [
  { text: 'Zubi Blue', type: PlanType.BLUE },
  { text: 'Zubi Plus', type: PlanType.PLUS, meta: { text: 'NEW' } },
];

/** The plans as analytics know them. */
export const EVENT_ENTITY: Record<PlanType, string> = {
  BLUE: 'Zubi Premium',
  PLUS: 'Zubi Plus',
};

/** The two ends of a gradient. */
export const THEME_COLORS: Record<PlanType, readonly [string, string]> = {
  BLUE: ['#2896FF', '#37E6FF'],
  PLUS: ['#FF8700', '#FF0F46'],
};

interface PackDetails {
  header: string;
  features: readonly string[];
  /**
   * False for Zubi Plus, whose features are a single notice and not a list.
   */
  showBulletPoint: boolean;
}

export const PACK_DETAILS: Record<PlanType, PackDetails> = {
  PLUS: {
    header: 'Zubi Plus Subscription',
    features: [
      'If you are still seeing ads, kindly restart your application and to enjoy ads-free experience',
    ],
    showBulletPoint: false,
  },
  BLUE: {
    header: 'Your Plan Benefits',
    features: [
      'Standout from the crowd with a blue tick.',
      'A limited ads experience for you.',
      'Higher visibility in the app: More views, likes and highlight in comments section.',
    ],
    showBulletPoint: true,
  },
};
