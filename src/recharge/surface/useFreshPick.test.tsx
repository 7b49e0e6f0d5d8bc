import { act, render } from '@testing-library/react-native';
import { createStore, Provider } from 'jotai';
import type { ReactNode } from 'react';
import { createLocation, type MemoryHistory } from '../../app/router/history';
import { matchPath } from '../../app/router/matchPath';
import { RoutesList } from '../../app/router/paths';
import { ParamsProvider, Router, useHistory, useLocation } from '../../app/router/Router';
import { selectedRechargeAtom } from '../values';
import { useFreshPick } from './useFreshPick';

const SHEET = '/virtual-gifting/recharge';
const PAGE = '/wallet/cheers/recharge';
const PAYMENT = `${PAGE}/payment`;

const pack = (optionId: string, amount = 99) => ({ optionId, virtualAmount: 100, amount });
type Pack = ReturnType<typeof pack>;
const packs = [pack('p1'), pack('p2')];

let history: MemoryHistory;

/** The route switch, as far as the pick is concerned. */
function Switch({ isBack, children }: { isBack: boolean; children: ReactNode }) {
  const { pathname } = useLocation();
  const isOpening = !history;
  history = useHistory();
  // Set while rendering, so that the layout effects of `Surface` below already read it. Only the
  // first render does this; afterwards the action is left to the history's own moves.
  if (isOpening) history.action = isBack ? 'POP' : 'PUSH';
  const match =
    matchPath(pathname, RoutesList.BOTTOMSHEET_RECHARGE_LIST) ??
    matchPath(pathname, RoutesList.FULLSCREEN_WALLET_CHEERS);
  return <ParamsProvider value={match?.params ?? {}}>{children}</ParamsProvider>;
}

function Surface({ packs }: { packs: Pack[] | null }) {
  useFreshPick(packs, useLocation().pathname === PAYMENT);
  return null;
}

/** A surface that is opened, or reached by going back, while a pack is picked already. */
function open(path: string, isBack = false) {
  const values = createStore();
  // 79 differs from the 99 in `packs`, so a pick that kept its old price would show.
  values.set(selectedRechargeAtom, pack('p2', 79));
  // Without this, `Switch` would take the next test's first render for a later one and leave the
  // action unset.
  history = undefined as never;
  const surface = (packs: Pack[] | null) => (
    <Provider store={values}>
      <Router first={createLocation(path)}>
        <Switch isBack={isBack}>
          <Surface packs={packs} />
        </Switch>
      </Router>
    </Provider>
  );
  const { rerender } = render(surface(null));
  return {
    load: (packs: Pack[]) => rerender(surface(packs)),
    pick: (choice: Pack) => act(() => values.set(selectedRechargeAtom, choice)),
    picked: () => values.get(selectedRechargeAtom),
  };
}

// Each row holds a title, the path, whether it was reached by going back, and the pack expected
// after the list has come. The seeded pick is p2, so p2 in the last column means that the pick
// survived.
test.each([
  ['opened anew', SHEET, false, null],
  ['opened for a pack', `${SHEET}/p1`, false, 'p1'],
  ['opened for a pack that is no longer sold', `${SHEET}/p9`, false, null],
  ['reached by going back', SHEET, true, 'p2'],
  ['reached by going back, though opened for another pack', `${SHEET}/p1`, true, 'p2'],
  ["the wallet's page, opened anew", `${PAGE}/`, false, null],
  ["the wallet's page, reached by going back", PAGE, true, null],
])('%s', (_, path, isBack, optionId) => {
  const { load, picked } = open(path, isBack);
  load(packs);
  expect(picked()?.optionId ?? null).toBe(optionId);
  // Never at the price of another day.
  expect(picked()?.amount ?? 99).toBe(99);
});

test('a newer list brings the new price of the pick, or takes the pick away', () => {
  const { load, pick, picked } = open(`${SHEET}/p1`);
  load(packs);
  pick(pack('p2'));
  load([pack('p1', 79), pack('p2', 89)]);
  expect(picked()).toEqual(pack('p2', 89));
  // p2 is still the wanted pack here, so the path's p1 doesn't take its place although it is for
  // sale.
  load([pack('p1')]);
  expect(picked()).toBeNull();
});

test('what is being paid for stays as it is until the payment is gone', () => {
  const { load, pick, picked } = open(`${PAGE}/p1`);
  load(packs);
  const wheel = pack('wheel', 9);
  // The path is now `PAYMENT`, which makes `isCovered` true: neither effect touches the pick, even
  // though the list below has no such pack.
  act(() => history.push(PAYMENT));
  pick(wheel);
  load([pack('p1', 89)]);
  expect(picked()).toBe(wheel);

  pick(pack('p1'));
  // Uncovering runs the effects again with the list loaded meanwhile, so p1 goes from 99 to 89.
  act(() => history.goBack());
  expect(picked()).toEqual(pack('p1', 89));
});
