/*
 * Shows the selected task in a sheet over the page and lets the user follow it or close it. The
 * atom alone decides whether the sheet is there: the outer component reads it, and closing writes
 * null back. The inner component holds all that belongs to one opening, such as the back handler
 * and a pending question for a link, so unmounting it ends both. The button's press goes to
 * `useTaskRoad`, whose busy flag comes back as the spinner.
 */
import { useAtom } from 'jotai';
import { useCallback } from 'react';
import { Pressable, ScrollView, Text, View } from 'react-native';
import { useBackHandler } from '../../app/router/useBackHandler';
import { translate } from '../../app/texts';
import { useTapShield } from '../../ui/modals/ModalTapShield';
import { SafeAreaViewWrapper } from '../../ui/SafeAreaViewWrapper';
import { StyledImage } from '../../ui/StyledImage';
import { SvgProgressBar } from '../../ui/SvgProgressBar';
import { tw } from '../../ui/tw';
import type { LevelTask, TaskBarGradient } from '../types';
import { selectedTaskAtom } from '../values';
import { TaskButton } from './TaskButton';
import { barColours, isComplete } from './taskLook';
import { useTaskRoad } from './useTaskRoad';

interface TaskDetailsPopUpProps {
  /** Of the button. */
  backgroundColor?: string;
  taskBarGradient?: TaskBarGradient;
  isCreatorLevel?: boolean;
  isChallenges?: boolean;
}

/** Shows the task of `selectedTaskAtom`, if there is one, over the whole page. */
export function TaskDetailsPopUp(look: TaskDetailsPopUpProps) {
  const [task, select] = useAtom(selectedTaskAtom);
  const close = useCallback(() => {
    // Null unmounts `OpenTask`, and with it the back handler and any wait for a link.
    select(null);
    // Marks a back press as used up, so that the page underneath doesn't leave as well.
    return true;
  }, [select]);

  // Stands before the return because hooks must run on each render, with or without a task; the
  // flag does the switching.
  useTapShield(!!task);

  // An answer for another task must not reach this one.
  return task && <OpenTask key={task.taskId} {...look} task={task} close={close} />;
}

interface OpenTaskProps extends TaskDetailsPopUpProps {
  task: LevelTask;
  close: () => boolean;
}

/**
 * A component of its own so that its hooks run only while a task is open. Keyed by task id, it
 * starts afresh for another task, with `isAsking` false again.
 */
function OpenTask({
  task,
  close,
  backgroundColor = '#055A76',
  taskBarGradient,
  isCreatorLevel = false,
  isChallenges = false,
}: OpenTaskProps) {
  useBackHandler({ onBackPressed: close });
  const { follow, isAsking } = useTaskRoad(task, isCreatorLevel);
  // The zero is only for the bar. `isComplete` and `barColours` get the task itself, where a
  // missing count stays undefined.
  const { iconUrl, description, curCount = 0, targetCount } = task;

  return (
    <View
      testID="task-item-popup"
      accessibilityViewIsModal
      style={tw.style('absolute inset-0 bg-[rgba(86,86,86,0.6)]')}
    >
      <Pressable
        testID="task-item-popup-close"
        accessibilityRole="button"
        accessibilityLabel={translate('close')}
        onPress={close}
        style={tw.style('flex-1 min-h-12')}
      />
      <View style={tw.style('shrink bg-black rounded-t-3xl')}>
        <SafeAreaViewWrapper style="shrink">
          <ScrollView
            bounces={false}
            style={tw.style('grow-0')}
            contentContainerStyle={tw.style('items-center px-3 pt-6 gap-4')}
          >
            <StyledImage url={iconUrl} resizeMode="contain" style="w-24 h-24" />
            {!!description && (
              <Text style={tw.style('body2 text-white text-center')}>{` ${description}`}</Text>
            )}
            <SvgProgressBar
              width={350}
              height={14}
              currentPoints={curCount}
              targetPoints={targetCount}
              taskBarGradient={barColours(task, isChallenges, taskBarGradient)}
              isCreatorLevel={isCreatorLevel}
              isChallenges={isChallenges}
            />
          </ScrollView>
          <View style={tw.style('px-3 py-4')}>
            <TaskButton
              text={isChallenges && isComplete(task) ? 'Challenge Completed' : 'Complete Challenge'}
              backgroundColor={backgroundColor}
              isChallenge={isChallenges}
              isBusy={isAsking}
              onPress={follow}
            />
          </View>
        </SafeAreaViewWrapper>
      </View>
    </View>
  );
}
