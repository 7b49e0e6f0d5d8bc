/*
 * A fixed table of the running experiments, with the names, variants and server ids that the rest
 * of the code looks up. The store goes through its entries to ask for variants and to translate
 * the server's ids into names. The table is checked against `Experiment` but keeps its literal
 * types, and `useVariant` derives from them the names it accepts, so a misspelt name fails to
 * compile.
 */
import type { EnvironmentName } from '../config';

/**
 * Names and ids must be unique across the table: the store finds an experiment by its id in the
 * active environment and files the variant under its name, where a second one would overwrite the
 * first.
 */
export interface Experiment {
  /** The store keeps the user's variant under this name. */
  name: string;
  control: 'control';
  /**
   * From the key used in code to the text that the server sends, such as VARIANT1 to "variant-1".
   */
  variants: Record<string, string>;
  /** The server's ids. */
  ids: Record<EnvironmentName, string>;
  /** Set where the variant goes with the device and not with the user. */
  isOfDevice?: true;
  /** Android never asks for it. */
  isIosOnly?: true;
}

const control = 'control';
const one = { VARIANT1: 'variant-1' } as const;
/**
 * Each set extends the one before, so a change to `one` reaches all three.
 */
const two = { ...one, VARIANT2: 'variant-2' } as const;
const three = { ...two, VARIANT3: 'variant-3' } as const;

/** The experiments that now run. A screen compares its variant with the ones listed here. */
export const LIVE_EXPERIMENTS = {
  API_LATENCY: {
    name: 'API_Latency',
    control,
    variants: one,
    ids: {
      production: '0805bcb3-1d65-4934-878b-525283c9b04b',
      staging: '26f8ae4c-6655-4e92-b9fb-0e5f7d00e34c',
    },
  },
  ZUBI_BLUE_ZOOP_INTEGRATION: {
    name: 'Zoop_Integration_Zubi_Blue',
    control,
    variants: two,
    ids: {
      production: 'aadc3be0-a8da-447f-ab0b-09c0dbc8f8b9',
      staging: '4e3e6e9a-8b16-4816-b8ec-2fbe76d4ab38',
    },
  },
  RECHARGE_JOURNEY_POPUP: {
    name: 'zubi_live_recharge_popup_v1',
    control,
    variants: three,
    ids: {
      production: '10bdcbe1-2dfc-426d-9a00-0d4930810de9',
      staging: '91476a7f-2f92-49c0-8796-9c32d6e9cf69',
    },
  },
  ZUBI_RECHARGE_BUY_CTA_EXP: {
    name: 'zubi_recharge_buy_cta_exp',
    control,
    variants: three,
    ids: {
      production: '3001f13a-fccc-44e7-89ef-0d0a1b64bb2e',
      staging: '4b793fa8-01b3-4571-a375-dab19ea9bf0a',
    },
  },
  ZUBI_BLUE_POST_SUBSCRIPTION_PAGE_REVAMP: {
    name: 'zubi_blue_post_subscription_page_revamp',
    control,
    variants: two,
    ids: {
      production: '9e60c481-a891-4da2-94c0-128c737dce10',
      staging: '0e73641a-706c-4cbb-8a3f-e8bdcd9b323f',
    },
  },
  ZUBI_LIVE_IOS_UNVERIFIED_REDIRECTION: {
    name: 'zubi_live_ios_unverified_redirection',
    control,
    variants: two,
    ids: {
      production: '3443e8c2-96e6-4cd5-8e37-8bca45a860cd',
      staging: 'fa9677df-3377-4790-8185-a37f71f66d33',
    },
    isIosOnly: true,
  },
  ZUBI_LIVE_ANDROID_UNVERIFIED_REDIRECTION: {
    name: 'zubi_live_android_unverified_redirection',
    control,
    variants: two,
    ids: {
      production: '3e6bd941-5364-4ee0-9a9a-462371b21cca',
      staging: 'ff5e1129-e198-4afb-8e15-2728bccfb6d3',
    },
  },
} as const satisfies Record<string, Experiment>;
