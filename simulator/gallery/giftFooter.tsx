/*
 * Draws the gifting footer once for each named situation, in one scrolling column, and the send
 * button in its different states. Footer turns a State into atom values and a first route, and
 * keeps them in a jotai store of its own, so neighbouring footers can differ in gift, co-hosts and
 * battle. The viewer and the picker settings live in app-wide stores instead, which Footers fills
 * in an effect for the whole column. The default export maps a page title to the component that
 * draws it.
 */
import { createStore, Provider } from 'jotai';
import { useEffect, useState } from 'react';
import { ScrollView, Text, View } from 'react-native';
import type { ComponentData } from '../../src/app/componentData';
import { BattleType } from '../../src/app/constants';
import { createLocation } from '../../src/app/router/history';
import { Router } from '../../src/app/router/Router';
import {
  baseComponentDataAtom,
  battleDataAtom,
  type CohostData,
  cohostDataAtom,
} from '../../src/app/screenValues';
import type { UserData } from '../../src/app/user/types';
import { useUserStore } from '../../src/app/user/userStore';
import { useVgStore } from '../../src/gifting/data/store';
import type { GiftData } from '../../src/gifting/data/types';
import { GiftSelectionFooter } from '../../src/gifting/footer/GiftSelectionFooter';
import { SendButton } from '../../src/gifting/footer/SendButton';
import { ButtonState } from '../../src/gifting/sending/ButtonState';
import { selectedGiftAtom } from '../../src/gifting/trayValues';
import { tw } from '../../src/ui/tw';
import { picture } from '../api/gifts';
import { inLiveRoom } from '../panel/hostScreens';

/**
 * Footers signs this id in as the current user. The same id as hostId in asHost is what makes the
 * viewer the host, so the two uses must stay equal.
 */
const VIEWER = '1001';
const HOST = '1002';

const rose: GiftData = {
  giftId: 'rose',
  giftName: 'Rose',
  thumb: picture('rose'),
  inFlowCurrency: 10,
};
/**
 * Stretches the layout: a name of several words, a price of seven digits and an extra amount on
 * top.
 */
const treasure: GiftData = {
  giftId: 'treasure',
  giftName: 'Everything at Once and a Little More',
  thumb: picture('gem-stone'),
  inFlowCurrency: 1_249_999,
  extraGiftMeta: { extraAmount: 50_000 },
};

/**
 * An omitted field means "not there": Footer writes null to the atom concerned, or falls back to
 * the live room and the ordinary send path.
 */
interface State {
  gift?: GiftData;
  path?: string;
  componentData?: ComponentData;
  cohosts?: CohostData;
  opinionColorCode?: string;
}

/**
 * The inner spread is needed because the outer one is shallow: without it, the new liveStreamData
 * would hold hostId and nothing else from inLiveRoom.
 */
const asHost: ComponentData = {
  ...inLiveRoom,
  liveStreamData: { ...inLiveRoom.liveStreamData, hostId: VIEWER },
};
/**
 * Keeps the ids in the order given, so onStage(VIEWER, 'g1') puts the viewer first and
 * onStage(VIEWER) leaves the viewer alone on stage.
 */
const onStage = (...memberIds: string[]): CohostData => ({
  cohostGiftingEnabled: true,
  participants: memberIds.map((memberId) => ({
    memberId,
    profileThumb: picture(`avatar-${memberId}`),
  })),
});

