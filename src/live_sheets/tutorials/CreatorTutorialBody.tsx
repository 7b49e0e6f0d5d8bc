/*
 * Shows the tutorials in two columns and, where the player hook sets one as playing, a video over
 * them. useTutorials supplies the pages and records progress in the list store. Its
 * markResourceStatus is handed to useTutorialPlayer, so a press or a finished video changes the
 * tile through that same store.
 */
import { useCallback } from 'react';
import { CustomEmptyScreen } from '../../ui/CustomEmptyScreen';
import { VideoModal } from '../../ui/dialogs/VideoModal';
import { VideoStateProps } from '../../ui/hostViews/hostVideo';
import { InfiniteList } from '../../ui/lists/InfiniteList';
import { tw } from '../../ui/tw';
import { CreatorTutorialCard } from './CreatorTutorialCard';
import type { TutorialResource } from './types';
import { useTutorialPlayer } from './useTutorialPlayer';
import { useTutorials } from './useTutorials';

export function CreatorTutorialBody() {
  const { fetchCreatorTutorials, refreshCreatorTutorials, markResourceStatus } = useTutorials();
  const { playing, play, complete, close } = useTutorialPlayer(markResourceStatus);

  // The index goes along with the item because the Android host later names the finished video by
  // that place alone.
  const renderTile = useCallback(
    ({ item, index }: { item: TutorialResource; index: number }) => (
      <CreatorTutorialCard tutorial={item} onPress={() => play(item, index)} />
    ),
    [play],
  );
  return (
    <>
      <InfiniteList
        service={fetchCreatorTutorials}
        renderItem={renderTile}
        getItemKey={({ id }) => id}
        numColumns={2}
        loginReason="Log in to see the tutorials"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={tw.style('grow px-2')}
        ListEmptyComponent={
          <CustomEmptyScreen
            title="No Tutorials"
            subtitle="No Tutorials to show at the moment"
            onRefresh={refreshCreatorTutorials}
          />
        }
      />
      {playing && (
        <VideoModal
          data={{ videoUrl: playing.resourceMeta?.url ?? '' }}
          repeatVideo={false}
          videoStateChange={(state) => {
            // Marks the tutorial but leaves the modal open, since playing is cleared by
            // closeVideo.
            if (state === VideoStateProps.complete) complete(playing.id);
          }}
          closeVideo={close}
        />
      )}
    </>
  );
}
