/*
 * Lays the tag at the left end of a row and the counters at its right end. The tag's wording
 * depends on both the settings from the atom and the stream's own state, while the counters come
 * straight from the item, an icon and a text for each.
 */
import { useAtomValue } from 'jotai';
import { Text, View } from 'react-native';
import { Icon } from '../../ui/Icon';
import { tw } from '../../ui/tw';
import { textShadow } from '../constants';
import { exploreExpConfigAtom } from '../settings';
import type { ExploreCardItem } from '../types';
import { counterText } from './counterText';
import { LiveTag } from './LiveTag';

interface LiveStreamTopViewProps {
  cardId: string;
  cardItem: ExploreCardItem;
}

/** The tag of a live stream and its counters, such as how many watch. */
export function LiveStreamTopView({ cardId, cardItem }: LiveStreamTopViewProps) {
  // Settings that are absent leave this undefined, and then the stream is tagged as a plain live
  // one.
  const flags = useAtomValue(exploreExpConfigAtom)?.explore_battle_configs;
  // Without itemMeta both are undefined: no battle, and no counters on the right.
  const { livestreamMeta, topRightElements } = cardItem.itemMeta ?? {};
  // Both must hold. With show_battle_text on and isBattleActive false the tag still says LIVE. The
  // `!!` turns undefined into false, since LiveTag takes a plain boolean.
  const isInBattle = !!flags?.show_battle_text && !!livestreamMeta?.isBattleActive;
  return (
    <View style={tw.style('flex-row justify-between items-center gap-1 px-2 pt-2')}>
      <LiveTag cardId={cardId} isInBattle={isInBattle} />
      <View style={tw.style('flex-row gap-1.5')}>
        {topRightElements?.map(({ icon, value }, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: they have no ids, and keep their order
          <View key={place} style={tw.style('flex-row items-center gap-0.5')}>
            <Icon
              iconUrl={icon}
              width="3"
              height="5"
              resizeMode="contain"
              tintColor={tw.color('white')}
            />
            <Text style={tw.style('subHeadBold text-white', textShadow)}>{counterText(value)}</Text>
          </View>
        ))}
      </View>
    </View>
  );
}
