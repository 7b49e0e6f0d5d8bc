/*
 * Lays out the top row of the wheel's screen: back, title, mute and FAQ. Texts, icons and tints
 * come from the wheel's document, with built-in ones where it gives none. Presses go up through
 * handleExit and openFaq, while the analytics of the mute and FAQ controls are sent from here.
 */
import { Text, View } from 'react-native';
import { Icon, type IconProps } from '../../ui/Icon';
import { ImageUrls } from '../../ui/ImageUrls';
import { theme } from '../../ui/theme';
import { tw } from '../../ui/tw';
import { type GameSounds, isSoundAvailable } from '../sounds/gameSounds';
import { MuteIcon } from '../sounds/MuteIcon';
import { useGameEvents } from '../useGameEvents';
import { inColor, useSpinWheelDocument } from './document';
import { useSpinWheelEvents } from './useSpinWheelEvents';

interface HeaderProps {
  /**
   * Undefined while there is no game; the events are sent all the same, without a round.
   */
  gameId?: string;
  sounds: GameSounds;
  handleExit: () => void;
  openFaq: () => void;
}

const { spinBlue } = theme.colors;

/** The title between the way out and the controls. */
export function Header({ gameId, sounds, handleExit, openFaq }: HeaderProps) {
  // Each part may be missing, and an empty string counts as missing, too: the fallbacks below use
  // || and not ??.
  const { heading, crossIcon, faqIcon, volumeIcon } = useSpinWheelDocument().look;
  const send = useSpinWheelEvents();
  const sendGameEvent = useGameEvents();
  return (
    <View style={tw.style('w-full flex-row items-center gap-2 px-4 py-3')}>
      {/* Both ends are as wide as the fuller one, so that the title stands in the middle. */}
      <View style={tw.style('flex-1 min-w-15 flex-row')}>
        <Control
          iconUrl={crossIcon?.icon || ImageUrls.ARROW_BACK}
          tintColor={crossIcon?.tintColor || spinBlue}
          accessibilityLabel="Back"
          onPress={handleExit}
        />
      </View>
      <Text
        numberOfLines={1}
        style={tw.style('title shrink text-center text-spinBlue', inColor(heading?.color))}
      >
        {heading?.text || 'Spin And Win'}
      </Text>
      <View style={tw.style('flex-1 min-w-15 flex-row items-center justify-end gap-3')}>
        {isSoundAvailable && (
          <MuteIcon
            sounds={sounds}
            tintColor={volumeIcon?.tintColor || spinBlue}
            onChange={(action) => sendGameEvent(1303135410, { action, roundId: gameId })}
          />
        )}
        <Control
          iconUrl={faqIcon?.icon || ImageUrls.FAQ_ICON}
          tintColor={faqIcon?.tintColor || spinBlue}
          accessibilityLabel="FAQ"
          onPress={() => {
            send('Open Spinwheel FAQ Section', gameId);
            openFaq();
          }}
        />
      </View>
    </View>
  );
}

/**
 * The touch area grows by 6 to each side, which by Tailwind's default just fills the 12 of gap-3
 * between two neighbours without overlapping. It comes after the spread props, so a caller can't
 * replace it.
 */
const Control = (props: IconProps) => (
  <Icon {...props} hitSlop={{ top: 12, bottom: 12, left: 6, right: 6 }} />
);
