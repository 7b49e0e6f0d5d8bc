/*
 * Pushes two addresses through the app's router and reads the hook after each. The second has
 * neither skipFace nor a, so an exact match shows that nothing was carried over from the first.
 */
import { act, renderHook } from '@testing-library/react-native';
import { Router, useHistory } from '../../app/router/Router';
import { useSearchParams } from './useSearchParams';

test('holds the values of the current location only, as they were written', () => {
  const { result } = renderHook(() => ({ history: useHistory(), params: useSearchParams() }), {
    wrapper: Router,
  });
  act(() => result.current.history.push('/face-verification/self?skipFace=true&name=x%20y&a='));
  expect(result.current.params).toEqual({ skipFace: 'true', name: 'x%20y', a: '' });
  act(() => result.current.history.push('/face-verification/guardian?name=z'));
  expect(result.current.params).toEqual({ name: 'z' });
});
