/*
 * Stacks the bar for the selected gift with two things laid over it: the nudge towards the send
 * button, and the notice about a locked gift at the bottom edge. It also owns the ref to the
 * comment's input, through which it sets the focus when typing begins.
 */
import { use, useEffect, useRef } from 'react';
import { type TextInput, View } from 'react-native';
import { SafeAreaViewWrapper } from '../../ui/SafeAreaViewWrapper';
import { NOWHERE, SafeAreaEdges } from '../../ui/safeAreaEdges';
import { tw } from '../../ui/tw';
import { GiftSelectionFooter } from '../footer/GiftSelectionFooter';
import { LockedGiftToast } from '../tile/LockedGiftToast';
import { SendGiftNudge } from './SendGiftNudge';
import { useSupportTooltip } from './useSupportTooltip';

interface TrayFooterProps {
  storeFunnelId: string;
  /** The keyboard is open, for the comment. */
  isTyping: boolean;
}

/** What the sender has chosen, and what is said about it. */
export function TrayFooter({ storeFunnelId, isTyping }: TrayFooterProps) {
  // Read from outside the provider below, so the surrounding edges come back as soon as the
  // keyboard closes.
  const edges = use(SafeAreaEdges);
  const supportTooltip = useSupportTooltip();
  const comment = useRef<TextInput>(null);
  // Runs after the render, when an input that was drawn only for typing is already in the ref.
  // Closing the keyboard runs it too, but changes nothing.
  useEffect(() => {
    if (isTyping) comment.current?.focus();
  }, [isTyping]);

  return (
    // A keyboard covers the home bar.
    <SafeAreaEdges value={isTyping ? NOWHERE : edges}>
      <SafeAreaViewWrapper style="bg-surface">
        <View>
          <GiftSelectionFooter
            supportTooltip={supportTooltip}
            _ref={comment}
            storeFunnelId={storeFunnelId}
          />
          <SendGiftNudge />
          <View style={tw.style('absolute bottom-0 inset-x-0')}>
            <LockedGiftToast />
          </View>
        </View>
      </SafeAreaViewWrapper>
    </SafeAreaEdges>
  );
}
