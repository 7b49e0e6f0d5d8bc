/*
 * Draws the buttons at the end of a gifter's row: follow, and for a live stream's host also an
 * invitation. What is done and whether it is done already both come from `useGifterActions`; here
 * it is only decided what to show.
 */
import { useAtomValue } from 'jotai';
import { BattleType } from '../../app/constants';
import { useVgData } from '../../app/hooks/useVgData';
import { battleDataAtom } from '../../app/screenValues';
import { Button } from '../../ui/Button';
import { Icon } from '../../ui/Icon';
import { ImageUrls } from '../../ui/ImageUrls';
import { tw } from '../../ui/tw';
import { type GifterActionsOptions, useGifterActions } from './useGifterActions';

interface GifterActionsProps extends GifterActionsOptions {
  handle?: string;
  /** A live stream's host may invite the gifter into it. */
  isHost: boolean;
  showInviteButton: boolean;
}

export function GifterActions({ handle, isHost, showInviteButton, ...gifter }: GifterActionsProps) {
  // `follow` is the handler of all three buttons, "Following" too, so what a press does in each
  // state is up to the hook.
  const { isFollowing, isInvited, follow, invite } = useGifterActions(gifter);
  const { isFeedVg } = useVgData();
  // Read from the atom, so an announced battle takes the icon off rows that are already drawn.
  // With no battle the type is undefined, which is not `CREATOR_BATTLE`, and the icon may stay.
  const battle = useAtomValue(battleDataAtom);
  // Two creators who battle have no room for a third.
  const canInvite =
    isHost && showInviteButton && !isFeedVg && battle?.battleType !== BattleType.CREATOR_BATTLE;

  return (
    <>
      {isFollowing ? (
        <Button text="Following" onClick={follow} bgColour="black" textColor="disabled" />
      ) : isHost ? (
        <Button text="Follow" onClick={follow} bgColour="black" textColor="secondary" />
      ) : (
        <Button text="Follow" onClick={follow} />
      )}
      {canInvite && (
        <Icon
          iconUrl={isInvited ? ImageUrls.VIDEO_JOINED : ImageUrls.VIDEO_JOIN}
          accessibilityLabel={isInvited ? `${handle} is invited` : `Invite ${handle}`}
          disabled={isInvited}
          onPress={invite}
          hitSlop={10}
          wrapperStyle={tw.style('ml-4')}
        />
      )}
    </>
  );
}
