/*
 * Takes a press on the send button through balance check, login, recharge or request, while the
 * button state tells how far it has come. Each press reads one attempt, nextSendStep decides what
 * to do with it, and follow acts on that decision; if the coins must be counted first, follow runs
 * again with the fresh balance. Once the server has answered, showing the gift, claiming cheers
 * and tracking run apart from each other, so that none of them can turn a paid gift into a failed
 * one.
 */
import { Keyboard } from 'react-native';
import { mayHaveActed } from '../../app/api/outcome';
import { serverMessage } from '../../app/api/serverMessage';
import { ErrorHandler } from '../../app/errors/ErrorHandler';
import { messageOf } from '../../app/errors/StackdriverErrorReporter';
import { useIsOpen } from '../../app/hooks/useIsOpen';
import { useOneAtATime } from '../../app/hooks/useOneAtATime';
import { AuthModule, LOGIN_REFERRER_NUDGES } from '../../app/host/AuthModule';
import { LivestreamModule } from '../../app/host/LivestreamModule';
import { Toast } from '../../app/host/Toast';
import { RoutesList } from '../../app/router/paths';
import { addReferrer } from '../../app/router/referrer';
import { screenPath } from '../../app/router/screenPath';
import { useBackHandler } from '../../app/router/useBackHandler';
import { useRootView } from '../../app/router/useRootView';
import { translate } from '../../app/texts';
import { getUserId } from '../../app/user/identity';
import { tellCoinDoubt } from '../data/coinDoubt';
import { CHECK_BALANCE } from '../data/constants';
import { countCoins } from '../data/countCoins';
import { useVgStore } from '../data/store';
import type { GiftSendResponse } from '../data/types';
import { giftIdToSendAtom } from '../trayValues';
import { ButtonState } from './ButtonState';
import { claimFreeCheers } from './claimFreeCheers';
import { countSentGift } from './countSentGift';
import { nextSendStep } from './nextSendStep';
import {
  type GiftingTrayAction,
  readRoomInfo,
  trackPurchase,
  trackQuantityControl,
  trackSendResult,
} from './sendingEvents';
import { sendRequest } from './sendRequest';
import { showSentGift } from './showSentGift';
import { useButtonState } from './useButtonState';
import { type GiftOrder, readCoins, type SendAttempt, useGiftDraft } from './useGiftDraft';

/**
 * The keys are step kinds of nextSendStep. The translated text is looked up once, when the module
 * loads.
 */
const NOTICES = {
  'self-gift': 'Self Gifting is not allowed',
  'nothing selected': translate('selectGift'),
  'no receiver': 'Something went wrong. Please try again.',
};

