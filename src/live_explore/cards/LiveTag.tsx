/*
 * Draws one of two small boxes, a gradient one for a battle and a red one otherwise, with a text
 * whose opacity is animated. Whether the card is in view is passed on to the blinking, so the
 * card's id is needed here for nothing else.
 */
import { Animated, View } from 'react-native';
import { LinearGradientBg } from '../../ui/LinearGradientBg';
import { theme } from '../../ui/theme';
import { tw } from '../../ui/tw';
import { textShadow } from '../constants';
import { useIsInView } from './stage';
import { useBlinking } from './useBlinking';

const { banner, lightBlue } = theme.colors;
/**
 * Made once, outside the component, so that each render passes the same array.
 */
const BATTLE_COLORS = [banner, lightBlue];

/**
 * Shared by both boxes. The width is added by each, as BATTLE needs 50 points and LIVE 46.
 */
const box = 'center-h h-[18px] rounded-[2.5px] overflow-hidden';
const text = 'text-white';

/** Says that a live stream is on, or a battle in it. */
export function LiveTag({ cardId, isInBattle }: { cardId: string; isInBattle: boolean }) {
  // Called before the branch, so the order of hooks stays the same when a battle begins or ends
  // while the card is shown.
  const opacity = useBlinking(useIsInView(cardId));
  if (isInBattle) {
    return (
      <LinearGradientBg
        horizontal
        gradientBgColor={BATTLE_COLORS}
        style={tw.style(box, 'w-[50px]')}
      >
        <Animated.Text style={[tw.style('captionBold', text), textShadow, { opacity }]}>
          BATTLE
        </Animated.Text>
      </LinearGradientBg>
    );
  }
  return (
    <View style={tw.style(box, 'w-[46px] bg-red')}>
      <Animated.Text
        style={[tw.style('caption2Bold', text), { letterSpacing: 1.12 }, textShadow, { opacity }]}
      >
        LIVE
      </Animated.Text>
    </View>
  );
}
