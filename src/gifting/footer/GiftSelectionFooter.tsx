/*
 * Lays out the lower end of the tray around one call of useSendGift, which supplies the draft, the
 * quantity atom, the button state and the send function. The draft decides what is shown: a choice
 * of receivers or the selected gift, and whether there is a counter. Only the atom is passed down,
 * not the number, so a step of the quantity draws its readers and not this footer.
 */
import type { Ref } from 'react';
import { type TextInput, View } from 'react-native';
import { useTapShield } from '../../ui/modals/ModalTapShield';
import { tw } from '../../ui/tw';
import { useOptionalCommentInfo } from '../sending/useOptionalCommentInfo';
import { useSendGift } from '../sending/useSendGift';
import { AddOptionalComment } from './AddOptionalComment';
import { CohostSelection } from './CohostSelection';
import { GiftTotal } from './GiftTotal';
import { QuantityPicker } from './QuantityPicker';
import { SelectedGift } from './SelectedGift';
import { SendButton } from './SendButton';
import { SupportTooltip } from './SupportTooltip';

interface GiftSelectionFooterProps {
  supportTooltip?: { message?: string } | null;
  /** Of the field for the comment, which the tray focuses. */
  _ref?: Ref<TextInput>;
  /** Ties the steps of one purchase together. */
  storeFunnelId?: string;
}

/** The lower end of the gift tray: what goes to whom, how often, and off it goes. */
export function GiftSelectionFooter({
  supportTooltip,
  _ref,
  storeFunnelId,
}: GiftSelectionFooterProps) {
  const { draft, quantityAtom, buttonState, sendGift, sendGiftingTrayEvents } =
    useSendGift(storeFunnelId);
  const { showOptionalComment } = useOptionalCommentInfo();
  // The gifts make room for it.
  useTapShield(showOptionalComment);
  const { gift, isHost, isCohostGiftingEnabled, receiverId, userId, battle } = draft;

  // A host gets the choice even before picking a gift; a viewer needs co-host gifting enabled and
  // a gift selected.
  const hasReceiverChoice = isHost || (isCohostGiftingEnabled && gift !== null);
  // Nobody can send to themselves. The counter and the total disappear along with the use of the
  // button.
  const disabled = !gift || receiverId === userId;
  // Shared by both layouts: the button stands in the row, or its props go to the comment field's
  // row below.
  const sendButton = { buttonState, disabled, sendGift, buttonColor: battle.opinionColorCode };

  return (
    <View accessibilityLabel="GiftSelectionFooter" style={tw.style('bg-surface')}>
      <View style={tw.style('flex-row items-center px-4', showOptionalComment ? 'h-11' : 'h-14')}>
        {hasReceiverChoice ? (
          <>
            <CohostSelection />
            {!disabled && (
              <View style={tw.style('mx-2')}>
                <GiftTotal gift={gift} quantityAtom={quantityAtom} />
              </View>
            )}
          </>
        ) : (
          <SelectedGift gift={gift} quantityAtom={quantityAtom} />
        )}
        {!disabled && (
          <QuantityPicker
            quantityAtom={quantityAtom}
            buttonState={buttonState}
            sendGiftingTrayEvents={sendGiftingTrayEvents}
            style={showOptionalComment && 'mr-0'}
          />
        )}
        {!showOptionalComment && (
          <>
            <SupportTooltip message={supportTooltip?.message} />
            <SendButton {...sendButton} />
          </>
        )}
      </View>
      {showOptionalComment && <AddOptionalComment {...sendButton} _ref={_ref} />}
    </View>
  );
}
