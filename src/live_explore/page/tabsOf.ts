import type { ExploreCategories, FeedCategory } from '../types';

/** The categories that get a tab, and the place of the one that is open at first. */
export function tabsOf(answer: ExploreCategories | null) {
  const { categories = [], activeCategory = '', categoryFeedType: type = '' } = answer ?? {};
  // Each feed goes by its name: two of one name are the same, and nobody finds one without.
  const names = [...new Set(categories)].filter(Boolean);
  return {
    categories: names.map((name, index): FeedCategory => ({ name, type, index })),
    first: Math.max(names.indexOf(activeCategory), 0),
  };
}
