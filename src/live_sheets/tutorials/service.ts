import { address } from '../../app/api/address';
import { facade } from '../../app/api/facade';
import type { TutorialsPage, WatchStatus } from './types';

const TUTORIALS = '/livestream-service/v1/public/livestreams/creator-tutorials/resources';

export const CreatorTutorialService = {
  fetchCreatorTutorial: (params: { offset: number }) =>
    facade.get<TutorialsPage>(TUTORIALS, { params: { ...params, limit: 10 }, awaitsRecord: true }),

  /** Nobody has asked for this: whoever watches a video isn't told that the server missed it. */
  markResourceStatus: (id: string, body: { status: WatchStatus }) =>
    facade.put(TUTORIALS + address`/${id}/view`, body, { isQuiet: true }),
};
