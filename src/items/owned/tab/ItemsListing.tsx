/*
 * Lays out the cards of one section under an optional label and ties them to the actions of
 * useItemActions. The item in use comes from the parent and is compared with every card, which
 * decides the one shown as active.
 */
import { Text, View } from 'react-native';
import { tw } from '../../../ui/tw';
import type { UserItemsSection } from '../../types';
import { endOf } from '../boosters/boosterFacts';
import { LevelsRewardItem } from '../card/LevelsRewardItem';
import { isSameItem } from './itemsInUse';
import { type ItemsInSection, useItemActions } from './useItemActions';

interface ItemsListingProps extends ItemsInSection {
  section: UserItemsSection;
  /**
   * Set for sections whose items start only after a question. Left out, the cards get no
   * askToActivate.
   */
  isPopupEnabled?: boolean;
}

/** The items of one section, three in a row. */
export function ItemsListing({ section, isPopupEnabled, ...items }: ItemsListingProps) {
  const { sectionLabel, sectionItems, canNotDeactivate } = section;
  // askToActivate is taken out of the rest on purpose: the spread below would otherwise hand it to
  // cards of sections that ask nothing.
  const { askToActivate, ...actions } = useItemActions(items);
  // The lock needs a section that forbids deactivating, an item in use and an end still to come.
  // An item ending a second from now locks the cards, one that ended a second ago does not. The
  // clock is read on render, so the lock lifts with the next render and not by itself.
  const { activeItem } = items;
  // One whose time is over may stand in an old list, and is in nobody's way.
  const canNotSwitch = canNotDeactivate && !!activeItem && endOf(activeItem) > Date.now();
  return (
    <View style={tw.style('mt-4')}>
      {!!sectionLabel && (
        <Text accessibilityRole="header" style={tw.style('body2Bold text-white mx-3 mb-2')}>
          {sectionLabel}
        </Text>
      )}
      <View style={tw.style('flex-row flex-wrap px-2')}>
        {sectionItems?.map((item, place) => (
          <LevelsRewardItem
            key={item.storeItem?.trackingId ?? place}
            item={item}
            isStoreItem
            isActive={isSameItem(item, activeItem)}
            canNotSwitch={canNotSwitch}
            askToActivate={isPopupEnabled ? askToActivate : undefined}
            {...actions}
          />
        ))}
      </View>
    </View>
  );
}
