/*
 * Lets the user pick one of a list's filters and apply it. The filters and the one in force live
 * in the list's store, while the pick is local until Apply writes it there. So a press on a row
 * changes only the mark, and closing the modal leaves the list alone.
 */
import { useState } from 'react';
import { Pressable, ScrollView, Text } from 'react-native';
import { translate } from '../../app/texts';
import { Button } from '../../ui/Button';
import { Icon } from '../../ui/Icon';
import { ImageUrls } from '../../ui/ImageUrls';
import type { FilterEntry } from '../../ui/lists/listStore';
import { useStore } from '../../ui/lists/Provider';
import { ModalPanel } from '../../ui/modals/ModalPanel';
import { ModalWrapper } from '../../ui/modals/ModalWrapper';
import { tw } from '../../ui/tw';

interface SelectionBottomModalProps {
  modalOpen: boolean;
  onRequestClose: () => void;
}

/** Narrows the nearest list. It remembers what was picked and not applied. */
export function SelectionBottomModal({ modalOpen, onRequestClose }: SelectionBottomModalProps) {
  const filters = useStore((list) => list.filters);
  const currentFilter = useStore((list) => list.currentFilter);
  const setCurrentFilter = useStore((list) => list.setCurrentFilter);
  // An id and not the filter itself, whose object is replaced when new filters come. The filter in
  // force gives only the first value; later changes to it don't move the pick.
  const [pickedId, setPickedId] = useState(currentFilter.id);
  // Each answer brings the filters anew, and may have dropped the one that was picked.
  const pending = filters.find(({ id }) => id === pickedId) ?? currentFilter;

  // Applies what is marked, not the raw pick: if the picked filter has gone from the list, the one
  // in force is set again. The same happens when there are no filters at all.
  function apply() {
    setCurrentFilter(pending);
    onRequestClose();
  }

  return (
    <ModalWrapper visible={modalOpen} closeModal={onRequestClose}>
      <ModalPanel style="px-4 pt-6 pb-4">
        <Text style={tw.style('title text-center mb-3')}>{translate('selectFilter')}</Text>
        <ScrollView alwaysBounceVertical={false} style={tw.style('grow-0')}>
          {filters.map((filter) => (
            <FilterRow
              key={filter.id}
              filter={filter}
              isPicked={filter.id === pending.id}
              onPress={() => setPickedId(filter.id)}
            />
          ))}
        </ScrollView>
        <Button text={translate('apply')} onClick={apply} containerStyle="mt-4 py-3 rounded-lg" />
      </ModalPanel>
    </ModalWrapper>
  );
}

interface FilterRowProps {
  filter: FilterEntry;
  /**
   * Comes from the pending filter, so the mark and what Apply sets can't differ.
   */
  isPicked: boolean;
  onPress: () => void;
}

/**
 * One choice of the group. The state is also given as a radio button's, since colour and check
 * mark alone tell a screen reader nothing.
 */
function FilterRow({ filter, isPicked, onPress }: FilterRowProps) {
  return (
    <Pressable
      accessibilityRole="radio"
      accessibilityState={{ checked: isPicked }}
      style={tw.style('between-h h-12 px-3 rounded-lg', isPicked && 'bg-surface')}
      onPress={onPress}
    >
      <Text style={tw.style('body2 capitalize shrink', isPicked ? 'text-white' : 'text-disabled')}>
        {filter.name}
      </Text>
      {isPicked && <Icon iconUrl={ImageUrls.CHECK} iconSize="5" />}
    </Pressable>
  );
}
