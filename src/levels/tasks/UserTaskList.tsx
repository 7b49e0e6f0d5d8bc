import type { Standing } from '../trackLevels';
import type { LevelTask, TaskBarGradient } from '../types';

interface UserTaskListProps extends Standing {
  activeTaskList?: readonly (LevelTask | null)[] | null;
  taskBarGradient?: TaskBarGradient;
  isCreatorLevel?: boolean;
  isChallenges?: boolean;
  /** The challenges page has an event of its own. */
  onTaskClickEvent?: (task: LevelTask) => void;
}

export function UserTaskList(_: UserTaskListProps) {
  return null;
}
