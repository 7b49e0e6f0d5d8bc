/*
 * Turns the name of an action into a row to press, or into nothing when the action is unknown or
 * its condition doesn't hold for this member.
 */
import { ActionRow } from './ActionRow';
import { AddToLivestreamAction } from './AddToLivestreamAction';
import { type ActionContext, getNameIconColorAndCTA } from './actions';

interface ActionItemProps {
  action: string;
  context: ActionContext;
  trackAction: (action: string) => void;
}

export function ActionItem({ action, context, trackAction }: ActionItemProps) {
  const description = getNameIconColorAndCTA(action);
  if (!description) return null;
  if (action === 'ADD_TO_LIVESTREAM') {
    return <AddToLivestreamAction actionData={description} context={context} />;
  }
  // What is left in `look` goes to the row as it is.
  const { cta, condition, ...look } = description;
  if (condition && !condition(context)) return null;

  // The action goes first, so one that throws at once isn't tracked. Its later outcome isn't
  // waited for.
  function press() {
    cta(context);
    trackAction(action);
  }
  return (
    <ActionRow
      {...look}
      isBusy={action === context.runningChange}
      onPress={press}
      testID={`mp-action-${action}`}
    />
  );
}
