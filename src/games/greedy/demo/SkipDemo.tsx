import { Button } from '../../../ui/Button';
import { ImageUrls } from '../../../ui/ImageUrls';
import { useGreedyDocument } from '../document';
import { useLeaveDemo } from './useLeaveDemo';

export function SkipDemo() {
  const { onBoardingMeta } = useGreedyDocument().document;
  return (
    <Button
      text={onBoardingMeta?.skipCtaText || 'Skip Demo'}
      textSize="subHeadSemiBold"
      textColor="white"
      style="absolute bottom-8 right-4 w-[110px] h-8 p-0"
      bgImageProps={{
        url: ImageUrls.GREEDY_SKIP_BUTTON,
        style: 'absolute inset-0',
        resizeMode: 'stretch',
      }}
      onClick={useLeaveDemo('skipDemo')}
    />
  );
}
