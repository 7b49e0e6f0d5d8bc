import { useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { createListStore } from '../../../ui/lists/listStore';
import { Provider } from '../../../ui/lists/Provider';
import { tw } from '../../../ui/tw';
import { SubCategorySwitch } from '../SubCategorySwitch';
import { NO_SUB_CATEGORY, subCategoryOptions, type TabPageProps } from '../tabPage';
import { lasting, selectedSubCategoryIndexAtom } from '../values';
import { FeedBoard } from './FeedBoard';

/** The boards of short videos on one tab. It opens with the one that was last chosen there. */
export function FeedLeaderboardScreen({ i, leaderboardTab, selectUserProfile }: TabPageProps) {
  const title = leaderboardTab.leaderboardLabel;
  const { height } = useWindowDimensions();
  const options = subCategoryOptions(leaderboardTab);
  const [{ selected, choice }, setChoice] = useState(() => {
    const index = lasting.store.get(selectedSubCategoryIndexAtom)[title] ?? 0;
    return { selected: options[index] ?? NO_SUB_CATEGORY, choice: 0 };
  });

  return (
    // Bounded, or the list would find all its rows in view, and ask for page after page.
    <View style={tw.style('flex-1', { maxHeight: height - 100 })}>
      <SubCategorySwitch
        options={options}
        selected={selected}
        onSelect={(option) => {
          setChoice({ selected: option, choice: choice + 1 });
          lasting.store.set(selectedSubCategoryIndexAtom, (places) => ({
            ...places,
            [title]: option.i,
          }));
        }}
      />
      {/* A list of its own for each choice: no answer lands on another board. */}
      <Provider key={choice} createStore={createListStore}>
        <FeedBoard
          i={i}
          leaderboardTab={leaderboardTab}
          selectUserProfile={selectUserProfile}
          subCategory={selected}
        />
      </Provider>
    </View>
  );
}
