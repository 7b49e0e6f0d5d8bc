import { useAtomValue } from 'jotai';
import { useEffect, useState } from 'react';
import { Text, View } from 'react-native';
import { baseComponentDataAtom } from '../../app/screenValues';
import { tw } from '../../ui/tw';
import { readSentGifts } from '../sending/countSentGift';

/** After how many gifts everybody knows, unless the host app names another number. */
const SHOW_COUNT = 3;

/** What the host app wants said about themed gifts, as long as the user has sent only a few. */
export function ThemeDisclaimer() {
  const componentData = useAtomValue(baseComponentDataAtom);
  const { showCount, text } = componentData?.liveStreamData?.giftThemeMeta?.disclaimer ?? {};
  const [isShown, setIsShown] = useState(false);

  useEffect(() => {
    readSentGifts().then((count) => {
      if ((count ?? 0) <= (showCount || SHOW_COUNT)) setIsShown(true);
    });
  }, [showCount]);

  if (!isShown || !text) return null;
  return (
    <View style={tw.style('px-4 py-1 bg-darkBg')}>
      <Text style={tw.style('overlineBold text-center')}>{text}</Text>
    </View>
  );
}
