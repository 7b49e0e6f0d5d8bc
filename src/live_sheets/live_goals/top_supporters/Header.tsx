/*
 * Draws the top bar of a goal: close, the heading with the time left, and the way to the FAQ. It
 * keeps no state of its own; the parent decides what setShowFaq brings up.
 */
import { Text, View } from 'react-native';
import { useBackHandler } from '../../../app/router/useBackHandler';
import { translate } from '../../../app/texts';
import { Expiry } from '../../../ui/Expiry';
import { Icon } from '../../../ui/Icon';
import { ImageUrls } from '../../../ui/ImageUrls';
import { tw } from '../../../ui/tw';

interface HeaderProps {
  heading?: string;
  /** Milliseconds since 1970. */
  endBattleTs?: number;
  /**
   * Called with true here; the FAQ's back arrow calls its own with false.
   */
  setShowFaq: (showFaq: boolean) => void;
}

export function Header({ heading, endBattleTs, setShowFaq }: HeaderProps) {
  const { closeOrBack } = useBackHandler();
  // The countdown is left out when the end is missing or 0. The double negation matters: a bare 0
  // would be drawn as text outside a Text, which React Native doesn't allow.
  return (
    <View style={tw.style('flex-row items-center gap-3 px-4 py-3')}>
      <Icon
        iconUrl={ImageUrls.CLOSE}
        accessibilityLabel={translate('close')}
        onPress={closeOrBack}
        hitSlop={12}
      />
      <View style={tw.style('flex-1')}>
        <Text numberOfLines={1} style={tw.style('body1')}>
          {heading}
        </Text>
        {!!endBattleTs && (
          <View style={tw.style('flex-row items-center')}>
            <Expiry expiresAt={endBattleTs} />
            <Text numberOfLines={1} style={tw.style('caption text-white shrink ml-1')}>
              left to finish the goal
            </Text>
          </View>
        )}
      </View>
      <Icon
        iconUrl={ImageUrls.FAQ_ICON}
        accessibilityLabel="FAQ"
        onPress={() => setShowFaq(true)}
        hitSlop={12}
      />
    </View>
  );
}
