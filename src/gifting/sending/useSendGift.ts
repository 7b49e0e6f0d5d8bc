import { ErrorHandler } from '../../app/errors/ErrorHandler';
import { messageOf } from '../../app/errors/StackdriverErrorReporter';
import { useIsOpen } from '../../app/hooks/useIsOpen';
import { AuthModule, LOGIN_REFERRER_NUDGES } from '../../app/host/AuthModule';
import { LivestreamModule } from '../../app/host/LivestreamModule';
import { Toast } from '../../app/host/Toast';
import { RoutesList } from '../../app/router/paths';
import { addReferrer, cleanPath } from '../../app/router/referrer';
import { useBackHandler } from '../../app/router/useBackHandler';
import { useRootView } from '../../app/router/useRootView';
import { translate } from '../../app/texts';
import type { GiftingTrayAction } from '../constants';
import { serverMessage } from '../serverMessage';
import { useVgStore } from '../store';
import { optionalCommentAtom } from '../trayValues';
import type { GiftSendResponse } from '../types';
import { ButtonState } from './ButtonState';
import { claimFreeCheers } from './claimFreeCheers';
import { countSentGift } from './countSentGift';
import { nextSendStep } from './nextSendStep';
import {
  readRoomInfo,
  trackPurchase,
  trackQuantityControl,
  trackSendResult,
} from './sendingEvents';
import { sendRequest } from './sendRequest';
import { showSentGift } from './showSentGift';
import { useButtonState } from './useButtonState';
import { type GiftOrder, giftToSendAtom, useGiftDraft } from './useGiftDraft';
import { useOptionalCommentInfo } from './useOptionalCommentInfo';
import { useQuantityAtom } from './useQuantityAtom';

const NOTICES = {
  'self-gift': 'Self Gifting is not allowed',
  'nothing selected': translate('selectGift'),
  'no receiver': 'Something went wrong. Please try again.',
};

/** The road of a gift: from a press on the send button into the live room, or under the video. */
export function useSendGift(storeFunnelId?: string) {
  const draft = useGiftDraft(storeFunnelId);
  const { showOptionalComment } = useOptionalCommentInfo();
  const quantityAtom = useQuantityAtom();
  const { buttonState, enter, isSending } = useButtonState();
  const { closeAction } = useBackHandler({ registerBackHandler: false });
  const rootView = useRootView();
  const { store, history } = rootView;
  const isOpen = useIsOpen();

  const attempt = () => ({
    ...draft,
    quantity: store.get(quantityAtom),
    // One that was written for another video, and can't be seen here, stays unsent.
    comment: showOptionalComment ? store.get(optionalCommentAtom) : '',
    balance: useVgStore.getState().inflowBalance,
  });

  async function sendGift() {
    const step = nextSendStep(attempt(), isSending.current);
    switch (step.kind) {
      case 'ignore':
        return;
      case 'login':
        AuthModule.launchLogin(LOGIN_REFERRER_NUDGES.LOGIN_NUDGE_FOR_SEND_GIFT);
        closeAction();
        return;
      case 'recharge':
        return recharge(step.order);
      case 'send':
        return send(step.order);
      default:
        Toast.show(NOTICES[step.kind], Toast.SHORT);
    }
  }

  function recharge({ source, isFeedVg, gift, quantity }: GiftOrder) {
    LivestreamModule.setToPortraitMode();
    history.push(
      cleanPath(RoutesList.BOTTOMSHEET_RECHARGE_LIST) +
        addReferrer(`insufficient_balance_${source}`),
      { isFeedVg, giftData: gift, count: quantity },
    );
  }

  async function send(order: GiftOrder) {
    enter(ButtonState.SENDING);
    const roomInfo = readRoomInfo(order);
    const request = useVgStore.getState().sendGift(sendRequest(order));
    onItsOwn(countSentGift);
    onItsOwn(() => trackPurchase(order));

    let answer: GiftSendResponse;
    try {
      answer = await request;
    } catch (error) {
      // The store has told the sender why.
      enter(ButtonState.SENT_FAILED);
      const status_reason = [messageOf(error), serverMessage(error)].filter(Boolean).join(' ');
      onItsOwn(() => trackSendResult(order, roomInfo, { status: 'failure', status_reason }));
      return;
    }

    // The gift is paid, whatever becomes of the rest.
    enter(ButtonState.SENT);
    // What the sender has written or chosen since then is for the next one.
    if (store.get(optionalCommentAtom) === order.comment) store.set(optionalCommentAtom, '');
    if (store.get(giftToSendAtom) === order.gift) store.set(quantityAtom, 1);
    onItsOwn(() => showSentGift(answer, order));
    onItsOwn(() => claimFreeCheers(order, rootView, () => isOpen.current));
    onItsOwn(() => trackSendResult(order, roomInfo, { status: 'success', ...idsOf(answer) }));
  }

  return {
    draft,
    buttonState,
    quantityAtom,
    sendGift,
    sendGiftingTrayEvents(action: GiftingTrayAction, quantity = store.get(quantityAtom)) {
      const { gift } = draft;
      if (gift) trackQuantityControl({ ...attempt(), gift, quantity }, action);
    },
  };
}

/** For what goes along with a gift: when it fails we want to know, but the gift is none the worse. */
async function onItsOwn(step: () => unknown) {
  try {
    await step();
  } catch (error) {
    ErrorHandler.report(error);
  }
}

function idsOf(answer: GiftSendResponse) {
  if ('cid' in answer) return { commentId: answer.cid };
  const { commentId, gamification } = answer;
  return { commentId, gifterFlyerId: gamification?.items?.gifterFlyer?.id };
}
