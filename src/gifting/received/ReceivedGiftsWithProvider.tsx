import { createListStore } from '../../ui/lists/listStore';
import { Provider } from '../../ui/lists/Provider';
import { ReceivedGiftsScreen } from './ReceivedGiftsScreen';

/** Each opening has a list of its own, and never shows the rows of an earlier one. */
export function ReceivedGiftsWithProvider() {
  return (
    <Provider createStore={createListStore}>
      <ReceivedGiftsScreen />
    </Provider>
  );
}
