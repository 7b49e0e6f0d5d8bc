/*
 * Lists the members of the current family page by page. The list passes its cursor to the fetch
 * function, which asks the service and lets listPage shape the answer, and each row is drawn by
 * MemberUserItem.
 */
import { InfiniteList } from '../../ui/lists/InfiniteList';
import type { ListStoreRequest } from '../../ui/lists/listStore';
import { tw } from '../../ui/tw';
import { listPage, offsetOf } from '../listPage';
import { FamilyEmptyScreen } from '../parts/FamilyEmptyScreen';
import { ZubiFamilyService } from '../service';
import type { FamilyMember } from '../types';
import { useFamily } from '../useFamily';
import { MemberUserItem } from './MemberUserItem';
import { OverFamilyPage } from './OverFamilyPage';

/** Everybody in the family, over its page. */
export function AllMembers() {
  const { familyId } = useFamily();
  async function fetchFamilyMembers({ offset }: ListStoreRequest) {
    // The first call has no cursor and asks from 0. If the answer says offset 10, the next call
    // asks from 10.
    const page = await ZubiFamilyService.fetchFamilyMembers({ familyId, offset: offsetOf(offset) });
    return listPage(page.members, page.offset);
  }
  // Keys join place and handle, as in 0_asha, so a handle that occurs twice still gives two
  // different keys.
  return (
    <OverFamilyPage title="All Members">
      <InfiniteList
        service={fetchFamilyMembers}
        renderItem={renderMember}
        getItemKey={({ userHandle }, index) => `${index}_${userHandle}`}
        ListEmptyComponent={<FamilyEmptyScreen text="No Family members found" />}
        contentContainerStyle={tw.style('grow')}
      />
    </OverFamilyPage>
  );
}

const renderMember = ({ item }: { item: FamilyMember }) => <MemberUserItem record={item} />;
