/*
 * Checks which names get a tab and which one opens first.
 */
import { tabsOf } from './tabsOf';

// `first` counts after the clean-up: with Music doubled, Talk moves from place 2 to 1. A name not
// found gives -1, raised to 0.
test.each([
  ['the server names the first', ['Music', 'Talk'], 'Talk', ['Music', 'Talk'], 1],
  ['it names one that is not there', ['Music', 'Talk'], 'Rain', ['Music', 'Talk'], 0],
  ['a name comes twice', ['Music', 'Music', 'Talk'], 'Talk', ['Music', 'Talk'], 1],
  ['a name is empty', ['', 'Music'], '', ['Music'], 0],
])('%s', (_, categories, activeCategory, names, first) => {
  const tabs = tabsOf({ categories, activeCategory, categoryFeedType: 'TOPIC' });
  expect(tabs).toEqual({
    categories: names.map((name, index) => ({ name, index, type: 'TOPIC' })),
    first,
  });
});
