import { useState } from 'react';
import { Keyboard, Pressable, View } from 'react-native';
import { isAndroid } from '../../app/constants';
import { useOrientation } from '../../app/hooks/useOrientation';
import { useVgData } from '../../app/hooks/useVgData';
import { getUserId } from '../../app/user/identity';
import { BottomSheet } from '../../ui/BottomSheet';
import { useKeyboard } from '../../ui/hooks/useKeyboard';
import { SafeAreaViewWrapper } from '../../ui/SafeAreaViewWrapper';
import { SafeAreaEdges } from '../../ui/safeAreaEdges';
import { tw } from '../../ui/tw';
import { TabsContainer } from '../categories/TabsContainer';
import { Header } from '../header/Header';
import { HeaderVideoFeed } from '../header/HeaderVideoFeed';
import { ReceivedGiftTab } from '../received/ReceivedGiftTab';
import { LeagueBadge } from './LeagueBadge';
import { SelectedGiftThemes } from './SelectedGiftThemes';
import { TrayFooter } from './TrayFooter';
import { useTrayOpening } from './useTrayOpening';

/** In steps of 4 points, where the experiment wants the tray of short videos tall. */
const TALL = 105;
const TALL_VARIANTS = ['variant-2', 'variant-3'];

/** Below them stands the footer. */
const BESIDE_THE_GIFTS = ['right'] as const;

/** Where gifts are picked and sent, to a live stream or to a short video. */
export function GiftTray() {
  const { isFeedVg, isHost, svgFeedTrayHeightVariant } = useVgData();
  const { isLandscape } = useOrientation();
  const keyboardHeight = useKeyboard();
  const isTyping = keyboardHeight > 0;
  const [isGifting, setIsGifting] = useState(true);
  // Ties the steps of one purchase together.
  const [storeFunnelId] = useState(() => `${getUserId()}_${Date.now()}`);
  useTrayOpening();

  return (
    <BottomSheet
      animationEnabled={isLandscape}
      topComponent={!isFeedVg && <LeagueBadge />}
      customHeight={isFeedVg && TALL_VARIANTS.includes(svgFeedTrayHeightVariant) ? TALL : undefined}
      // The Android host makes room for the keyboard itself.
      containerStyle={!isAndroid && { paddingBottom: keyboardHeight }}
      style={isTyping && 'bg-transparent'}
    >
      <SafeAreaEdges value={BESIDE_THE_GIFTS}>
        <SafeAreaViewWrapper style="grow shrink">
          {/* Whoever writes a comment sees the video, and only the footer of the tray. */}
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
            {isGifting ? (
              <View style={tw.style('grow shrink basis-70')}>
                <TabsContainer isFeedVg={isFeedVg} storeFunnelId={storeFunnelId} />
              </View>
            ) : (
              // As high as the gifts with the footer.
              <View style={tw.style('grow shrink basis-84')}>
                <ReceivedGiftTab />
              </View>
            )}
            <SelectedGiftThemes storeFunnelId={storeFunnelId} isGifting={isGifting} />
          </View>
        </SafeAreaViewWrapper>
      </SafeAreaEdges>
      {/* Nobody must choose among gifts that can't be seen. */}
      {isTyping && <Pressable style={tw.style('absolute inset-0')} onPress={Keyboard.dismiss} />}
      {isGifting && <TrayFooter storeFunnelId={storeFunnelId} isTyping={isTyping} />}
    </BottomSheet>
  );
}
