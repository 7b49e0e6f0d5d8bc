import { host } from '../host/host';
import { screenRequest } from '../panel/openings';
import { liveGoalOpening } from '../panel/sheetOpenings';
import { useHostView } from './useHostView';

/** The goal that runs in the live room. It opens the module's sheet about it. */
export function Goal() {
  const { goal, place } = useHostView();
  if (!goal || place !== 'live room') return null;
  const open = () => host.send('APP_ROOT_SCREEN_OPEN_SCREEN', screenRequest(liveGoalOpening(goal)));
  return (
    <button type="button" className="goal" onClick={open}>
      <img src={goal.giftThumb} alt="" />
      Goal {goal.quantity}/{goal.target}
    </button>
  );
}
