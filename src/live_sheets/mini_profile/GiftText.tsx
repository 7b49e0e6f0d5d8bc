/*
 * Writes the line about a gift from the comment's content, where the side of a battle goes before
 * a receiver.
 */
import { Text } from 'react-native';
import { tw } from '../../ui/tw';
import type { MiniProfileRecord } from './types';
import { useMiniProfileData } from './useMiniProfileData';

/** Names the member's gift, and whom or what it was for. */
export function GiftText({ comment }: Pick<MiniProfileRecord, 'comment'>) {
  const { isCohostGiftingEnabled } = useMiniProfileData();
  const { giftMeta: gift, opinionBattle } = comment?.content ?? {};
  // Without a gift there is no side either. A side called Red gives "Gifted: Rose → Red"; without
  // one, and with gifts to co-hosts enabled, it is "Gifted: Rose to meera".
  const side = gift && opinionBattle?.text;
  return (
    <Text style={tw.style('subHeadSemiBold shrink')}>
      Gifted: {gift?.name}
      {side && <Text style={tw.style('title')}> → </Text>}
      {side || (isCohostGiftingEnabled && gift?.receiverHandle && ` to ${gift.receiverHandle}`)}
    </Text>
  );
}
