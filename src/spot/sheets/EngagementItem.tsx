/*
 * Draws one user of an engagement list, with picture and handle, and a button for those not yet
 * followed.
 */
import { Pressable, Text, View } from 'react-native';
import { useOneAtATime } from '../../app/hooks/useOneAtATime';
import { Button } from '../../ui/Button';
import { StyledImage } from '../../ui/StyledImage';
import { tw } from '../../ui/tw';
import { openUserProfile } from '../hostScreens';
import type { EngagedUser } from '../types';

/** A user whom the viewer can follow, on the host's page of them. */
export function EngagementItem({ userId, handle, profileThumb, follower }: EngagedUser) {
  // Shared by the row and the button: "Follow" does not follow from here but opens the profile,
  // where the host takes over. So the button stays until the list brings a new follower value.
  const openProfile = useOneAtATime(() => openUserProfile(userId));
  return (
    <View style={tw.style('flex-row items-center gap-3 px-4 h-14')}>
      <Pressable
        accessibilityRole="button"
        onPress={openProfile}
        style={tw.style('flex-1 flex-row items-center gap-3')}
      >
        <StyledImage url={profileThumb} style="w-10 h-10 rounded-full" />
        <Text numberOfLines={1} style={tw.style('body2 text-white shrink')}>
          @{handle}
        </Text>
      </Pressable>
      {!follower && (
        <Button
          text="Follow"
          testId="followCta"
          bgColour="transparent"
          textColor="white"
          containerStyle="px-4 border border-white"
          onClick={openProfile}
        />
      )}
    </View>
  );
}
