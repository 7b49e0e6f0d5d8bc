import { useEffect } from 'react';
import { View } from 'react-native';
import { Icon } from '../../ui/Icon';
import { ImageUrls } from '../../ui/ImageUrls';
import { tw } from '../../ui/tw';
import type { GameSounds } from './gameSounds';
import { useMuteChoice } from './muteChoice';

export interface MuteIconProps {
  sounds: GameSounds;
  tintColor?: string;
  /** Hears what the player has chosen. */
  onChange: (action: 'mute' | 'unmute') => void;
}

/** Silences the games. The phone remembers it for all of them. */
export function MuteIcon({ sounds, tintColor, onChange }: MuteIconProps) {
  const { isMuted, toggle } = useMuteChoice();

  useEffect(() => {
    if (isMuted === false) sounds.setUnmute();
    else sounds.setMute();
  }, [sounds, isMuted]);

  // Keeps its place, so that its neighbours don't jump.
  if (isMuted === null) return <View style={tw.style('w-6 h-6')} />;
  return (
    <Icon
      iconUrl={isMuted ? ImageUrls.VOLUME_MUTE : ImageUrls.VOLUME_UNMUTE}
      tintColor={tintColor}
      accessibilityLabel={isMuted ? 'Unmute' : 'Mute'}
      hitSlop={{ top: 12, bottom: 12, left: 6, right: 6 }}
      onPress={() => {
        toggle();
        onChange(isMuted ? 'unmute' : 'mute');
      }}
    />
  );
}
