import { act, render, screen } from '@testing-library/react-native';
import { REST } from '../../app/hooks/useOneAtATime';
import { createLocation } from '../../app/router/history';
import { Router, useHistory } from '../../app/router/Router';
import { LoadingScreen } from '../LoadingScreen';
import { ToolTip } from '../tooltips/ToolTip';
import { ModalTapShield } from './ModalTapShield';

let goTo = (_path: string) => {};
function Way() {
  goTo = useHistory().push;
  return null;
}

const show = (what: 'page' | 'loading' | 'hint') => (
  <Router first={createLocation('/redeem')}>
    <Way />
    {what === 'loading' && <LoadingScreen />}
    {what === 'hint' && <ToolTip toolTipActive persistent />}
    <ModalTapShield />
  </Router>
);

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  ['another page has come', 'page', () => goTo('/invoice')],
  ['what was loading is there', 'loading', () => screen.rerender(show('page'))],
  ['a hint has gone', 'hint', () => screen.rerender(show('page'))],
] as const)('taps wait a moment when %s', (_, first, change) => {
  render(show(first));
  const settled = screen.toJSON();
  act(change);
  expect(screen.toJSON()).toMatchObject({ type: 'View' });
  expect(screen.toJSON()).not.toEqual(settled);
  act(() => void jest.advanceTimersByTime(REST));
  expect(screen.toJSON()).toBeNull();
});
