import { act, render } from '@testing-library/react-native';
import { memo, useState } from 'react';
import { host } from '../../../simulator/host/host';
import { startHost } from '../../../simulator/host/startHost';
import { RootViewContext, useHostEvents } from './useHostEvents';

const heard = jest.fn();

const Listener = memo(function Listener({ name }: { name: string }) {
  const [count, setCount] = useState(0);
  useHostEvents({
    CREATOR_LEVEL_INFO(params) {
      heard(name, count, params.creatorLevel?.levelId);
      setCount(count + 1);
    },
  });
  return null;
});

const tell = (levelId: number, reactTag?: number) =>
  act(() => host.send('CREATOR_LEVEL_INFO', { creatorLevel: { levelId } }, reactTag));

beforeEach(() => {
  startHost('android');
  heard.mockClear();
});

test('a listener sees what its component was last drawn with', () => {
  const view = render(<Listener name="a" />);
  tell(1);
  tell(2);
  view.rerender(<Listener name="b" />);
  tell(3);
  view.unmount();
  tell(4);
  expect(heard.mock.calls).toEqual([
    ['a', 0, 1],
    ['a', 1, 2],
    ['b', 2, 3],
  ]);
});

test.each<[unknown, boolean]>([
  [undefined, true],
  [-1, true],
  [7, true],
  [8, false],
  [null, false],
  ['7', false],
])('an event for the root view %p is heard in root view 7: %p', (reactTag, isHeard) => {
  render(
    <RootViewContext value={{ tag: 7 }}>
      <Listener name="a" />
    </RootViewContext>,
  );
  tell(1, reactTag as number);
  expect(heard).toHaveBeenCalledTimes(isHeard ? 1 : 0);
});
