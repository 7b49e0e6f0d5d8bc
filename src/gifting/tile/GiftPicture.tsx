import { StyledImage } from '../../ui/StyledImage';
import type { StyleInput } from '../../ui/tw';
import type { GiftData } from '../data/types';

/** A gift's moving preview, or its picture where there is none, or while that is loading. */
export function GiftPicture({ gift, style }: { gift: GiftData; style: StyleInput }) {
  const { thumb, extraGiftMeta } = gift;
  const preview = extraGiftMeta?.thumbnailPreviewUrl;
  return (
    <StyledImage
      url={preview || thumb}
      placeHolderUrl={preview && thumb}
      resizeMode="contain"
      style={style}
    />
  );
}
