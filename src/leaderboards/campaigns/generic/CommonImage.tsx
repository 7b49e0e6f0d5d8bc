import { StyledImage } from '../../../ui/StyledImage';
import type { CampaignImageRecord } from './campaignDocument';

interface CommonImageProps {
  /** Missing where a block names a picture that the document doesn't have. */
  image?: CampaignImageRecord;
  classes?: string;
}

/** As wide as its place, and uncut. */
export function CommonImage({ image, classes }: CommonImageProps) {
  if (!image) return null;
  const { url, width = 1, height = 1 } = image;
  return <StyledImage url={url} style={['w-full', { aspectRatio: width / height }, classes]} />;
}
