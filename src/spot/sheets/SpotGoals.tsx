import type { GoalSheet } from '../types';

interface SpotGoalsProps {
  data?: GoalSheet;
  onClose: () => void;
}

/** What a spot's goal is made up of. */
export function SpotGoals(_: SpotGoalsProps) {
  return null;
}
