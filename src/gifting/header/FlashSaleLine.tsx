import { Text, View } from 'react-native';
import { StyledImage } from '../../ui/StyledImage';
import { Timer } from '../../ui/Timer';
import { tw } from '../../ui/tw';
import { useVgStore } from '../data/store';

/** Says what is on sale, and for how long. */
export function FlashSaleLine() {
  const flashSale = useVgStore((state) => state.flashSaleInfo);
  if (!flashSale) return null;
  const { description, tag, timer } = flashSale;

  return (
    <View style={tw.style('flex-row items-center mt-1.5')}>
      <StyledImage url={tag} resizeMode="contain" style="w-4 h-3 mr-1" />
      <Text numberOfLines={1} style={tw.style('caption shrink')}>
        {description}
      </Text>
      {timer ? (
        <Timer
          // The sale that was stored last time gives way to today's.
          key={timer}
          expirationTime={timer}
          timerOffset={0}
          withoutSuffix
          containerStyle="bg-banner rounded ml-1.5 pr-1"
          textStyle="overlineBold text-white"
        />
      ) : null}
    </View>
  );
}
