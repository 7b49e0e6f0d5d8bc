import type { UserItemEntry, UserItemsSection, UserItemsTabPage } from '../../types';

type Item = UserItemEntry | undefined;

/** Which of a tab's items are in use. */
export interface ItemsInUse {
  /** The one that all sections with a banner share. */
  shared: Item;
  /** That of each section without a banner, in their order. */
  own: readonly Item[];
}

/** Whether a section shows its item as a banner. Only the first one of a tab can. */
export const isBanner = (section?: UserItemsSection) =>
  section?.sectionType === 'ACTIVE_ITEM_SECTION';

/** As the server says it. A tab that names no shared item keeps the one it had. */
export function readItemsInUse(page: UserItemsTabPage, before?: ItemsInUse): ItemsInUse {
  const [first] = page.sections ?? [];
  const shared = first?.sectionItems?.[0];
  const isTold = shared !== undefined || isBanner(first);
  return {
    shared: isTold ? shared : before?.shared,
    own: (page.noBannerSections ?? []).map(({ sectionItems }) =>
      sectionItems?.find(({ cta }) => cta?.action === 'INACTIVATE_USER_ITEM'),
    ),
  };
}

/** The boosters among them: what starts only after a question. */
export const boostersInUse = (page: UserItemsTabPage, { own }: ItemsInUse): UserItemEntry[] =>
  (page.noBannerSections ?? []).flatMap(({ isPopupEnabled }, place) => {
    const item = own[place];
    return isPopupEnabled && item ? [item] : [];
  });

/** The item for which the host has opened the screen, if it can still be started. */
export const findLiveSpot = (page: UserItemsTabPage, trackingId: string): Item =>
  trackingId
    ? (page.noBannerSections ?? [])
        .flatMap(({ isPopupEnabled, sectionItems }) => (isPopupEnabled && sectionItems) || [])
        .findLast(
          ({ storeItem, cta }) =>
            storeItem?.trackingId === trackingId &&
            cta?.action !== 'INACTIVATE_USER_ITEM' &&
            cta?.action !== 'ACTIVE_USER_ITEM',
        )
    : undefined;

export function isSameItem(item: UserItemEntry, other: Item): boolean {
  const { trackingId } = item.storeItem ?? {};
  return Boolean(trackingId) && trackingId === other?.storeItem?.trackingId;
}
