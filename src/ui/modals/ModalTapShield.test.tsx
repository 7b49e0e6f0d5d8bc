/*
 * Checks when the tap shield stands over a window and when it goes. Each case draws a small page
 * in a Router, lets the first shield settle for REST, then changes the page or the route and looks
 * for the shield again.
 */
import { act, render, screen } from '@testing-library/react-native';
import { REST } from '../../app/hooks/useOneAtATime';
import { createLocation } from '../../app/router/history';
import { Router, useHistory } from '../../app/router/Router';
import { LoadingScreen } from '../LoadingScreen';
import { ToolTip } from '../tooltips/ToolTip';
import { InSight, ModalTapShield } from './ModalTapShield';

/**
 * Set when Way is drawn. The table calls it through an arrow function, so it finds the router's
 * push and not this empty one.
 */
let goTo = (_path: string) => {};
function Way() {
  goTo = useHistory().push;
  return null;
}

const show = (what: 'page' | 'loading' | 'loading beside it' | 'button' | 'text') => (
  <Router first={createLocation('/redeem')}>
    <Way />
    {what === 'loading' && <LoadingScreen />}
    {what === 'loading beside it' && (
      <InSight value={false}>
        <LoadingScreen />
      </InSight>
    )}
    {what === 'button' && (
      <ToolTip toolTipActive persistent>
        {() => null}
      </ToolTip>
    )}
    {what === 'text' && <ToolTip toolTipActive persistent text="Tap here" />}
    <ModalTapShield />
  </Router>
);

const isUp = () => screen.queryByTestId('tap-shield') !== null;
const rest = () => act(() => void jest.advanceTimersByTime(REST));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  ['another page has come', 'page', () => goTo('/invoice')],
  ['what was loading is there', 'loading', () => screen.rerender(show('page'))],
  ['a hint with a button has gone', 'button', () => screen.rerender(show('page'))],
] as const)('taps wait a moment when the window opens, and when %s', (_, first, change) => {
  render(show(first));
  expect(isUp()).toBe(true);
  rest();
  expect(isUp()).toBe(false);
  // A new path or a higher count makes the shield's key differ from the settled one, as from "3
  // /redeem" to "3 /invoice".
  act(change);
  expect(isUp()).toBe(true);
  rest();
  expect(isUp()).toBe(false);
});

// InSight is false around the first, and a hint with mere text covers nothing that could be
// pressed.
test.each(['loading beside it', 'text'] as const)(
  'nobody waits when this has gone: %s',
  (first) => {
    render(show(first));
    rest();
    screen.rerender(show('page'));
    expect(isUp()).toBe(false);
  },
);
