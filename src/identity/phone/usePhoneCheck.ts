import { useState } from 'react';
import { createStore, useStore } from 'zustand';
import { useIsOpen } from '../../app/hooks/useIsOpen';
import type { UserVerificationFlowScreen } from '../../wallet/enums';
import { askServers } from './askServers';
import { type PhoneAction, type PhoneCheck, type Question, reducer, START } from './phoneSteps';

/** Carries out what the steps ask for. `onEnd` hears whether the number is verified. */
export function usePhoneCheck(
  flow: UserVerificationFlowScreen | undefined,
  onEnd: (isVerified: boolean) => void,
) {
  // A store, because two presses can come before anything is drawn.
  const [store] = useState(() => createStore<PhoneCheck>(() => START));
  const isOpen = useIsOpen();

  function act(action: PhoneAction) {
    const before = store.getState();
    const after = reducer(before, action);
    store.setState(after, true);
    if (after.question) ask(after.question);
    if (after.step.kind === 'over' && after.step !== before.step) onEnd(after.step.isVerified);
  }

  async function ask(question: Question) {
    const answer = await askServers(question, flow);
    // Whoever has left is sent no code, and led nowhere.
    if (isOpen.current) act(answer);
  }

  return { check: useStore(store), act };
}
