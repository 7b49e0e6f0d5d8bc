import { EventModule } from '../app/analytics/EventModule';
import { useVgData } from '../app/hooks/useVgData';
import { useReferrer } from '../app/router/referrer';
import { useVgStore } from '../gifting/data/store';

interface GameEvent {
  action: string;
  /** The game that is being played. */
  roundId?: string;
  [field: string]: unknown;
}

/** Sends what a player does, with where they play and what they have. */
export function useGameEvents() {
  const { livestreamId, hostId } = useVgData();
  const { referrer } = useReferrer();
  return (eventId: number, fields: GameEvent) => {
    EventModule.trackWhereItHappens(
      { livestreamId },
      {
        livestreamId,
        hostId,
        eventId,
        referrerComponent: referrer,
        cheersBalance: useVgStore.getState().inflowBalance,
        ...fields,
      },
    );
  };
}
