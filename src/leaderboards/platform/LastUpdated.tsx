/*
 * Shows below the live boards when their data was last updated, reading the time from the lasting
 * store, so that whatever writes the atom there renders this line again.
 */
import { useAtomValue } from 'jotai';
import { View } from 'react-native';
import { SafeAreaViewWrapper } from '../../ui/SafeAreaViewWrapper';
import { tw } from '../../ui/tw';
import { UpdatedAgo } from '../shared/UpdatedAgo';
import { lasting, lastUpdatedAtAtom } from './values';

export function LastUpdated() {
  const updatedAt = useAtomValue(lastUpdatedAtAtom, lasting);
  return (
    <SafeAreaViewWrapper style="">
      <View style={tw.style('items-center py-2')}>
        <UpdatedAgo label="Last Updated at" updatedAt={updatedAt} />
      </View>
    </SafeAreaViewWrapper>
  );
}
