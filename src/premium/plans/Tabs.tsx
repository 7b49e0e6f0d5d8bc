/*
 * Draws a tab for each entry of PLANS over a coloured pill that slides under the chosen one. A
 * press only calls `handlePlanTypeSelection`; the pill moves when the page's `planType` changes,
 * so it also follows a change made elsewhere.
 */
import { Animated, Pressable, Text, View } from 'react-native';
import { LinearGradientBg } from '../../ui/LinearGradientBg';
import { tw } from '../../ui/tw';
import { PLANS, THEME_COLORS } from '../constants';
import { usePremiumPage } from '../usePremiumPage';
import { usePlusShare } from './usePlusShare';

/** Of each tab, in points. */
const WIDTH = 110;

/** Lets the user change between the plans. */
export function Tabs() {
  const { planType, handlePlanTypeSelection } = usePremiumPage();
  // Runs between 0 and 1 within 300 ms and is multiplied by WIDTH: at 0.5 the pill is 55 points
  // along, at 1 it is 110, exactly one tab. So Zubi Blue has to come first in PLANS, and the tabs
  // must be as wide as the pill, with no gap between them.
  const place = usePlusShare(planType, 300);
  const colors = THEME_COLORS[planType];

  return (
    <View
      accessibilityRole="tablist"
      style={tw.style('flex-row p-1 rounded-full border-2 bg-dullGrey', {
        borderColor: colors[0],
      })}
    >
      <Animated.View
        style={[
          tw.style('absolute inset-y-1 left-1', { width: WIDTH }),
          { transform: [{ translateX: Animated.multiply(place, WIDTH) }] },
        ]}
      >
        <LinearGradientBg
          gradientBgColor={colors}
          style={tw.style('flex-1 rounded-full overflow-hidden')}
        />
      </Animated.View>
      {PLANS.map(({ text, type, meta }) => (
        <Pressable
          key={type}
          accessibilityRole="tab"
          accessibilityState={{ selected: type === planType }}
          onPress={() => handlePlanTypeSelection(type)}
          style={tw.style('center-h gap-1 h-8', { width: WIDTH })}
        >
          <Text numberOfLines={1} style={tw.style('subHeadBold text-white shrink')}>
            {text}
          </Text>
          {meta && <Badge text={meta.text} />}
        </Pressable>
      ))}
    </View>
  );
}

/**
 * The padding of one pixel lets the gradient show as a thin frame around the dark middle.
 */
const Badge = ({ text }: { text: string }) => (
  <LinearGradientBg
    horizontal
    gradientBgColor={['#FF0F46', '#FF8700', '#FFCD0A']}
    style={tw.style('w-6 h-[18px] p-px rounded overflow-hidden')}
  >
    <View style={tw.style('flex-1 center-v rounded-[3px] bg-[#222222]')}>
      <Text style={tw.style('text-vxs font-primaryBold text-lightWhite')}>{text}</Text>
    </View>
  </LinearGradientBg>
);
