/*
 * Shows the users behind one figure in a sheet with an endless list. The outer component provides
 * a list store; the inner one loads pages into it and reads the sheet's title back from it.
 */
import { useWindowDimensions } from 'react-native';
import { InfiniteList } from '../../ui/lists/InfiniteList';
import { createListStore, type ListStore, type ListStoreRequest } from '../../ui/lists/listStore';
import { Provider, useStore } from '../../ui/lists/Provider';
import { dataOf } from '../dataOf';
import { ZubiSpotService } from '../service';
import type { EngagedUser } from '../types';
import { EngagementItem } from './EngagementItem';
import { SpotSheet } from './SpotSheet';

interface EngagementSheetProps {
  /** A key of `ENGAGEMENT_EVENT_ACTION_MAP`. */
  metric: string;
  /**
   * Together with the metric it selects the list, and both are sent with every page.
   */
  spotId: string;
  onClose: () => void;
}

/** The users behind a figure. */
export const EngagementSheet = (figure: EngagementSheetProps) => (
  <Provider createStore={createListStore}>
    <EngagedUsers {...figure} />
  </Provider>
);

/**
 * Apart from EngagementSheet because useStore needs the Provider above it.
 */
function EngagedUsers({ metric, spotId, onClose }: EngagementSheetProps) {
  const { height } = useWindowDimensions();
  // Undefined until the first page has come, so the sheet opens without a title.
  const header = useStore(
    (list: ListStore<EngagedUser, { header?: string }>) => list.extraData?.header,
  );

  // Turns the server's page into the shape the list expects. The offset that comes back is the one
  // for the next page, and the header travels as extraData.
  async function engagementList({ offset }: ListStoreRequest) {
    const page = await dataOf(ZubiSpotService.fetchEngagementList({ offset, spotId, metric }));
    const { header, engagementList, offset: next } = page;
    return { data: engagementList, offset: next, extraData: { header } };
  }

  return (
    <SpotSheet title={header} onClose={onClose} style={{ height: height * 0.6 }}>
      <InfiniteList service={engagementList} renderItem={renderUser} getItemKey={keyOf} />
    </SpotSheet>
  );
}

/**
 * Outside the component, so that the list gets the same function on every render.
 */
const renderUser = ({ item }: { item: EngagedUser }) => <EngagementItem {...item} />;

/** With their place: new likes push a user on to the next page, too. */
const keyOf = ({ handle }: EngagedUser, index: number) => `${index}_${handle}`;
