/*
 * Tells once that the section was opened, and gives the list of requests a store of its own. One
 * desk serves both directions: the list fetches its pages through it, and the rows send their
 * answers to it. That lets the desk correct the offset of the next page by the answers given so
 * far.
 */
import { useCallback, useEffect, useState } from 'react';
import { View } from 'react-native';
import type { StoreApi } from 'zustand';
import { InfiniteList } from '../../ui/lists/InfiniteList';
import { createListStore, type ListStore } from '../../ui/lists/listStore';
import { Provider, useListStore } from '../../ui/lists/Provider';
import { tw } from '../../ui/tw';
import { FamilyEventActions } from '../constants';
import { FamilyEmptyScreen } from '../parts/FamilyEmptyScreen';
import type { JoinRequest } from '../types';
import { useFamily } from '../useFamily';
import { useFamilyEvents } from '../useFamilyEvents';
import { createRequestDesk } from './requestDesk';
import { UserRequest } from './UserRequest';

/** Who asks the owner to join. */
export function RequestsSection() {
  const fire = useFamilyEvents();
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, as the section shows
  useEffect(() => fire(FamilyEventActions.OPEN_REQUEST_SECTION), []);
  return (
    <Provider createStore={createListStore}>
      <Requests />
    </Provider>
  );
}

/**
 * Apart from RequestsSection, because the store can be read only beneath its Provider.
 */
function Requests() {
  const { familyId } = useFamily();
  const list = useListStore() as StoreApi<ListStore<JoinRequest>>;
  // Made once, as the desk counts the answers. After 3 of them, the list's offset 10 means 7 to
  // the server; a new desk would ask for 10 and leave three people out.
  const [desk] = useState(() => createRequestDesk(familyId, list));
  // Stays the same function and passes on the same answer, without which the memo of UserRequest
  // would be of no use.
  const renderRequest = useCallback(
    ({ item }: { item: JoinRequest }) => <UserRequest item={item} answer={desk.answer} />,
    [desk],
  );
  return (
    // Room for what stands there without requests.
    <View style={tw.style('min-h-70 mt-4')}>
      <InfiniteList
        // The family's page does.
        scrollEnabled={false}
        service={desk.fetchFamilyRequests}
        renderItem={renderRequest}
        // Whatever its place: the others move up when one is answered.
        getItemKey={({ requestId }) => requestId}
        ListEmptyComponent={<FamilyEmptyScreen text="No pending requests" />}
        contentContainerStyle={tw.style('grow')}
      />
    </View>
  );
}
