/*
 * Renders the row of themes with a jotai store of its own and checks three things: which themes
 * are offered and chosen, when the hint shows, and when the disclaimer shows. The hint and the
 * disclaimer depend on counts in AsyncStorage, so a test writes its count first and then calls
 * open, which selects the bouquet, renders the tray and waits for the counts to be read.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createStore, Provider } from 'jotai';
import { host } from '../../../simulator/host/host';
import { startHost } from '../../../simulator/host/startHost';
import { baseComponentDataAtom } from '../../app/screenValues';
import { storesReady } from '../../app/storage/persistentStore';
import { useVgStore } from '../data/store';
import type { GiftData, SelectedGift } from '../data/types';
import { selectedGiftAtom, selectedThemeGiftAtom } from '../trayValues';
import { GiftThemeTray } from './GiftThemeTray';

const HINT = 'Select a theme';
const DISCLAIMER = 'Themes may vary';
const place = { categoryName: 'LOVE', categoryIndex: 0, giftIndex: 2 };
const tulip: GiftData = {
  giftId: 'tulip',
  giftName: 'Tulip',
  inFlowCurrency: 60,
  discountPrice: 49,
  extraGiftMeta: { extraAmount: 1500 },
};
/**
 * The ordering names the gift itself as a theme, and also 'gone', for which there is no variant.
 */
const bouquet: SelectedGift = {
  ...place,
  giftId: 'bouquet',
  giftName: 'Bouquet',
  inFlowCurrency: 50,
  themedSubGifts: [tulip],
  themedSubGiftsOrdering: ['tulip', 'gone', 'bouquet'],
  relevantThemedGiftId: 'bouquet',
};

beforeEach(async () => {
  startHost('android');
  // Counts left by one test would otherwise decide what the next one shows.
  await AsyncStorage.clear();
  await storesReady();
  useVgStore.setState({ isThemedGiftsEnabled: true });
});

async function open(showCount?: number) {
  const values = createStore();
  const disclaimer = { text: DISCLAIMER, showCount };
  values.set(baseComponentDataAtom, { liveStreamData: { giftThemeMeta: { disclaimer } } });
  // The listener keeps the atom mounted in this store, whether or not the tray is rendered.
  values.sub(selectedGiftAtom, () => {});
  values.set(selectedGiftAtom, bouquet);
  const { unmount } = render(
    <Provider store={values}>
      <GiftThemeTray storeFunnelId="funnel" />
    </Provider>,
  );
  // Lets the promises that read the stored counts settle, so that their state updates are drawn
  // before a test looks.
  await act(async () => {});
  return { values, unmount, theme: () => values.get(selectedThemeGiftAtom) };
}

test('offers the themes in their order, and sends the one that is tapped', async () => {
  const { theme, values } = await open();
  const names = screen.getAllByText(/Tulip|Bouquet/).map(({ props }) => props.children);
  // 'gone' is skipped without leaving a gap.
  expect(names).toEqual(['Tulip', 'Bouquet']);
  expect(screen.getByText(' + 1,500')).toBeOnTheScreen();
  // relevantThemedGiftId preselects a theme, here the bouquet itself.
  expect(theme()).toBe(bouquet);

  fireEvent.press(screen.getByText('Tulip'));
  expect(theme()).toBe(tulip);
  const [[event]] = host.argsOf('LiveStream.trackEvent') as [[string]];
  expect(JSON.parse(event)).toMatchObject({ gift_id: 'tulip', selectionLayer: 'L1' });

  // The same tile once more
  act(() => values.set(selectedGiftAtom, { ...bouquet, relevantThemedGiftId: 'gone' }));
  // A new selection drops the tulip chosen before, and 'gone' matches no variant, so no theme is
  // left.
  expect(theme()).toBeNull();
  fireEvent.press(screen.getByText('Tulip'));
  act(() => values.set(selectedGiftAtom, { ...place, giftId: 'rose' }));
  expect(theme()).toBeNull();
});

// The limit is five: a stored 4 still allows one more hint, 5 doesn't, and nothing stored counts
// as 0.
test.each([
  [null, true, true],
  ['4', true, true],
  ['4', false, false],
  ['5', true, false],
])('after %s hints, with themes enabled: %p', async (count, isThemedGiftsEnabled, isShown) => {
  if (count) await AsyncStorage.setItem('@themed-gift-onboarding', count);
  useVgStore.setState({ isThemedGiftsEnabled });
  await open();
  expect(screen.queryByText(HINT) !== null).toBe(isShown);
});

test('whoever has chosen a theme gets no more hints', async () => {
  await AsyncStorage.setItem('@themed-gift-onboarding', '2');
  const { unmount } = await open();
  fireEvent.press(screen.getByText('Tulip'));
  expect(screen.queryByText(HINT)).toBeNull();
  // Choosing a theme has stored the full count, so a tray that is mounted afresh finds no hint
  // due.
  unmount();
  await open();
  expect(screen.queryByText(HINT)).toBeNull();
});

// The hint of a limit is inclusive: 3 gifts still show the text under the default of 3, 4 don't. A
// limit of 0 falls back to 3, while a limit of 2 hides it after 3 gifts.
test.each([
  [null, undefined, true],
  ['3', undefined, true],
  ['4', undefined, false],
  ['3', 0, true],
  ['3', 2, false],
])('after %s sent gifts of at most %p the disclaimer shows: %p', async (sent, most, isShown) => {
  if (sent) await AsyncStorage.setItem('@disclaimer-show-count', sent);
  await open(most);
  expect(screen.queryByText(DISCLAIMER) !== null).toBe(isShown);
});
