/*
 * Fetches one card at a time for the host of the current live stream and turns the request's state
 * into a single status. Each successful answer also moves the colours on.
 */
import { useMemo, useState } from 'react';
import { statusOf } from '../../app/api/outcome';
import { useFetchData } from '../../app/hooks/useFetchData';
import { useLivestreamData } from '../../app/hooks/useLivestreamData';
import { LivestreamService } from '../../app/LivestreamService';
import { useUserStore } from '../../app/user/userStore';

export interface ConversationCard {
  header: string;
  content: string;
}

/** Each new card moves one on. The card behind it has the colour of the next one. */
const CARD_COLORS = ['lightBlue', 'banner', 'secondary'] as const;
/**
 * The remainder makes the colours go round: index 2 gives the third, index 3 the first again.
 */
const colorAt = (index: number) => CARD_COLORS[index % 3] ?? CARD_COLORS[0];

/** Something to talk about, chosen for the live stream's host. */
export function useConversationalCards() {
  const { livestreamId, hostId } = useLivestreamData();
  const sessionId = useUserStore((state) => state.userData?.sessionId);
  // Stays the same object until one of the ids changes.
  const fetchParams = useMemo(
    () => ({ urlParams: { livestreamId, memberId: hostId }, queryParams: { sessionId } }),
    [livestreamId, hostId, sessionId],
  );

  const [colorIndex, setColorIndex] = useState(0);
  const { loading, error, data, reload } = useFetchData(
    LivestreamService.getConversationalCardContent<{ card?: ConversationCard }>,
    { fetchParams, isPersonal: true, onSuccessCall: () => setColorIndex((index) => index + 1) },
  );

  function cardStatus() {
    // Comes first, so an earlier card or error is hidden while the next one loads.
    if (loading) return 'loading';
    // An answer without a card counts as an error.
    if (!error) return data?.card ? 'loaded' : 'error';
    // An error that carries no status means that no answer came, hence offline.
    return statusOf(error) ? 'error' : 'offline';
  }

  return {
    cardHeader: data?.card?.header,
    cardContent: data?.card?.content,
    cardStatus: cardStatus(),
    frontCardColor: colorAt(colorIndex),
    backCardColor: colorAt(colorIndex + 1),
    fetchQuestion: reload,
  };
}
