import { useOneAtATime } from '../app/hooks/useOneAtATime';
import { useHistory } from '../app/router/Router';
import { addReferrer } from '../app/router/referrer';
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
  const history = useHistory();
  const open = useOneAtATime(() => history.push(path + addReferrer(referrer)));
  return (
    <StyledImage
      url={ImageUrls.GREEDY_RN_ENTRY_ICON}
      style={tw.style('w-6 h-6 mr-4')}
      accessibilityLabel="Play the betting game"
      onPress={open}
    />
  );
}
