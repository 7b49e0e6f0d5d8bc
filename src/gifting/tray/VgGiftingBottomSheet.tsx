import { createListStore } from '../../ui/lists/listStore';
import { Provider } from '../../ui/lists/Provider';
import { GiftTray } from './GiftTray';

/** Its list store keeps what the streamer received, for the list and for the header. */
export function VgGiftingBottomSheet() {
  return (
    <Provider createStore={createListStore}>
      <GiftTray />
    </Provider>
  );
}