/** One footer for itself, with its own tray around it. */
function Footer({
  gift,
  path = '/virtual-gifting/send',
  componentData = inLiveRoom,
  cohosts,
  opinionColorCode,
}: State) {
  // createStore is handed over uncalled, so React runs it once per mounted Footer. A store built
  // in the render body would be new at each render and lose what the effect wrote.
  const [store] = useState(createStore);
  // Runs after the first render, so the footer starts from the atoms' initial values and then
  // redraws. Absent values are written as null too, so nothing from earlier props lingers in the
  // store.
  useEffect(() => {
    store.set(baseComponentDataAtom, componentData);
    store.set(cohostDataAtom, cohosts ?? null);
    // The selected gift carries its position in the tray as well as its data. The constant `place`
    // is declared further down, which works because it is read when the effect runs, long after
    // the module has loaded.
    store.set(selectedGiftAtom, gift ? { ...gift, ...place } : null);
    const battleType = BattleType.OPINION_BATTLE;
    // With '#DF3ED6' the atom gets the battle type and that colour; without a colour it gets null,
    // so the footer is outside a battle.
    store.set(battleDataAtom, opinionColorCode ? { battleType, opinionColorCode } : null);
  }, [store, componentData, cohosts, gift, opinionColorCode]);
  // The store's Provider has to enclose the footer, or its atoms would be read from a store common
  // to the whole page.
  return (
    <Provider store={store}>
      <Router first={createLocation(path)}>
        <GiftSelectionFooter />
      </Router>
    </Provider>
  );
}
const place = { categoryName: 'POPULAR', categoryIndex: 0, giftIndex: 0 };

/**
 * The titles serve as captions and as React keys, and their order is the order on the screen.
 */
const states: Record<string, State> = {
  'Nothing selected': {},
  'A gift': { gift: rose },
  'A long name, a high price': { gift: treasure },
  'A side in a battle': { gift: rose, opinionColorCode: '#DF3ED6' },
  'On a video of the feed': {
    gift: rose,
    path: '/feed-virtual-gifting/send',
    componentData: { virtualGiftingData: { receiverId: HOST, source: 'feed', entityId: 'v1' } },
  },
  'Co-hosts': { gift: rose, cohosts: onStage(HOST, 'g1', 'g4', 'g5', VIEWER) },
  'For the host': { gift: rose, componentData: asHost, cohosts: onStage(VIEWER, 'g1', 'g4') },
  'For the host alone': { gift: rose, componentData: asHost, cohosts: onStage(VIEWER) },
  'For the host, switched off': { gift: rose, componentData: asHost },
};

/**
 * Takes the picker method as a prop, so three pages can show the same column of states with a
 * different way to choose the amount.
 */
function Footers({ pickerMethod }: { pickerMethod: 'DEFAULT' | 'DROP_DOWN' | 'LONG_PRESS' }) {
  useEffect(() => {
    // The cast lets two fields stand for a whole user; the rest of UserData is undefined at run
    // time.
    useUserStore.setState({ userData: { userId: VIEWER, isLoggedIn: true } as UserData });
    useVgStore.setState({ pickerMethod, pickerValues: [1, 5, 10, 50, 100, 500, 10_000] });
  }, [pickerMethod]);
  return (
    <ScrollView style={tw.style('bg-black')}>
      {Object.entries(states).map(([title, state]) => (
        <View key={title} style={tw.style('pt-3')}>
          <Text style={tw.style('caption text-disabled px-4 pb-1')}>{title}</Text>
          <Footer {...state} />
        </View>
      ))}
    </ScrollView>
  );
}

function SendButtons() {
  // Belongs to the last button alone. The others have a fixed state and an empty sendGift, so
  // pressing them leaves them as they are.
  const [buttonState, setButtonState] = useState(ButtonState.NORMAL);
  return (
    <View style={tw.style('flex-1 center-h gap-4 bg-surface')}>
      {[0, 1, 2, 3].map((state) => (
        <SendButton key={state} buttonState={state} disabled={false} sendGift={() => {}} />
      ))}
      <SendButton disabled buttonState={ButtonState.NORMAL} sendGift={() => {}} />
      <SendButton
        buttonState={buttonState}
        disabled={false}
        sendGift={() => setButtonState((state) => (state + 1) % 4)}
      />
    </View>
  );
}

function Hint() {
  // The flag goes into the app-wide gift store, not into Footer's own one, so it outlasts this
  // page.
  useEffect(() => useVgStore.setState({ showSupportTooltip: true }), []);
  return (
    <View style={tw.style('flex-1 justify-end bg-black')}>
      <Footer gift={rose} />
    </View>
  );
}

export default {
  'One by one': () => <Footers pickerMethod="DEFAULT" />,
  'By holding': () => <Footers pickerMethod="LONG_PRESS" />,
  'From a list': () => <Footers pickerMethod="DROP_DOWN" />,
  'Send button': SendButtons,
  Hint,
};
