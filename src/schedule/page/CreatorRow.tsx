/*
 * Shows the host's name and handle, which may lead to the profile, and a follow button for
 * everybody but the creator. Where the user came from decides whether the name can be tapped, and
 * whether a tap goes back or opens the profile anew. Following goes through the schedule store.
 */
import { Text, TouchableOpacity, View } from 'react-native';
import { LIVE_EXPLORE_REFERRAL } from '../../app/constants';
import { useOneAtATime } from '../../app/hooks/useOneAtATime';
import { openProfile } from '../../app/links';
import { useReferrer } from '../../app/router/referrer';
import { useBackHandler } from '../../app/router/useBackHandler';
import { useMemberCheck } from '../../app/user/useMemberCheck';
import { Button } from '../../ui/Button';
import { tw } from '../../ui/tw';
import { isFollowed } from '../details';
import { useScheduleEventStore } from '../store';
import type { ScheduleHost } from '../types';

/** Who comes from elsewhere can't open the profile from here. */
const PROFILE_REFERRERS = new Set([
  'deeplink',
  'profile_page',
  'profile-section',
  'Event Details',
  LIVE_EXPLORE_REFERRAL,
]);

/**
 * Without hostMeta the row is still drawn: the name stays empty and the line with the handle is
 * left out.
 */
interface CreatorRowProps {
  hostId: string;
  hostMeta?: ScheduleHost;
  /** The user is the creator. */
  isCreator: boolean;
}

/** Who has announced the live stream. */
export function CreatorRow({ hostId, hostMeta, isCreator }: CreatorRowProps) {
  const { referrer } = useReferrer();
  const { closeOrBack } = useBackHandler({ registerBackHandler: false });
  // It's called without arguments, so the store itself has to know whom the page is about.
  const followUser = useScheduleEventStore((state) => state.followUser);
  const isMember = useMemberCheck();
  // Read from hostMeta and not kept in a state here, so the label changes only when the parent
  // passes a changed hostMeta.
  const isFollowing = isFollowed(hostMeta);

  // Nobody waits for the answer: whoever thinks better of it may tap again.
  const follow = useOneAtATime(() => {
    // Membership is checked at the tap, not while drawing, so that guests see the button as well.
    if (isMember()) followUser();
  });
  // Reached only with a referrer from the set above, as the name is disabled for others and for
  // the creator. From 'profile_page' the tap goes back, from 'deeplink' it opens the profile.
  const showProfile = useOneAtATime(() => {
    // The profile is where the user has come from.
    if (referrer === 'profile_page') closeOrBack();
    else openProfile(hostId, 'schedule_event_body');
  });

  return (
    <View style={tw.style('between-h gap-3')}>
      <TouchableOpacity
        accessibilityRole="button"
        disabled={isCreator || !PROFILE_REFERRERS.has(referrer)}
        onPress={showProfile}
        style={tw.style('shrink')}
      >
        <Text numberOfLines={1} style={tw.style('body2Bold')}>
          {hostMeta?.n}
        </Text>
        {!!hostMeta?.h && (
          <Text numberOfLines={1} style={tw.style('subHead text-disabled')}>
            @{hostMeta.h}
          </Text>
        )}
      </TouchableOpacity>
      {!isCreator && (
        <Button
          text={isFollowing ? 'Following' : 'Follow'}
          bgColour="black"
          textColor="white"
          containerStyle="border border-white px-4"
          onClick={follow}
        />
      )}
    </View>
  );
}
