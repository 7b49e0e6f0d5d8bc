import type { ReactNode } from 'react';
import { Text } from 'react-native';
import { StyledImage } from '../../ui/StyledImage';
import { tw } from '../../ui/tw';
import { ResultPage } from '../status/ResultPage';

export interface ResultLook {
  heading: string;
  imageUrl: string;
  /** Of the picture. */
  isWide?: boolean;
  text: string;
}

interface PictureResultProps {
  look: ResultLook;
  /** The button under it. */
  children?: ReactNode;
}

/** A payment's end with a picture, for what isn't paid for with coins. */
export const PictureResult = ({ look, children }: PictureResultProps) => (
  <ResultPage footer={children}>
    <Text accessibilityLiveRegion="polite" style={tw.style('title text-white text-center')}>
      {look.heading}
    </Text>
    <StyledImage
      url={look.imageUrl}
      resizeMode="contain"
      style={['h-30 my-5', look.isWide ? 'w-60' : 'w-30']}
    />
    <Text style={tw.style('body2 text-center')}>{look.text}</Text>
  </ResultPage>
);
