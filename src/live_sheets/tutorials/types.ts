/** How far the creator has watched it. */
export type WatchStatus = 'NEW' | 'STARTED' | 'COMPLETED';

export interface TutorialResource {
  id: string;
  status?: WatchStatus;
  resourceMeta?: {
    title?: string;
    url?: string;
    thumbUrl?: string;
    /** In seconds. */
    length?: number;
  };
}

export interface TutorialsPage {
  /** In the order to show. */
  resources?: TutorialResource[];
  /** Where the next page begins; -1 after the last one. */
  offset?: number;
}
