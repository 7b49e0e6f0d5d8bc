/*
 * Draws one participant as a round picture that can be pressed, with a ring and a coloured tag
 * when selected. It holds no state: the parent says who is selected and learns of a press through
 * the callback, which gets the member's id.
 */
import { Pressable, Text } from 'react-native';
import type { CohostData } from '../../app/screenValues';
import { StyledImage } from '../../ui/StyledImage';
import { tw } from '../../ui/tw';

/** Width and height of a picture. */
export const PICTURE = 34;

interface CohostProps {
  participant: NonNullable<CohostData['participants']>[number];
  isSelected?: boolean;
  hostId: string;
  userId: string;
  onCohostPress: (memberId: string) => void;
}

export function Cohost({
  participant: { memberId, profileThumb },
  isSelected = false,
  hostId,
  userId,
  onCohostPress,
}: CohostProps) {
  // ME comes before HOST, so a host who sees their own picture reads ME. For anybody else this is
  // false, and no tag is drawn.
  const tag = memberId === userId ? 'ME' : memberId === hostId && 'HOST';
  // The border is there in both cases and merely changes colour, so selecting somebody doesn't
  // resize the picture.
  const ring = isSelected ? 'banner' : 'transparent';
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityState={{ selected: isSelected }}
      onPress={() => onCohostPress(memberId)}
      style={({ pressed }) => tw.style('h-10 items-center', pressed && 'opacity-30')}
    >
      <StyledImage
        url={profileThumb}
        style={[
          'rounded-full border-2 bg-darkTertiaryBackground',
          `border-${ring}`,
          { width: PICTURE, height: PICTURE },
        ]}
      />
      {tag && <Text style={tw.style(tagText, isSelected ? 'bg-banner' : 'bg-black')}>{tag}</Text>}
    </Pressable>
  );
}

const tagText =
  'absolute bottom-0 px-1 rounded overflow-hidden text-xxxs font-primaryBold text-white tracking-[1.12px]';
