/*
 * Lets the sender pick who on the stage gets the gift. The choice lives in selectedCohostAtom: a
 * press or the host's default writes it, an effect passes it on to LivestreamModule, and
 * unmounting clears it. What is drawn follows from the same value, with the host as receiver while
 * nothing is selected.
 */
import { useAtomValue, useSetAtom } from 'jotai';
import { useEffect, useMemo } from 'react';
import { Text } from 'react-native';
import { EventModule } from '../../app/analytics/EventModule';
import { useLivestreamData } from '../../app/hooks/useLivestreamData';
import { LivestreamModule } from '../../app/host/LivestreamModule';
import { cohostDataAtom, selectedCohostAtom } from '../../app/screenValues';
import { useUserStore } from '../../app/user/userStore';
import { tw } from '../../ui/tw';
import { Cohost } from './Cohost';
import { CohostStrip } from './CohostStrip';

const COHOST_CHOSEN = 1135827212;

/** Everybody on the stage, for the sender to choose who gets the gift. */
export function CohostSelection() {
  const { hostId, livestreamId, iosEventData } = useLivestreamData();
  const userId = useUserStore((state) => state.userData?.userId) ?? '';
  const cohostData = useAtomValue(cohostDataAtom);
  const selectedId = useAtomValue(selectedCohostAtom);
  const select = useSetAtom(selectedCohostAtom);

  const isHost = userId === hostId;
  // Memoised because the effect below depends on the array: a new one at each draw would put the
  // host's choice back to the first participant. Hosts are left out of their own list, while a
  // viewer on the stage stays in it.
  const participants = useMemo(
    () => (cohostData?.participants ?? []).filter(({ memberId }) => !isHost || memberId !== userId),
    [cohostData?.participants, isHost, userId],
  );

  // The host has nobody to give to until they choose; a viewer has the host.
  useEffect(() => {
    const [first] = participants;
    if (isHost && first) select(first.memberId);
  }, [isHost, participants, select]);

  useEffect(() => {
    if (selectedId) LivestreamModule.updateSelectedParticipantGifting(selectedId);
    // Runs between two choices as well as at the end, so going from one id to another reports null
    // first and then the new id.
    return () => LivestreamModule.updateSelectedParticipantGifting(null);
  }, [selectedId]);

  useEffect(() => () => select(null), [select]);

  function onCohostPress(memberId: string) {
    select(memberId);
    EventModule.trackLivestreamEvents({
      eventId: COHOST_CHOSEN,
      livestreamId,
      hostId,
      userRole: iosEventData.user_role,
      selectedId: memberId,
      selectedUserRole: memberId === hostId ? 'Host' : 'Cohost',
      referrerComponent: 'Livestream Gifting Tray',
    });
  }

  if (!cohostData?.cohostGiftingEnabled) {
    return <Text style={tw.style(notice)}>Enable co-host gifting in settings</Text>;
  }
  if (!participants.length) {
    return <Text style={tw.style(notice)}>There are no Co-hosts for gifting</Text>;
  }
  // With participants a and b, hostId b and nothing selected, the strip gets place 1.
  const receiverId = selectedId || hostId;
  return (
    <CohostStrip chosen={participants.findIndex(({ memberId }) => memberId === receiverId)}>
      {participants.map((participant) => (
        <Cohost
          key={participant.memberId}
          participant={participant}
          isSelected={participant.memberId === receiverId}
          hostId={hostId}
          userId={userId}
          onCohostPress={onCohostPress}
        />
      ))}
    </CohostStrip>
  );
}

const notice = 'flex-1 subHeadSemiBold text-disabled';
