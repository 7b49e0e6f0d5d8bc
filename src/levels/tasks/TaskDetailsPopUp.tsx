import type { TaskBarGradient } from '../types';

interface TaskDetailsPopUpProps {
  /** Of the button. */
  backgroundColor?: string;
  taskBarGradient?: TaskBarGradient;
  isCreatorLevel?: boolean;
  isChallenges?: boolean;
}

/** Shows the task of `selectedTaskAtom`, if there is one, over the whole page. */
export function TaskDetailsPopUp(_: TaskDetailsPopUpProps) {
  return null;
}
