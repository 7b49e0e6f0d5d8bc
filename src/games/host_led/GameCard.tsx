/*
 * Draws one game as a button, with its picture on the left and title and text beside it. It keeps
 * no state: the parent says when the game is starting, and then a spinner covers the picture and
 * screen readers learn that the button is busy.
 */
import { ActivityIndicator, Text, TouchableOpacity, View } from 'react-native';
import { StyledImage } from '../../ui/StyledImage';
import { tw } from '../../ui/tw';
import type { HostLedGameEntry } from './types';

interface GameCardProps {
  game: HostLedGameEntry;
  isStarting: boolean;
  onPress: () => void;
}

/**
 * `isStarting` doesn't disable the button: presses still reach `onPress`, and the parent holds
 * back a second start.
 */
export const GameCard = ({ game, isStarting, onPress }: GameCardProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityState={{ busy: isStarting }}
    onPress={onPress}
    style={tw.style('flex-row items-center p-3 gap-3 rounded-2xl bg-darkPurpleBg')}
  >
    <View>
      <StyledImage url={game.icon} accessible={false} style="w-[114px] h-[114px] rounded-xl" />
      {isStarting && (
        <ActivityIndicator
          color="white"
          style={tw.style('absolute inset-0 rounded-xl bg-black/50')}
        />
      )}
    </View>
    <View style={tw.style('flex-1 gap-1')}>
      <Text numberOfLines={1} style={tw.style('heading text-lightWhite')}>
        {game.title}
      </Text>
      <Text numberOfLines={4} style={tw.style('body2light text-lightWhite')}>
        {game.subtitle}
      </Text>
    </View>
  </TouchableOpacity>
);
