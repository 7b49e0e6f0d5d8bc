import { ImageUrls } from './ImageUrls';
import { MessagePage, type MessageProps } from './MessagePage';

/** For a screen whose data loaded, but holds nothing to show. */
export function CustomEmptyScreen({ title, subtitle, ...props }: MessageProps) {
  return (
    <MessagePage
      {...props}
      imageUrl={ImageUrls.YELLOW_SAD_FACE}
      imageStyle="w-[140px] h-[140px]"
      title={title ?? 'No Data Found'}
      subtitle={subtitle ?? 'No Data to Show'}
    />
  );
}
