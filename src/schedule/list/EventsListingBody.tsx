/*
 * Brings the parts of the list together: one hook loads the schedules, one follows the uploads of
 * their teasers and one takes a deletion from the tap to the answer. Their results are merged into
 * the rows on each render. The deletion, the button for a new event and the warning of a missed
 * live share one press function, so a hasty second tap on one of them can't set off another.
 */
import { useAtomValue } from 'jotai';
import { ScrollView } from 'react-native';
import { usePress } from '../../app/hooks/usePress';
import { baseComponentDataAtom } from '../../app/screenValues';
import { ErrorScreen } from '../../ui/ErrorScreen';
import { LoadingScreen } from '../../ui/LoadingScreen';
import { tw } from '../../ui/tw';
import { isUnderReview } from '../details';
import { DeleteModal } from '../shared/DeleteModal';
import { isRejected } from '../statuses';
import { CreateEventButton } from './CreateEventButton';
import { DeleteButton } from './DeleteButton';
import { EmptyListing } from './EmptyListing';
import { EventListingItem } from './EventListingItem';
import { MissedEventModal } from './MissedEventModal';
import { SwipeView } from './SwipeView';
import { useDeletion } from './useDeletion';
import { useScheduleList } from './useScheduleList';
import { useTeasers } from './useTeasers';

/** Everything under the header of the list. */
export function EventsListingBody() {
  // The defaults stand in for undefined only, so a null in the atom's data would pass through.
  const { prelivestreamId: preLivestreamId = null, currentScreen = 'livestream_schedule_page' } =
    useAtomValue(baseComponentDataAtom)?.scheduleData ?? {};
  const { data, error, reload } = useScheduleList(preLivestreamId);
  const teasers = useTeasers(data?.upcoming);
  const press = usePress();
  // The candidate is the schedule whose question is open, or null. While there is one, the warning
  // of a missed live has to wait.
  const { candidate, remove, confirm, keep, isDeleting, isGone } = useDeletion({
    press,
    preLivestreamId,
    reload,
  });

  // These returns come after all the hooks, since React needs the same hooks in the same order at
  // each render.
  if (error) return <ErrorScreen onRefresh={reload} />;
  if (!data) return <LoadingScreen />;

  // A deleted schedule disappears without waiting for a new list. Where a teaser's upload has
  // brought a newer record, that one replaces the loaded one, so the status and title used below
  // are the newer ones.
  const schedules = data.upcoming
    .filter(({ scheduleId }) => !isGone(scheduleId))
    .map((schedule) => teasers.renewed[schedule.scheduleId] ?? schedule);
  // Counts what is left after the deletions, so the empty page appears as soon as the last row is
  // gone.
  return (
    <>
      {schedules.length ? (
        <ScrollView style={tw.style('flex-1')}>
          {schedules.map((schedule) => {
            const { scheduleId, scheduleStatus, livestreamInfo } = schedule;
            // Deletion is offered in two places that both lead to remove: the button under the row
            // and the row's own action. A rejected schedule can't be swiped and has just the
            // latter.
            return (
              <SwipeView
                // A row whose review has ended starts again, closed.
                key={`${scheduleId} ${scheduleStatus}`}
                swipeEnabled={!isRejected(scheduleStatus)}
                displayedComponent={
                  <EventListingItem
                    scheduleLiveDetail={schedule}
                    currentScreen={currentScreen}
                    deleteSchedule={remove}
                    isDeleting={isDeleting(scheduleId)}
                    teaserVideoStatus={teasers.statuses[scheduleId]}
                  />
                }
                hiddenComponent={
                  <DeleteButton
                    title={livestreamInfo?.title}
                    disabled={isDeleting(scheduleId)}
                    onPress={() => remove(schedule)}
                  />
                }
              />
            );
          })}
        </ScrollView>
      ) : (
        <EmptyListing />
      )}
      <CreateEventButton
        press={press}
        isAllowed={data.mayCreate}
        refusal={data.refusal}
        preLivestreamId={preLivestreamId}
      />
      <MissedEventModal press={press} schedules={data.missed} isWaiting={candidate !== null} />
      <DeleteModal
        deleteEventModalVisible={candidate !== null}
        closeDeleteModal={keep}
        deleteEventUnderReview={candidate !== null && isUnderReview(candidate)}
        deleteCtaClick={confirm}
      />
    </>
  );
}
