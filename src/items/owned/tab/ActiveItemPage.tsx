/*
 * Draws one tab of owned items from the state that useItemsTab loads and keeps. An error or a
 * missing page ends the render early; a page without sections shows its zero state, and otherwise
 * the sections are listed in a scroll view. Listings and the banner get the item in use from the
 * same state and hand changes back through setShared or setOwn, so a change made in one listing
 * redraws the banner too. Sections from the first list share one item in use, while those without
 * a banner have one apiece, matched by position.
 */
import { ScrollView, View } from 'react-native';
import { aboveHomeBar } from '../../../ui/aboveHomeBar';
import { ErrorScreen } from '../../../ui/ErrorScreen';
import { LoadingScreen } from '../../../ui/LoadingScreen';
import { tw } from '../../../ui/tw';
import { ActiveBoosterPopup } from '../boosters/ActiveBoosterPopup';
import { LevelsRewardEmptyScreen } from '../card/LevelsRewardEmptyScreen';
import { CurrentActiveItemBanner } from './CurrentActiveItemBanner';
import { ItemsListing } from './ItemsListing';
import { isBanner } from './itemsInUse';
import { type ItemsTab, useItemsTab } from './useItemsTab';

/** One tab of owned items, where they are started and removed. */
export function ActiveItemPage(props: ItemsTab) {
  // The error is looked at before the page, so it takes the whole tab even if an earlier page is
  // still held.
  const { page, error, reload, inUse, setShared, setOwn } = useItemsTab(props);
  if (error) return <ErrorScreen onRefresh={reload} />;
  // The page is undefined only until there is an answer. An answer without data arrives here as an
  // empty object, so it leads to the zero state and not to endless loading.
  if (!page) return <LoadingScreen />;

  const { refreshSummary, tabId } = props;
  // A missing list counts as an empty one, so the lengths can be added: 0 + 0 gives the zero
  // state, 1 + 0 the scroll view. Sections are counted, not items, so a single section without
  // items still gets the scroll view.
  const sections = page.sections ?? [];
  const noBannerSections = page.noBannerSections ?? [];
  // One tab id decides both the popup at the end and the larger bottom padding that makes room for
  // it.
  const hasBooster = tabId === 'special_items';

  // A banner is drawn only at place 0, and a section of that type further down becomes an ordinary
  // listing. The place of a section without a banner is also its index in inUse.own, so that list
  // must not be filtered or sorted here, or cards would be compared with another section's item.
  // Both lists count their keys from 0, which does not clash because they are separate arrays of
  // children.
  return (
    <View style={tw.style('flex-1 bg-black')}>
      {sections.length + noBannerSections.length === 0 ? (
        <LevelsRewardEmptyScreen
          backgroundImage={page.sectionsZeroState?.imageUrl}
          description={page.sectionsZeroState?.description}
        />
      ) : (
        <ScrollView
          {...aboveHomeBar}
          bounces={false}
          overScrollMode="never"
          // The last cards can be scrolled out from under the booster.
          contentContainerStyle={tw.style(hasBooster ? 'pb-36' : 'pb-6')}
        >
          {sections.map((section, place) =>
            place === 0 && isBanner(section) ? (
              <CurrentActiveItemBanner
                key="banner"
                item={inUse.shared}
                zeroState={section.sectionItemsZeroState}
              />
            ) : (
              <ItemsListing
                // biome-ignore lint/suspicious/noArrayIndexKey: sections have no name of their own
                key={place}
                section={section}
                activeItem={inUse.shared}
                setActiveItem={setShared}
                {...{ reload, refreshSummary }}
              />
            ),
          )}
          {noBannerSections.map((section, place) => (
            <ItemsListing
              // biome-ignore lint/suspicious/noArrayIndexKey: sections have no name of their own
              key={place}
              section={section}
              isPopupEnabled={section.isPopupEnabled}
              activeItem={inUse.own[place]}
              setActiveItem={(item) => setOwn(place, item)}
              {...{ reload, refreshSummary }}
            />
          ))}
        </ScrollView>
      )}
      {hasBooster && <ActiveBoosterPopup />}
    </View>
  );
}
