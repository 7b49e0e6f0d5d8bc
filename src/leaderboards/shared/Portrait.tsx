import { View } from 'react-native';
import type { UserGamification } from '../../app/user/badges';
import { StyledImage } from '../../ui/StyledImage';
import type { StyleInput } from '../../ui/tw';

interface PortraitProps {
  url?: string;
  /** Brings the frame of the user's level. */
  gamification?: UserGamification;
  /** In points. */
  size?: number;
  style?: StyleInput;
}

/** How far a level's frame reaches over the picture, on every side. */
const FRAME = 8;

/** A user's picture, in the frame that their level has earned them. */
export function Portrait({ url = '', gamification, size = 40, style }: PortraitProps) {
  const frameUrl = gamification?.profile?.currLevel?.frame?.url;
  const framed = size + 2 * FRAME;
  return (
    <View>
      <StyledImage url={url} style={['rounded-full', { width: size, height: size }, style]} />
      {frameUrl ? (
        <StyledImage
          url={frameUrl}
          style={['absolute', { left: -FRAME, top: -FRAME, width: framed, height: framed }]}
        />
      ) : null}
    </View>
  );
}
