/*
 * Draws the row for inviting a member, with a note about the co-hosts' gifts below it when those
 * are enabled. It keeps no state: `invite` in the context decides on the look, and one `cta`
 * serves both for inviting and for taking back.
 */
import { Text, View } from 'react-native';
import { Icon } from '../../ui/Icon';
import { ImageUrls } from '../../ui/ImageUrls';
import { tw } from '../../ui/tw';
import { ActionRow } from './ActionRow';
import type { ActionContext, ActionDescription } from './actions';

interface AddToLivestreamActionProps {
  actionData: ActionDescription;
  context: ActionContext;
}

/** Invites the member into the stream, and takes the invite back until the host has settled it. */
export function AddToLivestreamAction({ actionData, context }: AddToLivestreamActionProps) {
  const { cta, text, icon, color } = actionData;
  // While `invite` is 'open' the row has its own text. 'sent' turns it into 'Invite Sent' with
  // 'Undo' at the end, and it can still be pressed. 'settled' keeps 'Invite Sent' but drops the
  // 'Undo' and disables the row.
  const { invite, isCohostGiftingEnabled } = context;
  return (
    <>
      <ActionRow
        text={invite === 'open' ? text : 'Invite Sent'}
        icon={icon}
        color={color}
        sideText={invite === 'sent' ? 'Undo' : undefined}
        disabled={invite === 'settled'}
        onPress={() => cta(context)}
        testID="mp-action-add-to-livestream"
      />
      {isCohostGiftingEnabled && (
        <View style={tw.style('flex-row items-center mx-4 mb-2 px-3 py-2 rounded-lg bg-surface')}>
          <Icon iconUrl={ImageUrls.INFO_ICON} accessible={false} iconSize="4" rightMargin="2" />
          <Text style={tw.style('captionLight flex-1')}>
            Diviv for all the gifts sent to Co-hosts during your stream will be credited to you
          </Text>
        </View>
      )}
    </>
  );
}
