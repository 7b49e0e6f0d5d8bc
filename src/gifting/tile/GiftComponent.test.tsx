/*
 * Renders gift tiles together with the toast for locked gifts and a marker for the current path,
 * then checks what a tile shows and what a press does. The helper open gives each test a fresh
 * jotai store and returns a reader for the selected gift. Time is faked, so that the toast can run
 * out without waiting, and the simulated host records the tracking events that are counted.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createStore, Provider } from 'jotai';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { host } from '../../../simulator/host/host';
import { startHost } from '../../../simulator/host/startHost';
import { ParamsProvider, useLocation } from '../../app/router/Router';
import { userLevelIdAtom } from '../../app/screenValues';
import { ImageUrls } from '../../ui/ImageUrls';
import { useVgStore } from '../data/store';
import type { GiftData } from '../data/types';
import { selectedGiftAtom, showThemeGiftsOnboardingAtom } from '../trayValues';
import { GiftComponent } from './GiftComponent';
import { LockedGiftToast } from './LockedGiftToast';

const rose: GiftData = { giftId: 'rose', giftName: 'Rose', inFlowCurrency: 100 };
const tulip: GiftData = {
  giftId: 'tulip',
  giftName: 'Tulip',
  inFlowCurrency: 40,
  extraGiftMeta: { extraAmount: 5 },
};
/**
 * Has rose's id and price but tulip as its theme, so a test can tell which of the two a tile uses.
 */
const bouquet: GiftData = { ...rose, themedSubGifts: [tulip], relevantThemedGiftId: 'tulip' };
const crown: GiftData = { giftId: 'crown', giftName: 'Crown', lockMeta: { minLevelId: 5 } };

beforeEach(() => {
  jest.useFakeTimers();
  startHost('android');
  useVgStore.setState({ flashSaleInfo: { tag: 'sale' } });
});
// Fake timers would otherwise stay on after the test that needs them.
afterEach(() => jest.useRealTimers());

const tile = (data: GiftData, props: Partial<Parameters<typeof GiftComponent>[0]> = {}) => (
  <GiftComponent data={data} categoryName="LOVE" categoryIndex={1} giftIndex={3} {...props} />
);

/**
 * Makes the current path findable as a test id, so that navigation can be checked without
 * rendering the target screen.
 */
const Path = () => <View testID={useLocation().pathname} />;

function open(tiles: ReactNode, params = {}) {
  const values = createStore();
  render(
    <Provider store={values}>
      <ParamsProvider value={params}>{tiles}</ParamsProvider>
      <LockedGiftToast />
      <Path />
    </Provider>,
  );
  return { values, selected: () => values.get(selectedGiftAtom)?.giftId };
}
const press = (giftName: string) => fireEvent.press(screen.getByText(giftName));
/**
 * Inside act, so that state changes made by the timers are drawn before the next check.
 */
const wait = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

// The old price appears beside the lower one only while a sale has a tag. The themed tile shows
// tulip's 40 plus the surcharge of 5, which makes 45, and not rose's 100.
test.each<[string, GiftData, string, string[]]>([
  ['its price', rose, 'sale', ['Rose', '100']],
  ['a lower price', { ...rose, discountPrice: 80 }, 'sale', ['Rose', '80', '100']],
  ['a lower price outside of a sale', { ...rose, discountPrice: 80 }, '', ['Rose', '80']],
  ['its theme, with the surcharge', bouquet, 'sale', ['Tulip', '45']],
])('shows %s', (_, gift, tag, texts) => {
  useVgStore.setState({ flashSaleInfo: { tag } });
  open(tile(gift));
  // The pattern matches each text that isn't empty, so the lists must name all texts of the tile
  // in their order.
  expect(screen.getAllByText(/./).map(({ props }) => props.children)).toEqual(texts);
});

// Sound on one platform alone gives no mark, and a tile for live goals shows none even with both.
test.each([
  [{ androidAudioUrl: 'song', iosAudioUrl: 'song' }, false, 1],
  [{ androidAudioUrl: 'song', iosAudioUrl: 'song' }, true, 0],
  [{ androidAudioUrl: 'song' }, false, 0],
])('marks sound that every phone can play: %j, for live goals: %p', (meta, isForGoals, marks) => {
  open(tile({ ...rose, extraGiftMeta: meta }, { isLiveGoalsSelectGift: isForGoals }));
  const pictures: string[] = screen.getAllByRole('image').map(({ props }) => props.source.uri);
  expect(pictures.filter((uri) => uri.startsWith(ImageUrls.AUDIO))).toHaveLength(marks);
});

test('a press selects the gift itself, whichever theme it shows', () => {
  const { values } = open(tile(bouquet));
  press('Tulip');
  const place = { categoryName: 'LOVE', categoryIndex: 1, giftIndex: 3 };
  // The selection is the gift with its place in the tray added; the theme on the tile doesn't
  // replace it.
  expect(values.get(selectedGiftAtom)).toEqual({ ...bouquet, ...place });
  expect(screen.getByRole('button', { selected: true })).toBeOnTheScreen();
  expect(host.argsOf('LiveStream.trackEvent')).toHaveLength(1);
});

test('a locked gift tells its level for three seconds', () => {
  const { values, selected } = open(
    <>
      {tile(rose)}
      {tile(crown)}
    </>,
  );
  // Crown asks for level 5, so level 4 is the highest that is still locked out.
  act(() => values.set(userLevelIdAtom, 4));
  press('Rose');
  press('Crown');
  // Pressing the locked crown leaves the earlier selection alone.
  expect(selected()).toBe('rose');
  expect(screen.getByText('Unlock Crown at level')).toBeOnTheScreen();
  fireEvent.press(screen.getByLabelText('See levels'));
  expect(screen.getByTestId('/user/levels')).toBeOnTheScreen();
  wait(3000);
  expect(screen.queryByText(/^Unlock/)).toBeNull();

  // Reaching the level exactly is enough, and the same mounted tile follows the change.
  act(() => values.set(userLevelIdAtom, 5));
  press('Crown');
  expect(selected()).toBe('crown');
});

test('a tile to look at selects nothing, but ends the hint at themes', () => {
  const { values, selected } = open(tile(rose, { viewOnly: true }));
  // Switched on first, so that the false below can only come from the press.
  act(() => values.set(showThemeGiftsOnboardingAtom, true));
  press('Rose');
  expect(selected()).toBeUndefined();
  expect(values.get(showThemeGiftsOnboardingAtom)).toBe(false);
});

test('the gift that the path names is selected once, though it has two tiles and is locked', () => {
  const twice = (
    <>
      {tile(crown)}
      {tile(crown, { categoryIndex: 2 })}
      {tile(rose)}
    </>
  );
  // No level is set here and crown asks for 5, yet the path's gift id selects it.
  const { selected } = open(twice, { giftId: 'crown' });
  expect(selected()).toBe('crown');
  // One event for two matching tiles: the second doesn't select again.
  expect(host.argsOf('LiveStream.trackEvent')).toHaveLength(1);
  // The path counts once only; the sender's own choice afterwards isn't overruled by it.
  press('Rose');
  expect(selected()).toBe('rose');
});
