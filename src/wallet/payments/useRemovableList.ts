import { useRef } from 'react';
import { outcomeOf } from '../../app/api/outcome';
import { useFetchData } from '../../app/hooks/useFetchData';

/** Loads what the server keeps for the user, who may remove some of it. */
export function useRemovableList<Answer>(service: () => Promise<Answer>) {
  const waiting = useRef<((answer: Answer) => void)[]>([]);
  const list = useFetchData(service, {
    onSuccessCall(answer) {
      for (const tell of waiting.current.splice(0)) tell(answer);
    },
  });

  return {
    ...list,
    /**
     * Whether something is gone although its removal ended in an error. When nobody knows, the list
     * is loaded again and says so; should that fail as well, it does once the user has refreshed it.
     */
    async isGoneAfter(error: unknown, isListed: (answer: Answer) => boolean): Promise<boolean> {
      if (outcomeOf(error) === 'refused') {
        // The server may have broken after it was done, or an earlier try has done it.
        const now = await service().catch(() => null);
        const isGone = now !== null && !isListed(now);
        if (isGone) list.reload();
        return isGone;
      }
      const answer = await new Promise<Answer>((tell) => {
        waiting.current.push(tell);
        list.reload();
      });
      return !isListed(answer);
    },
  };
}
