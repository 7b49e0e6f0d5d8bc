/*
 * Picks one booster out of the running ones of all tabs and draws it as a badge that takes no
 * touches. The lists in the atom are flattened, and `nextToEnd` chooses the earliest end after
 * `now`. When the countdown ends, `onEnd` asks for fresh data and moves `now` on, so the next
 * booster can take the place without waiting for the server.
 */
import { useAtomValue } from 'jotai';
import { useState } from 'react';
import { Text, View } from 'react-native';
import { Expiry } from '../../../ui/Expiry';
import { ThemedStyledImage } from '../../../ui/themed/ThemedStyledImage';
import { tw } from '../../../ui/tw';
import { runningBoostersAtom } from '../../values';
import { nextToEnd } from './boosterFacts';
import { GlowingBox } from './GlowingBox';

/** In a corner of the tab: the booster that runs, until it ends. */
export function ActiveBoosterPopup() {
  const tabs = useAtomValue(runningBoostersAtom);
  // Stands still until a countdown has ended: only then does its booster leave, and the tab hears.
  const [now, setNow] = useState(Date.now);
  // With ends at 1100 and 2000, a `now` of 1000 gives the first. Once `now` is 1100 the first no
  // longer ends after it, and the second is shown.
  const booster = nextToEnd(Object.values(tabs).flat(), now);
  if (!booster) return null;

  const {
    currLimitUsed = 0,
    maxUsageLimit,
    ownershipExpiresAt,
    itemMeta,
  } = booster.storeItem ?? {};
  const { title, showTimer, footer, widgetConfig, ...colors } = itemMeta?.extraMeta ?? {};
  // The second default refers to the first: `numeratorColor` alone colours both numbers, and with
  // neither sent both are white.
  const { numeratorColor = 'white', denominatorColor = numeratorColor } = colors;

  // Holds on to the booster of its own render, so `reload` still goes to the one that ended,
  // although `setNow` makes the next render choose another.
  function onEnd() {
    booster?.refreshSummary();
    setNow(Date.now());
    booster?.reload();
  }

  return (
    // The cards under it stay within reach.
    <View pointerEvents="none" style={tw.style('absolute right-4 bottom-8')}>
      <GlowingBox color={colors.shadowColor}>
        <View style={tw.style('items-center min-w-[104px] px-3 pt-6 pb-5')}>
          <ThemedStyledImage
            url={widgetConfig?.xpBoosterIconUrl}
            resizeMode="contain"
            style="absolute -top-6 w-11 h-11 self-center"
          />
          <Text
            style={tw.style('captionBold text-success text-center', {
              color: colors.expandedTitleColor,
            })}
          >
            {title}
          </Text>
          <Text style={tw.style('captionBold', { color: numeratorColor })}>
            {currLimitUsed}
            <Text style={{ color: denominatorColor }}> / {maxUsageLimit}</Text>
          </Text>
        </View>
      </GlowingBox>
      <View
        style={tw.style('absolute -bottom-3 self-center rounded-full overflow-hidden bg-black/90')}
      >
        <View
          style={[
            tw.style('absolute inset-0 opacity-60'),
            { backgroundColor: footer?.color ?? 'rgb(0,255,135)' },
          ]}
        />
        {/* Counts unseen, too: whatever it says, the badge leaves when the booster ends. */}
        <Expiry
          expiresAt={ownershipExpiresAt}
          withoutSuffix
          onEnd={onEnd}
          style={['h-6 px-2.5', !showTimer && 'hidden']}
          textStyle="captionBold"
        />
        {!showTimer && (
          <Text
            style={tw.style('captionBold text-white px-2.5 py-1', { color: footer?.textColor })}
          >
            {footer?.text}
          </Text>
        )}
      </View>
    </View>
  );
}
