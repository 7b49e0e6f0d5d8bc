/*
 * Lists the tasks and turns a press into a selection. The press writes the task to
 * `selectedTaskAtom`, from which the popup reads it, and then reports the click. The list and the
 * popup share nothing but that atom, so both must be under the same jotai store.
 */
import { useSetAtom } from 'jotai';
import { Text, TouchableOpacity, View } from 'react-native';
import { useOneAtATime } from '../../app/hooks/useOneAtATime';
import { tw } from '../../ui/tw';
import { type Standing, trackLevels } from '../trackLevels';
import type { LevelTask, TaskBarGradient } from '../types';
import { selectedTaskAtom } from '../values';
import { UserTask } from './UserTask';

interface UserTaskListProps extends Standing {
  /**
   * Null entries are skipped, and a missing list leaves just the heading. Task ids serve as keys,
   * so they must differ within a list.
   */
  activeTaskList?: readonly (LevelTask | null)[];
  taskBarGradient?: TaskBarGradient;
  isCreatorLevel?: boolean;
  isChallenges?: boolean;
  /** The challenges page has an event of its own. */
  onTaskClickEvent?: (task: LevelTask) => void;
}

/** What there is to do. A press on a task opens the page's `TaskDetailsPopUp`. */
export function UserTaskList({
  activeTaskList,
  userXp,
  userLevel,
  taskBarGradient,
  isCreatorLevel = false,
  isChallenges = false,
  onTaskClickEvent,
}: UserTaskListProps) {
  // Only the setter is taken, so a change of selection doesn't render the list again.
  const select = useSetAtom(selectedTaskAtom);
  // A quick second press is dropped, which keeps one opening from being reported twice.
  const open = useOneAtATime((task: LevelTask) => {
    select(task);
    if (isChallenges && onTaskClickEvent) onTaskClickEvent(task);
    else trackLevels({ widgetClicked: 'Task', widgetMeta: task.taskId }, { userXp, userLevel });
  });

  return (
    <View testID="mission-zubi-tasks">
      {!isChallenges && <Text style={tw.style('title text-white mx-4 mt-5 mb-1')}>Challenges</Text>}
      {activeTaskList?.map(
        (task) =>
          task && (
            <TouchableOpacity
              key={task.taskId}
              testID="levels-task-item"
              accessibilityRole="button"
              activeOpacity={0.8}
              onPress={() => open(task)}
            >
              <UserTask
                item={task}
                taskBarGradient={taskBarGradient}
                isCreatorLevel={isCreatorLevel}
                isChallenges={isChallenges}
              />
            </TouchableOpacity>
          ),
      )}
    </View>
  );
}
