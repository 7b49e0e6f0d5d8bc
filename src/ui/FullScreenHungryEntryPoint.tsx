import { addReferrer } from '../app/router/referrer';
import { useOpenScreen } from '../app/router/useOpenScreen';
import { ImageUrls } from './ImageUrls';
import { StyledImage } from './StyledImage';
import { tw } from './tw';

interface FullScreenHungryEntryPointProps {
  /** The nested path that shows the game over the caller's screen. */
  path: string;
  referrer: string;
}

/** Leads to the betting game. */
export function FullScreenHungryEntryPoint({ path, referrer }: FullScreenHungryEntryPointProps) {
  const openScreen = useOpenScreen();
  return (
    <StyledImage
      url={ImageUrls.GREEDY_RN_ENTRY_ICON}
      style={tw.style('w-6 h-6 mr-4')}
      accessibilityLabel="Play the betting game"
      onPress={() => openScreen(path + addReferrer(referrer))}
    />
  );
}
