/*
 * Decides when a task counts as done and which colours its bar then gets.
 */
import type { LevelTask, TaskBarGradient } from '../types';

const DONE = '#00FF87';
const DONE_BAR: TaskBarGradient = {
  startColor: { code: DONE, alpha: 0 },
  endColor: { code: DONE, alpha: 0.5 },
};

/**
 * Without the check for undefined, a task with neither count would pass as done, since undefined
 * equals undefined.
 */
export const isComplete = ({
  curCount,
  targetCount,
}: Pick<LevelTask, 'curCount' | 'targetCount'>) =>
  targetCount !== undefined && curCount === targetCount;

/** Only challenges change their colour when they are done. */
export const barColours = (
  task: LevelTask,
  isChallenge: boolean,
  taskBarGradient?: TaskBarGradient,
) => (isChallenge && isComplete(task) ? DONE_BAR : taskBarGradient);
