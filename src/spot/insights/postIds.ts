import type { SpotVideo } from '../types';

/** The host can't promote a video without one. */
export const postIdsOf = (videos: SpotVideo[] = []) =>
  videos.map(({ postId = '' }) => String(postId)).filter(Boolean);
