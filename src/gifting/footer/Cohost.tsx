import { Pressable, Text, View } from 'react-native';
import type { CohostData } from '../../app/screenValues';
import { StyledImage } from '../../ui/StyledImage';
import { tw } from '../../ui/tw';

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
  const tag = memberId === userId ? 'ME' : memberId === hostId && 'HOST';
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityState={{ selected: isSelected }}
      onPress={() => onCohostPress(memberId)}
      style={({ pressed }) => tw.style('items-center', pressed && 'opacity-30')}
    >
      <StyledImage
        url={profileThumb}
        style={[
          'w-[34px] h-[34px] rounded-full border-2',
          isSelected ? 'border-banner' : 'border-transparent',
        ]}
      />
      {tag && (
        <View style={tw.style('-mt-2 px-1 rounded', isSelected ? 'bg-banner' : 'bg-black')}>
          <Text style={tw.style('text-xxxs font-primaryBold text-white tracking-[1.12px]')}>
            {tag}
          </Text>
        </View>
      )}
    </Pressable>
  );
}
