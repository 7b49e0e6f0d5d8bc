/*
 * Shows a bar with the locked gift, the badge of its level and a button to the screen of levels.
 * It keeps no state of its own: a press on a locked tile puts the gift into the atom, and null
 * there hides the bar.
 */
import { useAtomValue } from 'jotai';
import { Text, View } from 'react-native';
import { useOneAtATime } from '../../app/hooks/useOneAtATime';
import { RoutesList } from '../../app/router/paths';
import { useHistory } from '../../app/router/Router';
import { screenPath } from '../../app/router/screenPath';
import { Icon } from '../../ui/Icon';
import { ImageUrls } from '../../ui/ImageUrls';
import { tw } from '../../ui/tw';
import { selectedLockedGiftAtom } from '../trayValues';

/** Names the level that unlocks the gift tapped last. */
export function LockedGiftToast() {
  const gift = useAtomValue(selectedLockedGiftAtom);
  const history = useHistory();
  const openLevels = useOneAtATime(() =>
    history.push(screenPath(RoutesList.FULLSCREEN_USER_LEVELS)),
  );
  // Stays below the hooks, since React needs the same hooks in the same order on each render, with
  // or without a gift.
  if (!gift) return null;
  // The text ends in "at level", and the badge picture after it completes the sentence, so without
  // a badgeUrl the level goes unnamed.
  const { lockIconUrl, badgeUrl } = gift.lockMeta ?? {};
  return (
    <View style={tw.style('flex-row items-center px-4 py-2 bg-surface')}>
      <View>
        <Icon iconUrl={gift.thumb} iconSize="10" />
        <Icon iconUrl={lockIconUrl} iconSize="4" style="absolute -right-1 bottom-0" />
      </View>
      <View style={tw.style('flex-1 flex-row items-center mx-3')}>
        <Text numberOfLines={2} style={tw.style('subHeadSemiBold shrink')}>
          Unlock {gift.giftName} at level
        </Text>
        <Icon iconUrl={badgeUrl} iconSize="6" leftMargin="1" />
      </View>
      <Icon
        iconUrl={ImageUrls.CHEVRON_RIGHT_WITH_BG}
        accessibilityLabel="See levels"
        onPress={openLevels}
      />
    </View>
  );
}
