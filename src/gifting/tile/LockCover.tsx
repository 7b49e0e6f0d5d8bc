/*
 * Darkens a tile and puts the lock's icon and a corner sticker on top. It takes no touches itself,
 * so a press still reaches the tile below, which answers with the notice.
 */
import { Text, View } from 'react-native';
import { Icon } from '../../ui/Icon';
import { tw } from '../../ui/tw';
import type { GiftLock } from '../data/types';

/** Lies over a gift that the user's level doesn't reach. */
export function LockCover({ lock }: { lock?: GiftLock }) {
  // Without lock data the tile is still darkened, just without icon or sticker.
  const { sticker, lockIconUrl } = lock ?? {};
  return (
    <View pointerEvents="none" style={tw.style('absolute inset-0 center-h pb-10 bg-black/50')}>
      {!!lockIconUrl && <Icon iconUrl={lockIconUrl} />}
      {sticker && (
        <View
          style={tw.style('absolute top-0 left-0 px-1.5 rounded-br-lg', {
            backgroundColor: sticker.color,
          })}
        >
          <Text style={tw.style('overlineBold text-white')}>{sticker.text}</Text>
        </View>
      )}
    </View>
  );
}
