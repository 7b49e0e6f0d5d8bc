/*
 * Fills its space with a centred picture above a text. Each has a default that steps in only when
 * the prop is undefined, so an empty description stays empty instead of bringing back the standard
 * words.
 */
import { Text, View } from 'react-native';
import { ImageUrls } from '../../../ui/ImageUrls';
import { StyledImage } from '../../../ui/StyledImage';
import { tw } from '../../../ui/tw';

interface LevelsRewardEmptyScreenProps {
  backgroundImage?: string;
  description?: string;
}

export function LevelsRewardEmptyScreen({
  backgroundImage = ImageUrls.EMPTY_USER_ITEMS,
  description = 'Keep leveling up to earn \n newer rewards',
}: LevelsRewardEmptyScreenProps) {
  return (
    <View style={tw.style('flex-1 justify-center bg-[#071126] px-6')}>
      <StyledImage url={backgroundImage} resizeMode="contain" style="w-full h-52" />
      <Text style={tw.style('body2 text-white text-center mt-6')}>{description}</Text>
    </View>
  );
}
