/*
 * Draws the pieces around the list of coin packs, namely header, footer, journey popup and
 * banners, with many looks on one page. The helpers header and footer lay a look's props over
 * common defaults and wrap the piece in Values, whose own jotai store holds the picked pack and
 * the bonuses. Looks then stacks the pieces under their titles. Experiments and JSON documents are
 * not kept per piece: they come from shared stores, and FootersWithText writes to the first of
 * these while it is mounted.
 */
import { createStore, Provider } from 'jotai';
import { type ReactNode, useEffect, useState } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { useExperimentStore } from '../../src/app/experiments/experimentStore';
import { LIVE_EXPERIMENTS } from '../../src/app/experiments/liveExperiments';
import type { RechargeOption } from '../../src/app/rechargeOption';
import { RechargeBanners } from '../../src/recharge/banners/RechargeBanners';
import {
  RechargeListFooter,
  type RechargeListFooterProps,
} from '../../src/recharge/frame/RechargeListFooter';
import {
  RechargeListHeader,
  type RechargeListHeaderProps,
} from '../../src/recharge/frame/RechargeListHeader';
import { RechargeJourneyPopup } from '../../src/recharge/journey/RechargeJourneyPopup';
import type { RechargeJourneyMeta } from '../../src/recharge/journey/types';
import { getOptionsFromProducts } from '../../src/recharge/options';
import type { RechargeGamificationConfig } from '../../src/recharge/types';
import {
  gamificationRechargeConfigDataAtom,
  selectedRechargeAtom,
} from '../../src/recharge/values';
import { JSON_STORE_KEYS } from '../../src/ui/documents/documentKeys';
import { useJsonStore } from '../../src/ui/documents/useJsonStore';
import { SafeAreaViewWrapper } from '../../src/ui/SafeAreaViewWrapper';
import { tw } from '../../src/ui/tw';
import { picture } from '../api/gifts';
import { packs } from '../api/recharge';

/**
 * The sale ends 3,725,000 ms after the module loads, which is 1 hour, 2 minutes and 5 seconds, so
 * a countdown has hours, minutes and seconds to show. It runs from the load, not from the opening
 * of a page.
 */
const flashSale = {
  expiryTime: Date.now() + 3_725_000,
  offersDiscount: 20,
  bannerText: 'Up to 20% off on coins',
  flashSaleSubText: 'Up to 20% off',
};
/**
 * The fifth option. With a shorter list this becomes null, the value that stands for no pick in
 * the store.
 */
const pick = getOptionsFromProducts(packs, flashSale)[4] ?? null;
const shared = { serverTimeOffset: 0 };

const bonus: RechargeGamificationConfig = {
  rechargeConfigs: {
    tickerEnabled: true,
    bonusCheers: {
      rechargeBonusAvailable: true,
      text: '10% extra',
      maxUsageLimitText: 'Once a day',
      expiresAt: Date.now() + 7_200_000,
      uiConfig: { backgroundUrl: picture('flash-sale-banner'), validityTimerColor: '#FFCD0A' },
    },
  },
};

interface ValuesProps {
  /**
   * Left out, this means the default pick; null means that nothing is picked. The two must stay
   * apart, because a default parameter replaces undefined but lets null through.
   */
  pack?: RechargeOption | null;
  bonuses?: RechargeGamificationConfig;
  children: ReactNode;
}

/** Each piece has a pick and bonuses of its own. */
function Values({ pack = pick, bonuses, children }: ValuesProps) {
  // Filled once per mount, before the children draw. A later change of pack or bonuses does not
  // reach the store, so a piece with other values needs a mount of its own.
  const [store] = useState(() => {
    const values = createStore();
    values.set(selectedRechargeAtom, pack);
    values.set(gamificationRechargeConfigDataAtom, bonuses ?? null);
    return values;
  });
  return <Provider store={store}>{children}</Provider>;
}

/**
 * The store values lie beside props instead of inside them, so the helpers below can send each
 * group to its own component.
 */
interface Look<Props> extends Omit<ValuesProps, 'children'> {
  props: Partial<Props>;
}

/**
 * A title is caption and React key in one, and pieces appear in the order in which they are
 * written.
 */
function Looks({ looks }: { looks: Record<string, ReactNode> }) {
  return (
    <SafeAreaViewWrapper>
      <ScrollView style={tw.style('bg-surface')} contentContainerStyle={tw.style('gap-4 py-4')}>
        {Object.entries(looks).map(([title, piece]) => (
          <View key={title}>
            <Text style={tw.style('caption text-disabled px-4 pb-1')}>{title}</Text>
            <View style={tw.style('bg-black')}>{piece}</View>
          </View>
        ))}
      </ScrollView>
    </SafeAreaViewWrapper>
  );
}

