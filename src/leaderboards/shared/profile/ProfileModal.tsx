/*
 * Shows a ranked user in a modal, with a button to follow or unfollow and one that opens the full
 * profile. useFollowRecord turns the record into the live follow state; its follower count goes to
 * Head, and the rest steers the first button. That button is left out when the record is the
 * viewer's own, and the second when useVgData reports a live stream. With both left out, the panel
 * holds the head alone.
 */
import { Text, View } from 'react-native';
import { useOneAtATime } from '../../../app/hooks/useOneAtATime';
import { useVgData } from '../../../app/hooks/useVgData';
import { openProfile } from '../../../app/links';
import { Button, type ButtonProps } from '../../../ui/Button';
import { ImageUrls } from '../../../ui/ImageUrls';
import { ModalPanel } from '../../../ui/modals/ModalPanel';
import { ModalWrapper, type ModalWrapperProps } from '../../../ui/modals/ModalWrapper';
import { tw } from '../../../ui/tw';
import type { LeaderboardRecord } from '../../types';
import { GamificationBadges } from '../badges/GamificationBadges';
import { NewUserBadge } from '../badges/NewUserBadge';
import { useFollowRecord } from '../follow/useFollowRecord';
import { Portrait } from '../Portrait';

interface ProfileModalProps extends Pick<ModalWrapperProps, 'visible' | 'backgroundColor'> {
  /**
   * Serves twice: it reaches ModalWrapper inside the spread `modal` props, and showProfile calls
   * it after opening the profile. Taking it out of the rest props would cut the wrapper off from
   * it.
   */
  closeModal: () => void;
  user: LeaderboardRecord;
  followReferrer?: string;
  profileReferrer?: string;
}

/** Who somebody on a board is. From here one also unfollows them. */
export function ProfileModal({
  user,
  followReferrer = 'livestream_leaderboard',
  profileReferrer = 'profile_modal',
  ...modal
}: ProfileModalProps) {
  const { isLiveStreamVg } = useVgData();
  // Callers can replace the referrer, but currentScreen stays 'livestream_leaderboard' wherever
  // the modal is used.
  const { isFollowing, isViewer, followers, loadingFollow, follow } = useFollowRecord(user, {
    referrer: followReferrer,
    currentScreen: 'livestream_leaderboard',
  });
  // Opening and closing run as one guarded action, so that two quick taps don't open the profile
  // twice.
  const showProfile = useOneAtATime(() => {
    openProfile(user.user_id, profileReferrer);
    modal.closeModal();
  });

  return (
    <ModalWrapper {...modal}>
      <ModalPanel style="pb-2">
        <Head user={user} followers={followers} />
        {!isViewer && (
          <Button
            {...action}
            text={isFollowing ? 'Following' : 'Follow'}
            iconProps={{ iconUrl: isFollowing ? ImageUrls.FOLLOWED : ImageUrls.FOLLOW, ...icon }}
            disabled={loadingFollow}
            onClick={follow}
          />
        )}
        {/* It would lead away from a live stream. */}
        {!isLiveStreamVg && (
          <Button
            {...action}
            text="Profile"
            iconProps={{ iconUrl: ImageUrls.USER, ...icon }}
            onClick={showProfile}
          />
        )}
      </ModalPanel>
    </ModalWrapper>
  );
}

/**
 * Spread after iconUrl in both buttons, so an iconUrl added here would replace their own icons.
 */
const icon = { rightMargin: '3' };
/**
 * The disabled colours equal the normal ones, so the follow button keeps its look while
 * loadingFollow blocks it.
 */
const action: ButtonProps = {
  bgColour: 'surface',
  textColor: 'white',
  disabledBgColour: 'surface',
  disabledTextColour: 'white',
  containerStyle: 'mx-4 mt-3 px-4 py-3 justify-start rounded-lg',
};

/**
 * The follower line needs the double negation: a bare 0 would be rendered as text outside a Text
 * element, which React Native rejects. With 0 or undefined followers the line is simply absent.
 */
function Head({ user, followers }: { user: LeaderboardRecord; followers?: number }) {
  const { gamification, additionalUserBadges } = user;
  return (
    <View style={tw.style('border-b border-surface')}>
      <NewUserBadge
        data={additionalUserBadges}
        containerStyle="left-4 rounded-b-lg"
        showBottomSeparator={Boolean(gamification?.profile?.currLevel?.frame?.url)}
      />
      <View style={tw.style('flex-row items-center p-4')}>
        <Portrait url={user.profile_pic} gamification={gamification} size={56} />
        <View style={tw.style('flex-1 ml-4')}>
          <View style={tw.style('flex-row items-center')}>
            <Text numberOfLines={1} style={tw.style('body2 shrink')}>
              {user.full_name}
            </Text>
            <GamificationBadges gamification={gamification} />
          </View>
          <Text numberOfLines={1} style={tw.style('subHead text-disabled')}>
            @{user.user_handle}
          </Text>
          {!!followers && (
            <Text style={tw.style('subHead text-disabled')}>{followers} followers</Text>
          )}
        </View>
      </View>
    </View>
  );
}
