/*
 * Draws the button that starts a new scheduled live, and the dialog that says why there may be
 * none. A press is tracked in both cases; then either the form opens or the dialog does. The
 * button and the closing of the dialog both go through the press function that the page hands in.
 */
import { useState } from 'react';
import { generateRandomTimestampId } from '../../app/generateRandomTimestampId';
import type { Press } from '../../app/hooks/usePress';
import { RoutesList } from '../../app/router/paths';
import { useReferrer } from '../../app/router/referrer';
import { useOpenScreen } from '../../app/router/useOpenScreen';
import { useUserStore } from '../../app/user/userStore';
import { Button } from '../../ui/Button';
import { GenericModal, type ModalMessage } from '../../ui/modals/GenericModal';
import { ScheduleLiveStreamTracking } from '../tracking';

interface CreateEventButtonProps {
  press: Press;
  isAllowed: boolean;
  /** What the server says when it isn't. */
  refusal?: ModalMessage;
  preLivestreamId: string | null;
}

/**
 * The server's refusal is spread over these words key by key, so one that brought only a heading
 * would keep this description and button text.
 */
const REFUSAL: ModalMessage = {
  heading: 'We’re on it!',
  description:
    'Currently you cannot schedule multiple live events. \n This feature will be added soon',
  ctaText: 'Got it',
};

export function CreateEventButton({
  press,
  isAllowed,
  refusal,
  preLivestreamId,
}: CreateEventButtonProps) {
  const openScreen = useOpenScreen();
  const { referrer } = useReferrer();
  const [isRefused, setIsRefused] = useState(false);

  function createEvent() {
    // Goes to the tracking and on to the form, which uses it again for its own event.
    const createdId = generateRandomTimestampId(useUserStore.getState().userData?.userId);
    ScheduleLiveStreamTracking.livestreamScheduleCreateNewEvent({
      preLivestreamId,
      createdId,
      scheduleClickedReferrer: referrer,
      createType: isAllowed ? 'allowed' : 'not_allowed',
    });
    if (isAllowed) openScreen(RoutesList.FULLSCREEN_SCHEDULE_LIVESTREAM_ADD_EVENT, { createdId });
    else setIsRefused(true);
  }

  function closeRefusal() {
    press();
    setIsRefused(false);
  }

  // The button only looks disabled when creation isn't allowed. It has to stay pressable, since
  // the press brings up the reason.
  return (
    <>
      <Button
        text="Create New Event"
        textSize="body2Bold"
        bgColour={isAllowed ? 'primary' : 'disabled'}
        onClick={() => press(createEvent)}
        containerStyle="mx-4 my-3 py-3"
      />
      <GenericModal
        visible={isRefused}
        closeModal={closeRefusal}
        data={{ ...REFUSAL, ...refusal }}
        buttonStacked
      />
    </>
  );
}
