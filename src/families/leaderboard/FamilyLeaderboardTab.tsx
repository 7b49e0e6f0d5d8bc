/*
 * Turns the sub-categories of a category into switch options and lists the families of the
 * selected one. Selecting an option changes the list's key, so React mounts a fresh list whose
 * fetch function reads the new board. Each answer goes through listPage, whose offset comes back
 * as the cursor of the next request.
 */
import { useState } from 'react';
import { Switch } from '../../ui/forms/Switch';
import { InfiniteList } from '../../ui/lists/InfiniteList';
import type { ListStoreRequest } from '../../ui/lists/listStore';
import { tw } from '../../ui/tw';
import { listPage, offsetOf } from '../listPage';
import { FamilyEmptyScreen } from '../parts/FamilyEmptyScreen';
import { ZubiFamilyService } from '../service';
import type { FamilyCategory, RankedFamily } from '../types';
import { FamilyLeaderboardUserItem } from './FamilyLeaderboardUserItem';

/** The boards of one category, of which one shows. */
export function FamilyLeaderboardTab({ tab: { key, subCategories } }: { tab: FamilyCategory }) {
  const options =
    subCategories?.map(({ leaderboardId, title }) => ({ key: leaderboardId, name: title })) ?? [];
  // The first option is read on mount only. A category without boards gives undefined here and
  // ends in the empty screen.
  const [selected, setSelected] = useState(options[0]);
  if (!selected) return <FamilyEmptyScreen text="No records found." />;

  // The selection is set by now, but TypeScript does not carry that check into a function
  // declaration, hence the optional access and the fallback.
  async function fetchFamilyLeaderboard({ offset }: ListStoreRequest) {
    const page = await ZubiFamilyService.fetchFamilyLeaderboard({
      leaderboardId: selected?.key ?? '',
      offset: offsetOf(offset),
    });
    return listPage(page.records, page.offset);
  }
  // TOP_GIFTERS gives "Send Gifts…", and any other key gives "Earn Gifts…".
  const deed = key === 'TOP_GIFTERS' ? 'Send' : 'Earn';
  return (
    <>
      <Switch
        switchOptions={options}
        selected={selected}
        onSelect={setSelected}
        containerStyle="h-[34px] mt-5 mb-3 bg-[#C4C4C4]/40"
      />
      <InfiniteList
        key={selected.key}
        service={fetchFamilyLeaderboard}
        renderItem={renderFamily}
        getItemKey={({ familyId }) => familyId}
        ListEmptyComponent={
          <FamilyEmptyScreen
            text={`${deed} Gifts as a part of Zubi Families to top \nthe Charts!`}
          />
        }
        contentContainerStyle={tw.style('grow')}
      />
    </>
  );
}

const renderFamily = (row: { item: RankedFamily; index: number }) => (
  <FamilyLeaderboardUserItem {...row} />
);
