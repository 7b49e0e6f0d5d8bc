/*
 * Checks how the items in use are read from a tab's page, which of them count as boosters, and
 * which item can be offered when the host names one. The functions are pure, so plain objects
 * stand in for server answers.
 */
import type { ItemAction, UserItemEntry, UserItemsTabPage } from '../../types';
import { boostersInUse, findLiveSpot, readItemsInUse } from './itemsInUse';

const item = (trackingId: string, action?: ItemAction): UserItemEntry => ({
  storeItem: { trackingId },
  cta: { action },
});
/**
 * Crown is the shared item before each answer and rose the one an answer may name, so the result
 * tells whether the old item was kept or replaced.
 */
const [crown, rose] = [item('crown'), item('rose')];
const banner = { sectionType: 'ACTIVE_ITEM_SECTION' };

test.each<[string, UserItemsTabPage, UserItemEntry | undefined]>([
  ['shows an item', { sections: [{ ...banner, sectionItems: [rose] }] }, rose],
  ['shows that none is in use', { sections: [{ ...banner, sectionItems: [] }] }, undefined],
  ['has nothing but a list', { sections: [{ sectionItems: [rose, crown] }] }, rose],
  ['has an empty list', { sections: [{ sectionItems: [] }] }, crown],
  ['has no such sections', {}, crown],
])('after the crown, a tab that %s', (_, page, shared) => {
  // An empty banner section clears the shared item, whereas an empty plain list or no sections at
  // all keeps the crown.
  expect(readItemsInUse(page, { shared: crown, own: [] }).shared).toBe(shared);
});

/**
 * An item whose action is to inactivate it is one that runs.
 */
const running = item('running', 'INACTIVATE_USER_ITEM');
const bonus = item('bonus', 'INACTIVATE_USER_ITEM');
const waiting = item('waiting', 'ACTIVATE_USER_ITEM');
const page: UserItemsTabPage = {
  noBannerSections: [
    { sectionItems: [bonus] },
    { isPopupEnabled: true, sectionItems: [waiting, running] },
    { isPopupEnabled: true },
  ],
};

test('each section without a banner has its own item in use, and boosters are among them', () => {
  // The third section has no items and still takes a place as undefined, which keeps places and
  // sections in step. Bonus runs too, but its section has no popup, so it is no booster.
  const inUse = readItemsInUse(page);
  expect(inUse.own).toEqual([bonus, running, undefined]);
  expect(boostersInUse(page, inUse)).toEqual([running]);
});

test.each([
  ['waiting', waiting],
  // Runs by now.
  ['running', undefined],
  // Starts without a question.
  ['bonus', undefined],
  ['', undefined],
])('the host wants "%s" to be started', (trackingId, expected) => {
  // Waiting is found because its section asks first and its action is still to activate. The empty
  // id is turned away before any search.
  expect(findLiveSpot(page, trackingId)).toBe(expected);
});
