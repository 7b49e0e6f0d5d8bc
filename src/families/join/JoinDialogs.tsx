/*
 * Shows the question before a join request and the notice after it, both read from the join state
 * passed in. It holds no progress itself: the buttons call send or dismiss, and the next state
 * decides what is visible. The hardware back button dismisses whichever is open.
 */
import { useState } from 'react';
import { useLatest } from '../../app/hooks/useLatest';
import { useBackHandler } from '../../app/router/useBackHandler';
import { CustomDialog } from '../../ui/dialogs/CustomDialog';
import { ImageUrls } from '../../ui/ImageUrls';
import type { MemberStatus } from '../types';
import { type JoinState, questionOf } from './joinFlow';

interface JoinDialogsProps {
  state: JoinState;
  send: (status: MemberStatus) => Promise<void>;
  dismiss: () => void;
}

/** Asks before the request goes out, and tells afterwards that it has. */
export function JoinDialogs({ state, send, dismiss }: JoinDialogsProps) {
  // Defined while confirming and, unless dismissed, while sending, so the dialog stays up during
  // the request.
  const question = questionOf(state);
  const isNoticeOpen = state.step === 'sent' && state.isNoticeOpen;
  const takeBack = useLatest(() => {
    const isOpen = isNoticeOpen || question !== undefined;
    if (isOpen) dismiss();
    // Tells the back handler whether the press was used here. With neither dialog open nothing is
    // dismissed.
    return isOpen;
  });
  // Listens from the start: whatever the visitor opens over the page while waiting is asked first.
  const [onBackPressed] = useState(() => () => takeBack.current());
  // The callback keeps its identity across renders, while the holder behind it gives it the
  // current dialogs.
  useBackHandler({ onBackPressed });

  return (
    <>
      <CustomDialog
        visible={question !== undefined}
        setVisible={dismiss}
        title={question?.confirmationHeading || 'Send Join Request?'}
        description={question?.confirmationText}
        buttons={[
          { title: 'Cancel', onPress: dismiss },
          {
            title: 'Send',
            onPress: () => question && send(question),
            btnStyle: 'bg-white',
            titleStyle: 'text-black',
            loaderColor: 'black',
          },
        ]}
      />
      <CustomDialog
        visible={isNoticeOpen}
        setVisible={dismiss}
        title="Review Pending"
        imageUrl={ImageUrls.IN_REVIEW}
        description={"We've passed on your Join Request to the Owner.\nCheck back for updates!"}
        buttons={[{ title: 'Close', onPress: dismiss }]}
      />
    </>
  );
}