/** The road of a gift: from a press on the send button into the live room, or under the video. */
export function useSendGift(storeFunnelId?: string) {
  const { draft, quantityAtom, readAttempt } = useGiftDraft(storeFunnelId);
  const [buttonState, enter] = useButtonState();
  const { closeAction } = useBackHandler({ registerBackHandler: false });
  const rootView = useRootView();
  const { store, history } = rootView;
  const isOpen = useIsOpen();

  const sendGift = useOneAtATime(async () => {
    // Who still sees the exclamation mark has had no time to look at their coins.
    if (buttonState === ButtonState.UNKNOWN) return;
    // Awaited to the end, so that the promise given to useOneAtATime settles only after the
    // request has been answered.
    await follow(readAttempt());
  });

  // The second argument is passed only on the round after counting coins, and holds the attempt as
  // it was before.
  async function follow(attempt: SendAttempt, before?: SendAttempt): Promise<void> {
    const step = nextSendStep(attempt, before);
    switch (step.kind) {
      case 'ignore':
        return;
      case 'ask for balance':
        enter(ButtonState.SENDING);
        await countCoins();
        // Whoever has left meanwhile doesn't pay, nor does the next user.
        if (isOpen.current && getUserId() === attempt.userId) {
          // Only the coin fields are replaced. Whoever pressed with a quantity of 3 and picks 5
          // during the count still sends 3.
          await follow({ ...attempt, ...readCoins() }, attempt);
        }
        return;
      case 'login':
        AuthModule.launchLogin(LOGIN_REFERRER_NUDGES.LOGIN_NUDGE_FOR_SEND_GIFT);
        closeAction();
        return;
      case 'recharge':
        return recharge(step.order);
      case 'send':
        return send(step.order);
      case 'coins may be gone':
        tellCoinDoubt(CHECK_BALANCE, attempt.isBalanceKnown);
        return showDoubt();
      default:
        // After a balance check the button still shows SENDING, so it is released before the
        // notice. A new kind of step needs a case above or a text in NOTICES.
        enter(ButtonState.NORMAL);
        Toast.show(NOTICES[step.kind], Toast.SHORT);
    }
  }

  // The source ends up in the referrer: 'feed' gives insufficient_balance_feed. Gift and count
  // travel as state of the route.
  function recharge({ source, isFeedVg, gift, quantity }: GiftOrder) {
    LivestreamModule.setToPortraitMode();
    history.push(
      screenPath(RoutesList.BOTTOMSHEET_RECHARGE_LIST) +
        addReferrer(`insufficient_balance_${source}`),
      { isFeedVg, giftData: gift, count: quantity },
    );
  }

  // UNKNOWN also makes sendGift return early, until useButtonState sets the button back to normal
  // after 1000 ms.
  function showDoubt() {
    enter(ButtonState.UNKNOWN);
    // It hides the coins.
    if (isOpen.current) Keyboard.dismiss();
  }

  async function send(order: GiftOrder) {
    enter(ButtonState.SENDING);
    // Read before the request, so that success and failure are both tracked with the room as it
    // was at sending.
    const roomInfo = readRoomInfo(order);
    // Started here but awaited below: counting and purchase tracking go along with the request and
    // don't depend on its outcome.
    const request = useVgStore.getState().sendGift(sendRequest(order));
    onItsOwn(countSentGift);
    onItsOwn(() => trackPurchase(order));

    let answer: GiftSendResponse;
    try {
      answer = await request;
    } catch (error) {
      // The store has told the sender why.
      if (mayHaveActed(error)) showDoubt();
      else enter(ButtonState.SENT_FAILED);
      // Joins the error's own message and the server's with a space, and leaves out whichever is
      // empty.
      const status_reason = [messageOf(error), serverMessage(error)].filter(Boolean).join(' ');
      onItsOwn(() => trackSendResult(order, roomInfo, { status: 'failure', status_reason }));
      return;
    }

    // The gift is paid, whatever becomes of the rest.
    enter(ButtonState.SENT);
    // What the sender has written or chosen since then is for the next one.
    const { optionalComment, setOptionalComment } = useVgStore.getState();
    if (optionalComment === order.comment) setOptionalComment('');
    // Three roses sent and a tulip picked meanwhile: the ids differ, and the tulip keeps its
    // quantity.
    if (store.get(giftIdToSendAtom) === order.gift.giftId) store.set(quantityAtom, 1);
    onItsOwn(() => showSentGift(answer, order));
    // Passed as a function, so that isOpen is read when it is needed and not now.
    onItsOwn(() => claimFreeCheers(order, rootView, () => isOpen.current));
    onItsOwn(() => trackSendResult(order, roomInfo, { status: 'success', ...idsOf(answer) }));
  }

  return {
    draft,
    buttonState,
    quantityAtom,
    sendGift,
    sendGiftingTrayEvents(action: GiftingTrayAction) {
      // Taking gift out and putting it back lets the type checker see that it isn't missing, which
      // a check on the whole attempt wouldn't do.
      const { gift, ...attempt } = readAttempt();
      if (gift) trackQuantityControl({ ...attempt, gift }, action);
    },
  };
}

/** For what goes along with a gift: when it fails we want to know, but the gift is none the worse. */
async function onItsOwn(step: () => unknown) {
  // The await inside the try catches rejected promises as well as direct throws, so callers can
  // leave the returned promise alone.
  try {
    await step();
  } catch (error) {
    ErrorHandler.report(error);
  }
}

function idsOf(answer: GiftSendResponse) {
  // The answer has two shapes. The one with a cid yields no flyer id, and in the other the flyer
  // may be absent.
  if ('cid' in answer) return { commentId: answer.cid };
  const { commentId, gamification } = answer;
  return { commentId, gifterFlyerId: gamification?.items?.gifterFlyer?.id };
}
