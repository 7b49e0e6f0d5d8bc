/*
 * Checks `useVariant` with and without acknowledgement, on a store whose acknowledging action is
 * replaced by a mock.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useExperimentStore } from './experimentStore';
import { useVariant } from './useVariant';

const expName = 'API_Latency';
const item = { expId: 'e1', variant: 'variant-1', version: 3 };

test('the variant arrives late, and only then the user has met the experiment', () => {
  const acknowledge = jest.fn();
  useExperimentStore.setState({ experimentData: {}, sendEventAcknowledgement: acknowledge });
  const silent = renderHook(() => useVariant({ expName, sendAck: false }));
  const { result } = renderHook(() => useVariant({ expName }));
  expect(result.current).toBe('control');
  expect(acknowledge).not.toHaveBeenCalled();

  act(() => useExperimentStore.setState({ experimentData: { [expName]: item } }));
  expect([result.current, silent.result.current]).toEqual(['variant-1', 'variant-1']);
  // Both hooks saw the variant arrive, yet there is one call: the hook with `sendAck: false`
  // stayed silent, and the other had nothing to send before.
  expect(acknowledge.mock.calls).toEqual([[item]]);
});
