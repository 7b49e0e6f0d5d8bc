/*
 * Shows a button beside a heading that opens the explainer video in a modal, or nothing where the
 * host has no video player.
 */
import { useState } from 'react';
import { Button } from '../../ui/Button';
import { VideoModal } from '../../ui/dialogs/VideoModal';
import { isVideoPlayerAvailable } from '../../ui/hostViews/hostVideo';
import { ImageUrls } from '../../ui/ImageUrls';
import type { WalletDescription } from '../types';

interface ExplainerVideoButtonProps {
  data: NonNullable<WalletDescription['headingVideo']>;
}

export function ExplainerVideoButton({ data }: ExplainerVideoButtonProps) {
  // The modal is mounted only while this is true, so closing it also takes the player away.
  const [isPlaying, setIsPlaying] = useState(false);
  // Must stay below the hook, which has to run on each render.
  if (!isVideoPlayerAvailable) return null;
  return (
    <>
      <Button
        text={data.ctaText}
        textColor="white"
        textSize="subHead"
        bgColour="surface"
        iconProps={{
          iconUrl: data.ctaLeftIcon || ImageUrls.PLAY,
          iconSize: '3',
          rightMargin: '1',
        }}
        onClick={() => setIsPlaying(true)}
      />
      {isPlaying && <VideoModal data={data.videoMeta} closeVideo={() => setIsPlaying(false)} />}
    </>
  );
}
