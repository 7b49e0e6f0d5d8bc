/*
 * Shows a preview card and, once that is pressed, a video dialog fed by the same `videoMeta`. One
 * local flag decides whether the dialog is mounted: the card sets it and `closeVideo` clears it.
 */
import { useState } from 'react';
import type { PaymentOnboardingMeta } from '../../recharge/types';
import { VideoModal } from '../../ui/dialogs/VideoModal';
import { VideoPreview } from './VideoPreview';

/** After a payment: a video about what to do with the coins. */
export function PaymentOnboarding({ data }: { data?: PaymentOnboardingMeta }) {
  const [isPlaying, setIsPlaying] = useState(false);
  // Stands after `useState`, since a hook has to run on every render, also on those without a
  // video.
  if (!data?.videoMeta) return null;
  const { heading, subHeading, videoMeta } = data;
  return (
    <>
      <VideoPreview
        bgColor="surface"
        poster={videoMeta.posterUrl}
        heading={heading}
        subHeading={subHeading}
        headingStyle="captionBold text-left bg-transparent px-2 pb-1"
        onPress={() => setIsPlaying(true)}
      />
      {isPlaying && <VideoModal data={videoMeta} closeVideo={() => setIsPlaying(false)} />}
    </>
  );
}
