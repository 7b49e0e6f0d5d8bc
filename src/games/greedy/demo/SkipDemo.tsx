/*
 * A button in the lower right corner that leaves the demo early, through useLeaveDemo with its own
 * tracking name. It sits higher on iPhones with a notch.
 */
import { isNotchIphone } from '../../../app/device';
import { Button } from '../../../ui/Button';
import { ImageUrls } from '../../../ui/ImageUrls';
import { useGreedyDocument } from '../document';
import { useLeaveDemo } from './useLeaveDemo';

export function SkipDemo() {
  // An empty skipCtaText counts as missing, so the button is never without words.
  const { onBoardingMeta } = useGreedyDocument().document;
  return (
    <Button
      text={onBoardingMeta?.skipCtaText || 'Skip Demo'}
      textSize="subHeadSemiBold"
      textColor="white"
      // Below the chips: the demo may just explain the last one.
      style={['absolute right-4 w-[110px] h-8 p-0', isNotchIphone ? 'bottom-8' : 'bottom-1']}
      bgImageProps={{
        url: ImageUrls.GREEDY_SKIP_BUTTON,
        style: 'absolute inset-0',
        resizeMode: 'stretch',
      }}
      onClick={useLeaveDemo('skipDemo')}
    />
  );
}