/**
 * The look's props come last and win over the defaults: 'Classic, sale and bonus' replaces the
 * balance of 1250 with 1,234,567. When a look names no pack, none is passed on and Values falls
 * back to its pick.
 */
const header = ({ props, ...values }: Look<RechargeListHeaderProps>) => (
  <Values {...values}>
    <RechargeListHeader {...shared} currentBalance={1250} {...props} />
  </Values>
);

const footer = ({ props, ...values }: Look<RechargeListFooterProps>) => (
  <Values {...values}>
    <RechargeListFooter {...shared} onRechargeClick={() => {}} {...props} />
  </Values>
);

const blocked = {
  isRechargeBlocked: true,
  rechargeBlockedMessage: { text: 'You have bought as many coins as you can this month' },
};

/**
 * With the default balance of 1250, a required 4999 leaves the user 3749 coins short. Where 49,999
 * is required the balance is 1,234,567, so that look shows large numbers without a shortage.
 */
const Headers = () => (
  <Looks
    looks={{
      'Enough coins': header({ props: {} }),
      'Too few': header({ props: { requiredBalance: 4999 } }),
      Bonus: header({ props: { newColorThemes: true, flashSale }, bonuses: bonus }),
      'Bonus, too few': header({ props: { requiredBalance: 4999 }, bonuses: bonus }),
      'Classic, sale': header({ props: { flashSale, requiredBalance: 4999 } }),
      'Classic, sale and bonus': header({
        props: { flashSale, requiredBalance: 49_999, currentBalance: 12_34_567 },
        bonuses: bonus,
      }),
    }}
  />
);

/**
 * Blocked looks pass a null pack as well, so they show the footer with no pick in the store.
 */
const Footers = () => (
  <Looks
    looks={{
      Plain: footer({ props: { newColorThemes: true } }),
      Sale: footer({ props: { newColorThemes: true, flashSale } }),
      'Nothing picked': footer({ props: { newColorThemes: true, flashSale }, pack: null }),
      Blocked: footer({ props: { newColorThemes: true, ...blocked }, pack: null }),
      'Blocked, sale': footer({
        props: { newColorThemes: true, flashSale, ...blocked },
        pack: null,
      }),
      'A button in each row': footer({
        props: { newColorThemes: true, flashSale, hasRowButtons: true },
      }),
      Classic: footer({ props: {} }),
      'Classic, sale': footer({ props: { flashSale } }),
      'Classic, nothing picked': footer({ props: {}, pack: null }),
      'Classic, blocked': footer({ props: blocked, pack: null }),
    }}
  />
);

/** For users of an experiment, the ways to pay stand under Buy. */
function FootersWithText() {
  // The experiment store is global, so the variant is set on mount and the cleanup hands the store
  // an empty set, which keeps this variant from following the user to other pages. The effect runs
  // after the first draw of the footers.
  useEffect(() => {
    const { name } = LIVE_EXPERIMENTS.ZUBI_RECHARGE_BUY_CTA_EXP;
    const item = { expId: '', variant: 'variant-2', version: 1 };
    useExperimentStore.getState().setExperimentData({ [name]: item });
    return () => useExperimentStore.getState().setExperimentData({});
  }, []);
  return <Footers />;
}

function Popup({
  isFlashSale = false,
  pack = pick,
}: {
  isFlashSale?: boolean;
  pack?: typeof pick;
}) {
  // The popup closes itself through the setter it is given. The state lives out here so that a tap
  // on the title can open it again.
  const [isShown, setIsShown] = useState(true);
  const { data } = useJsonStore<RechargeJourneyMeta>(JSON_STORE_KEYS.RECHARGE_JOURNEY_META);
  return (
    <Values pack={pack}>
      <View style={tw.style('flex-1 bg-surface')}>
        <Text style={tw.style('title p-4')} onPress={() => setIsShown(true)}>
          Show it again
        </Text>
        <RechargeJourneyPopup
          rechargeJourneyPopup={data}
          showRechargeJourneyPopup={isShown}
          setShowRechargeJourneyPopup={setIsShown}
          onRechargeClick={() => {}}
          isFlashSale={isFlashSale}
        />
      </View>
    </Values>
  );
}

/**
 * The fourth option. Should it be missing it is undefined, not null, and Popup would then fall
 * back to its default pick.
 */
const cheaper = getOptionsFromProducts(packs, flashSale)[3];

export default {
  Headers,
  Footers,
  'Footers, ways to pay': FootersWithText,
  Popup: () => <Popup />,
  'Popup, sale': () => <Popup isFlashSale pack={cheaper} />,
  // Drawn without Values, so it gets no pick and no bonuses from this page.
  Banners: () => (
    <View style={tw.style('flex-1 bg-surface pt-8')}>
      <RechargeBanners />
    </View>
  ),
};
