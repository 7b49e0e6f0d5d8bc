/*
 * Reports taps on the owned-items screen as analytics events that share one event id. The exported
 * functions build a widget name and its metadata and pass both to `track`; those for buttons pack
 * tab and item into a JSON string.
 */
import { EventModule } from '../../app/analytics/EventModule';
import type { UserItemEntry, UserStoreItem } from '../types';

const ACTIVE_ITEMS = 1284;

const track = (widgetClicked: string, widgetMeta?: string) =>
  EventModule.trackEvent({ eventId: ACTIVE_ITEMS, widgetClicked, widgetMeta });

/**
 * `||` lets an empty `itemType` fall through to the label: FRAMES with the label Frames is sent as
 * `Active_items_tab_FRAMES`.
 */
export const trackTab = ({ itemType, label }: { itemType?: string; label?: string }) =>
  track(`Active_items_tab_${itemType || label}`, label);

export const trackViewAll = () => track('Active_items_tab_collect_all', 'collect_all');

/** What was done with an item, by the words on its button. */
export const trackButton = ({ cta }: UserItemEntry, tab?: string, item?: UserStoreItem) =>
  track(
    `Active_items_button_${cta?.text ?? ''}`,
    JSON.stringify({ tab_name: tab, store_item: item?.itemId }),
  );

export const trackCollectAll = () =>
  track(
    'Active_items_button_collect_all',
    JSON.stringify({ tab_name: 'collect_all', store_item: 'collect_all' }),
  );
