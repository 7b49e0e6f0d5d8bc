import { useLivestreamData } from '../../app/hooks/useLivestreamData';

/** Whether the host opened the screen over a live stream. */
export function useIsInLivestream(): boolean {
  return useLivestreamData().livestreamId !== 'unknown';
}
