/*
 * Prints how many components draw, or which, when something small changes on a screen. Each test
 * opens its screen, lets it settle, and then passes one change to the drawings hook, which records
 * what React commits meanwhile. The figures are printed and not asserted, so a test fails only
 * when its screen can't be worked.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createElement } from 'react';
import { startServers } from '../../simulator/api/adapter';
import bettingBoard from '../../simulator/gallery/bettingBoard';
import { RunningTimer } from '../../simulator/gallery/forms';
import { ThousandRows } from '../../simulator/gallery/lists';
import { openScreen, settle } from '../../simulator/host/openScreen';
import { Router } from '../../src/app/router/Router';
import { useVgStore } from '../../src/gifting/data/store';
import { drawings } from './drawings';

/**
 * Written straight to the output, since the bench runs jest with --silent, which mutes the
 * console.
 */
const print = (what: string, figure: unknown) => process.stdout.write(`${what}: ${figure}\n`);

/** How many components of this name draw while `change` runs. */
async function countDrawn(name: string, change: () => unknown) {
  // Counts drawings, not distinct components: a tile that draws twice counts as 2.
  return (await drawings(change)).filter((drawing) => drawing.name === name).length;
}

/** The components that draw of their own accord while `change` runs, with all that is in them. */
async function namesDrawn(change: () => unknown) {
  // Leaves out what drew only because a component around it did, so the names point to where a
  // drawing began.
  const own = (await drawings(change)).filter(({ isOwn }) => isOwn);
  return own.map(({ name }) => name).join(', ') || 'none';
}

async function press(text: string) {
  fireEvent.press(screen.getByText(text));
  await settle();
}

afterEach(() => settle());

test('gifts', async () => {
  await openScreen('Gift tray');
  const [category, ...others] = useVgStore.getState().giftingSheetData ?? [];
  if (!category) throw new Error('The tray has no gifts');
  // Fills the first category with 200 gifts and keeps its other fields, so a tile that draws
  // needlessly shows up in the count.
  const giftList = Array.from({ length: 200 }, (_, place) => ({
    giftId: `gift-${place}`,
    giftName: `Gift ${place}`,
    inFlowCurrency: 1,
  }));
  act(() => useVgStore.setState({ giftingSheetData: [{ ...category, giftList }, ...others] }));
  await settle();
  // With one gift chosen already, the measured press moves a choice instead of making the first.
  await press('Gift 1');

  const tiles = await countDrawn('GiftComponent', () => press('Gift 2'));
  print('Tiles drawn when one of 200 gifts is chosen', tiles);
  // The shield against second taps goes.
  await settle(500);

  // Settling inside the measured change includes drawings that come after the press itself.
  const step = await namesDrawn(async () => {
    fireEvent(screen.getByLabelText('GiftCountIncrease'), 'pressIn');
    await settle();
  });
  print('Drawn by a step of the quantity', step);
  print('Drawn by a second of the flash sale', await namesDrawn(() => settle(1000)));
});

test('lists', async () => {
  render(<ThousandRows />);
  await settle();
  const rows = await countDrawn('SupporterRow', () => press('Give coins'));
  print('Rows drawn when one of 1,000 changes', rows);
});

test('timers', async () => {
  render(<RunningTimer />);
  await settle();
  const others = (await drawings(() => settle(1000))).filter(
    ({ name, isOwn }) => isOwn && name !== 'CountdownText',
  );
  print('Drawn by a second of a timer, outside its text', others.length);
});

test('betting game', async () => {
  startServers();
  render(<Router>{createElement(bettingBoard.Bidding)}</Router>);
  await settle(200);
  const bid = () => fireEvent.press(screen.getByLabelText('Pizza'));
  // A first bid goes unmeasured, so the figure is that of a further bid.
  bid();
  await settle(2000);
  print('Drawn by a bid', await namesDrawn(bid));
  await settle(2000);
  print('Drawn by a second of the bidding', await namesDrawn(() => settle(1000)));
});
