import { useEffect, useRef, useState } from 'react';
import { Keyboard, Pressable, type TextInput, View } from 'react-native';
import { isAndroid } from '../../app/constants';
import { useOrientation } from '../../app/hooks/useOrientation';
import { useVgData } from '../../app/hooks/useVgData';
import { getUserId } from '../../app/user/identity';
import { BottomSheet } from '../../ui/BottomSheet';
import { useKeyboard } from '../../ui/hooks/useKeyboard';
import { tw } from '../../ui/tw';
import { TabsContainer } from '../categories/TabsContainer';


import { GiftSelectionFooter } from '../footer/GiftSelectionFooter';
import { Header } from '../header/Header';
import { HeaderVideoFeed } from '../header/HeaderVideoFeed';
import { ReceivedGiftTab } from '../received/ReceivedGiftTab';
import { LockedGiftToast } from '../tile/LockedGiftToast';
import { LeagueBadge } from './LeagueBadge';
import { SelectedGiftThemes } from './SelectedGiftThemes';
import { SendGiftNudge } from './SendGiftNudge';
import { useSupportTooltip } from './useSupportTooltip';
import { useTrayOpening } from './useTrayOpening';

/** In steps of 4 points, where the experiment wants the tray of short videos tall. */
const TALL = 105;
const TALL_VARIANTS = ['variant-2', 'variant-3'];

/** Picks a gift and sends it, to a live stream or to a short video. */
export function GiftTray() {
  const { isFeedVg, isHost, svgFeedTrayHeightVariant } = useVgData();
  const { isLandscape } = useOrientation();
  const keyboardHeight = useKeyboard();
  const supportTooltip = useSupportTooltip();
  const comment = useRef<TextInput>(null);
  const [isGifting, setIsGifting] = useState(true);
  // Ties the steps of one purchase together.
  const [storeFunnelId] = useState(() => `${getUserId()}_${Date.now()}`);
  useTrayOpening();

  // While a comment is typed, only the row with it stands over the video.
  const isTyping = keyboardHeight > 0;
  useEffect(() => {
    if (isTyping) comment.current?.focus();
  }, [isTyping]);

  return (
    <BottomSheet
      animationEnabled={isLandscape}
      topComponent={!isFeedVg && <LeagueBadge />}
      customHeight={isFeedVg && TALL_VARIANTS.includes(svgFeedTrayHeightVariant) ? TALL : undefined}
      // The Android host makes room for the keyboard itself.
      containerStyle={!isAndroid && { paddingBottom: keyboardHeight }}
      style={isTyping && 'bg-transparent'}
    >
      <View nativeID="gifting_tray" style={tw.style('grow shrink', isTyping && 'opacity-0')}>
        {isFeedVg ? (
          <HeaderVideoFeed />
        ) : (
          <Header
            isHostGiftingFlow={isHost}
            showHostGiftingFlow={isGifting}
            setShowHostGiftingFlow={setIsGifting}
          />
        )}
        <View style={tw.style('grow shrink basis-70')}>
          {isGifting ? (
            <TabsContainer isFeedVg={isFeedVg} storeFunnelId={storeFunnelId} />
          ) : (
            <ReceivedGiftTab />
          )}
        </View>
        <SelectedGiftThemes storeFunnelId={storeFunnelId} />
      </View>
      {/* Nobody must choose among gifts that can't be seen. */}
      {isTyping && <Pressable style={tw.style('absolute inset-0')} onPress={Keyboard.dismiss} />}
      {isGifting && (
        <View>
          <GiftSelectionFooter
            supportTooltip={supportTooltip}
            _ref={comment}
            storeFunnelId={storeFunnelId}
          />
          <SendGiftNudge />
        </View>
      )}
      <View style={tw.style('absolute bottom-0 inset-x-0')}>
        <LockedGiftToast />
      </View>
    </BottomSheet>
  );
}
