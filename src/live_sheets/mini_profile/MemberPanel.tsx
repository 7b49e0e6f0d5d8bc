/*
 * Puts together the panel for a loaded member: the theme, the profile, perhaps an entry effect,
 * and a row for each action that the response names, in its order. What the actions need is
 * gathered into one `context` from the target, the dealings, the changes to the comment and the
 * sheet's data. Each row reads its state from there and hands the whole to its action when
 * pressed.
 */
import { View } from 'react-native';
import { useLivestreamData } from '../../app/hooks/useLivestreamData';
import { RoutesList } from '../../app/router/paths';
import { useHistory } from '../../app/router/Router';
import { addReferrer } from '../../app/router/referrer';
import { screenPath } from '../../app/router/screenPath';
import { getUserId } from '../../app/user/identity';
import { NewUserBadge } from '../../leaderboards/shared/badges/NewUserBadge';
import { SafeAreaViewWrapper } from '../../ui/SafeAreaViewWrapper';
import { StyledImage } from '../../ui/StyledImage';
import { tw } from '../../ui/tw';
import { ActionItem } from './ActionItem';
import type { ActionContext } from './actions';
import { EntryEffectCard } from './EntryEffectCard';
import type { MiniProfileRecord, MiniProfileTarget } from './types';
import { UserProfile } from './UserProfile';
import { useCommentChange } from './useCommentChange';
import type { useDealings } from './useDealings';
import { useMiniProfileData } from './useMiniProfileData';
import { useSheetEvents } from './useSheetEvents';

interface MemberPanelProps {
  profileResponse: MiniProfileRecord;
  target: MiniProfileTarget;
  /**
   * Handed in by the parent, as only the type of the hook is imported here. The type follows
   * whatever the hook returns.
   */
  dealings: ReturnType<typeof useDealings>;
}

/** Who the member is, and what the viewer may do here. */
export function MemberPanel({ profileResponse, target, dealings }: MemberPanelProps) {
  const { memberId } = target;
  const { additionalUserBadge, comment, gamification, actions } = profileResponse;
  // A member without a theme, or without any gamification, leaves both addresses undefined, and
  // the panel is drawn plain with the badge at its top.
  const { topBannerUrl, backgroundUrl } = gamification?.items?.miniProfileTheme ?? {};
  // The flags default to false because the context wants plain booleans. `storeItemId` has no
  // default: when it is missing, no entry effect is offered.
  const {
    storeItemId,
    isCohostGiftingEnabled = false,
    isInAppUpdateAvailable = false,
  } = useMiniProfileData();
  // The entry effect is for viewers who look at somebody else, so neither the host nor a viewer on
  // their own profile gets the card.
  const { isHost } = useLivestreamData();
  const history = useHistory();
  // Called here, where the response is at hand, so nothing is tracked for a member who hasn't
  // loaded.
  const { trackAction } = useSheetEvents(profileResponse);

  // Where two sources have a field of the same name, the later one wins. The literal also calls a
  // hook, so it must be built at every render and can't move behind a condition or an early
  // return.
  const context: ActionContext = {
    ...target,
    ...dealings,
    ...useCommentChange(target),
    profileResponse,
    isInAppUpdateAvailable,
    isCohostGiftingEnabled,
    // Replaces the sheet in the history instead of going on top of it, so Back from the levels
    // doesn't bring the sheet up again.
    openLevels: () =>
      history.replace(screenPath(RoutesList.FULLSCREEN_USER_LEVELS) + addReferrer('mini profile')),
  };

  return (
    <View style={tw.style('grow pb-2 bg-black rounded-t-3xl overflow-hidden')}>
      {backgroundUrl && (
        <StyledImage url={backgroundUrl} accessible={false} style="absolute inset-0" />
      )}
      <SafeAreaViewWrapper style="">
        {topBannerUrl ? (
          // So far the banner reaches over the panel.
          <View style={tw.style('h-6')} />
        ) : (
          <NewUserBadge
            data={additionalUserBadge}
            containerStyle="left-4 rounded-b-lg"
            showBottomSeparator={Boolean(gamification?.profile?.currLevel?.frame?.url)}
          />
        )}
        <UserProfile
          data={profileResponse}
          memberId={memberId}
          isFollowed={dealings.isFollowed}
          onFollow={() => dealings.follow(comment?.isPinned ?? false)}
        />
        {storeItemId && memberId !== getUserId() && !isHost && (
          <EntryEffectCard storeItemId={storeItemId} />
        )}
        {actions?.map((action) => (
          <ActionItem key={action} action={action} context={context} trackAction={trackAction} />
        ))}
      </SafeAreaViewWrapper>
    </View>
  );
}
