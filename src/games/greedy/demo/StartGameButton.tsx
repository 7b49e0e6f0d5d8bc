/*
 * The button that ends the demo from its last banner, through the same useLeaveDemo as the skip
 * button but tracked under another name. An empty startCtaText falls back to the default label.
 */
import { Button } from '../../../ui/Button';
import { ImageUrls } from '../../../ui/ImageUrls';
import { useGreedyDocument } from '../document';
import { useLeaveDemo } from './useLeaveDemo';

export function StartGameButton() {
  const { onBoardingMeta } = useGreedyDocument().document;
  return (
    <Button
      text={onBoardingMeta?.startCtaText || 'Start Game'}
      textSize="captionBold"
      textColor="white"
      style="absolute bottom-8 self-center w-[258px] h-8 p-0"
      bgImageProps={{
        url: ImageUrls.GREEDY_FAQ_BUTTON,
        style: 'absolute inset-0',
        resizeMode: 'stretch',
      }}
      onClick={useLeaveDemo('startButtonDemo')}
    />
  );
}
