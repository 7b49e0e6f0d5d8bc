/*
 * Draws a member's round picture in the middle of a square, then stretches the frame's image over
 * it. One table holds both widths for each type, so the two change together.
 */
import { View } from 'react-native';
import { StyledImage } from '../../ui/StyledImage';
import { tw } from '../../ui/tw';
import type { MemberPhoto } from '../types';

const LARGE = { frame: 100, picture: 62 };
const SIZES: { [Type in NonNullable<MemberPhoto['type']>]?: typeof LARGE } = {
  SMALL: { frame: 44, picture: 26 },
  MEDIUM: { frame: 66, picture: 42 },
};

/** A member in the frame that they have earned. */
export function FamilyMemberPic({ data }: { data: MemberPhoto }) {
  const { frameUrl, profileUrl, type = 'LARGE' } = data;
  // LARGE has no entry in the table and gets its 100 and 62 from the fallback, while MEDIUM gives
  // a frame of 66 round a picture of 42.
  const { frame, picture } = SIZES[type] ?? LARGE;
  return (
    <View style={tw.style('center-v', { width: frame, height: frame })}>
      <StyledImage
        url={profileUrl}
        style={['rounded-full mt-1', { width: picture, height: picture }]}
      />
      <StyledImage url={frameUrl} resizeMode="stretch" style="absolute inset-0" />
    </View>
  );
}
