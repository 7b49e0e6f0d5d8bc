/*
 * Lays the card tray at the bottom of the live room, over a shade, and closes it on a press above
 * the tray. It owns the event tracking and the count of Next presses, while Body owns the cards
 * and calls back for both buttons. The events share one counter: 0 on opening, one more with each
 * Next, and the last value again on closing.
 */
import { useRef } from 'react';
import { Pressable, View } from 'react-native';
import { EventModule } from '../../app/analytics/EventModule';
import { useLivestreamData } from '../../app/hooks/useLivestreamData';
import { useOneAtATime } from '../../app/hooks/useOneAtATime';
import { useBackHandler } from '../../app/router/useBackHandler';
import { translate } from '../../app/texts';
import { useEventOnMount } from '../../ui/hooks/useEventOnMount';
import { LinearGradientBg } from '../../ui/LinearGradientBg';
import { AT_THE_BOTTOM, SafeAreaEdges } from '../../ui/safeAreaEdges';
import { tw } from '../../ui/tw';
import { Body } from './Body';

const SHADE = { colors: ['black', 'black'], opacity: [0, 1] };

/** A tray over the live room with something to talk about. */
export function ConversationalCards() {
  const { livestreamId, hostId, iosEventData } = useLivestreamData();
  // The back button is the live room's.
  const { closeAction } = useBackHandler({ registerBackHandler: false });

  // A ref, because track reads the new number at once, before any new drawing, and nothing on
  // screen shows it.
  const nextTaps = useRef(0);
  const track = (actionType: 'Opened' | 'Next' | 'Closed') =>
    EventModule.trackEvent({
      eventId: 1036,
      time: Date.now(),
      livestreamId,
      hostId,
      userRole: iosEventData.user_role,
      actionType,
      counter: nextTaps.current,
    });
  useEventOnMount(() => track('Opened'));

  const close = useOneAtATime(() => {
    // Told before closing, as the view may not outlive the close.
    track('Closed');
    closeAction();
  });
  function sendNextClickEvent() {
    // Raised first, so the first Next is sent with 1 and not 0.
    nextTaps.current += 1;
    track('Next');
  }

  return (
    <View style={tw.style('flex-1')}>
      <LinearGradientBg
        gradientBgColor={SHADE.colors}
        gradientOpacity={SHADE.opacity}
        style={tw.style('absolute inset-x-0 bottom-0 h-[328px]')}
      />
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={translate('close')}
        style={tw.style('flex-1')}
        onPress={close}
      />
      <SafeAreaEdges value={AT_THE_BOTTOM}>
        <Body closeBottomSheet={close} sendNextClickEvent={sendNextClickEvent} />
      </SafeAreaEdges>
    </View>
  );
}
