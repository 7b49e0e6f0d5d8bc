/*
 * Shows the sponsor's picture, title and handle. The handle leads to the host's profile page, and
 * a button to the host's chat, both for the same userId.
 */
import { Text, TouchableOpacity, View } from 'react-native';
import { useOneAtATime } from '../../../app/hooks/useOneAtATime';
import { Button } from '../../../ui/Button';
import { StyledImage } from '../../../ui/StyledImage';
import { tw } from '../../../ui/tw';
import { openChatScreen, openUserProfile } from '../../hostScreens';
import type { Sponsor } from '../../types';

/** Who has paid for the spot. */
export function SponsorMeta({ sponsorMeta }: { sponsorMeta: Sponsor }) {
  // isSponsored decides only whether the button for saying thanks is there; the rest of the row is
  // shown either way.
  const { title, handle, thumb, isSponsored, userId } = sponsorMeta;
  // Both handlers go through useOneAtATime, so that quick taps don't open a screen of the host
  // twice.
  const showProfile = useOneAtATime(() => openUserProfile(userId));
  const sayThanks = useOneAtATime(() => openChatScreen(userId));
  return (
    <View style={tw.style('flex-row items-center gap-3 px-4 py-3 bg-surface')}>
      <StyledImage url={thumb} style="w-10 h-10 rounded-full border border-white" />
      <View style={tw.style('flex-1 items-start')}>
        <Text style={tw.style('subHead text-white')}>{title}</Text>
        <TouchableOpacity accessibilityRole="link" hitSlop={8} onPress={showProfile}>
          <Text numberOfLines={1} style={tw.style('subHeadSemiBold underline')}>
            @{handle}
          </Text>
        </TouchableOpacity>
      </View>
      {isSponsored && (
        <Button
          text="Say thanks"
          bgColour="surface"
          textColor="white"
          containerStyle="border border-white px-4"
          onClick={sayThanks}
        />
      )}
    </View>
  );
}
